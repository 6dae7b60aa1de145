/** What a deployment sets, in the environment of the build or in a file `.env`. With nothing set no link request is sent. */
export const settings = {
  /** the site that answers the link requests, as `https://…`; the phone app asks from the origin `https://localhost` */
  linkSite: import.meta.env.VITE_LINK_SITE ?? '',
  /** stands in for the hosting page's URL where the browser hides it */
  defaultUrl: import.meta.env.VITE_DEFAULT_ADDRESS ?? '',
  /** `partner.example=site.example`: a host that is known to the site by another name */
  hostAlias: import.meta.env.VITE_HOST_ALIAS ?? '',
  /** the ad network's identifiers of the two ad units; `npm run phone` also needs its id of the app, `VITE_AD_APP_ID` */
  adUnits: {
    interstitial: import.meta.env.VITE_INTERSTITIAL_UNIT ?? '',
    rewardvideo: import.meta.env.VITE_REWARD_UNIT ?? '',
  },
};
