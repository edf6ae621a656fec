const TAG = '?dt=';

/** All users share one address of this coin; the tag says whose it is. */
export function splitAddress(address: string, coin: string) {
  const at = coin === 'xrp' ? address.indexOf(TAG) : -1;
  return at < 0 ? { address } : { address: address.slice(0, at), tag: address.slice(at + TAG.length) };
}
