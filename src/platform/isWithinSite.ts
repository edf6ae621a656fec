/** Whether an address lies below that of a site. What else its host holds does not belong to it. */
export const isWithinSite = (site: string, address: string) =>
  URL.canParse(site) &&
  URL.canParse(address) &&
  new URL(address).href.startsWith(`${new URL(site).href.replace(/\/$/, '')}/`);
