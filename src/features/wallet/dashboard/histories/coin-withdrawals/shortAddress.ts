/** Enough to know one's own addresses apart. To compare it with another it has to be whole. */
export const shortAddress = (address: string) =>
  address.length > 16 ? `${address.slice(0, 6)}…${address.slice(-4)}` : address;
