import { keccak_256 } from '@noble/hashes/sha3.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The address with its checksum, which is told by which letters are capital. */
export function withMixedCase(address: string) {
  const digits = address.slice(2).toLowerCase();
  const proof = bytesToHex(keccak_256(utf8ToBytes(digits)));
  return `0x${[...digits].map((digit, at) => (Number.parseInt(proof[at] as string, 16) > 7 ? digit.toUpperCase() : digit)).join('')}`;
}

/** Written in one case it carries no checksum. */
export function isEthereumAddress(address: string) {
  if (!/^0x[\da-f]{40}$/i.test(address)) return false;
  const digits = address.slice(2);
  return digits === digits.toLowerCase() || digits === digits.toUpperCase() || address === withMixedCase(address);
}
