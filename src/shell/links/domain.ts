/** The value of a query parameter, not decoded; its name matches in any letter case. */
function getQueryString(field: string, url: string): string | undefined {
  return new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1];
}

/**
 * The domain that hosts the game, by the address of its page. Content networks name it in `ref`, behind six characters
 * of their own; without `ref` there is none. `alias` is a host that the site knows by another name, as
 * `partner.example=site.example`.
 */
export function domainOf(address: string, alias = ''): string | undefined {
  if (address.includes('cdn')) return getQueryString('ref', address)?.slice(6);
  const domain = address.replace(/^https?:\/\//, '').replace(/[/?#].*$/s, '');
  const [host, name] = alias.split('=');
  return domain !== '' && domain === host && name ? name : domain;
}

/** The domain as a query value; what it holds escaped already is not escaped twice. */
export function escapedDomain(domain: string): string {
  try {
    return encodeURIComponent(decodeURIComponent(domain));
  } catch {
    return encodeURIComponent(domain);
  }
}
