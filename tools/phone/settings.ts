const appId = { form: /^ca-app-pub-\d{16}~\d{10}$/, example: 'ca-app-pub-0000000000000000~0000000000' };
const unit = { form: /^ca-app-pub-\d{16}\/\d{10}$/, example: 'ca-app-pub-0000000000000000/0000000000' };

const required = [
  { name: 'VITE_AD_APP_ID', means: "the ad network's id of the app", ...appId },
  { name: 'VITE_REWARD_UNIT', means: 'the ad unit of the reward video', ...unit },
  { name: 'VITE_INTERSTITIAL_UNIT', means: 'the ad unit of the interstitial', ...unit },
];

/** A sentence for each setting that is missing or mistyped. With such an id the app crashes, or Next never opens. */
export function faultsIn(settings: Readonly<Record<string, string | undefined>>): string[] {
  return required.flatMap(({ name, means, form, example }) => {
    const value = settings[name];
    if (!value) return `${name} is missing: set it to ${means}, in the environment or in a file .env.`;
    return form.test(value) ? [] : `${name} is "${value}", but ${means} has the form ${example}.`;
  });
}
