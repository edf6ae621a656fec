/** Tells the page behind an address where its visitor comes from. What stands behind "#" stays the last. */
export function getUrlWithUtmSource(address: string, source: string) {
  const [path = '', ...place] = address.split('#');
  return [`${path}${path.includes('?') ? '&' : '?'}utm_source=${source}`, ...place].join('#');
}

export const bannerAddress = (link: string) => getUrlWithUtmSource(link, 'homepage_mkt_banner');
