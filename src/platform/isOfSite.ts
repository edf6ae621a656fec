/** Whether an address lies on the same site as another one: only so may a page say something in that site's name. */
export function isOfSite(site: string, address: string): boolean {
  try {
    const { origin } = new URL(address);
    return origin !== 'null' && origin === new URL(site).origin;
  } catch {
    return false; // a page without an address of its own
  }
}
