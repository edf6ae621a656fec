/** Between addresses, and after the last one. */
const SEPARATORS = /[,;\s]+/;
const IP_V4 = /^\d+(\.\d+){3}$/;
/** At its end stand digits after a colon, and something before that. */
const isIpV6 = (address: string) => /^[\da-f:]+$/i.test(address) && /.:[\da-f]+$/i.test(address);

/** Whether a text holds nothing but IP addresses. Each is looked at alone: one pattern for all takes forever on long lists. */
export function areIpAddresses(text: string) {
  const [first, ...others] = text.split(SEPARATORS);
  if (others.at(-1) === '') others.pop();
  return [first ?? '', ...others].every(address => IP_V4.test(address) || isIpV6(address));
}
