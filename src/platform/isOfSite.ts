/** Whether an address lies on the same site as another one: only so may a page say something in that site's name. */
export function isOfSite(site: string, address: string): boolean {
  try {
    return new URL(site).origin === new URL(address).origin;
  } catch {
    return false; // a page without an address of its own
  }
}
