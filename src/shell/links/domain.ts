/** The value of a query parameter, not decoded; its name matches in any letter case. */
function getQueryString(field: string, url: string): string | undefined {
  return new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1];
}

/**
 * The domain that hosts the game, from the URL of its page. CDNs name it in the `ref` parameter, after six characters
 * of their own; without `ref` there is none. `alias` is a host that the site knows by another name, as
 * `partner.example=site.example`.
 */
export function domainOf(url: string, alias = ''): string | undefined {
  if (url.includes('cdn')) return getQueryString('ref', url)?.slice(6);
  const domain = url.replace(/^https?:\/\//, '').replace(/[/?#].*$/s, '');
  const [host, name] = alias.split('=');
  return domain !== '' && domain === host && name ? name : domain;
}

/** The domain as a query value; what is already escaped is not escaped twice. */
export function escapedDomain(domain: string): string {
  try {
    return encodeURIComponent(decodeURIComponent(domain));
  } catch {
    return encodeURIComponent(domain);
  }
}
