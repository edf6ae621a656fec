import { sha256 } from '@noble/hashes/sha2.js';

/** Its letters leave out what looks alike. Ripple has them in another order. */
export const BASE58 = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
export const RIPPLE_BASE58 = 'rpshnaf39wBUDNEGHJKLM4PQRST7VWXYZ2bcdeCg65jkm8oFqi1tuvAxyz';

export function fromBase58(text: string, letters = BASE58): Uint8Array | undefined {
  const bytes: number[] = []; // the last one first
  for (const letter of text) {
    let rest = letters.indexOf(letter);
    if (rest < 0) return;
    for (const [at, byte] of bytes.entries()) {
      rest += byte * 58;
      bytes[at] = rest & 255;
      rest >>= 8;
    }
    if (rest > 0) bytes.push(rest);
  }
  // Each first letter stands for a byte of nothing.
  const zeros = [...text].findIndex(letter => letter !== letters[0]);
  return Uint8Array.from([...new Array(Math.max(zeros, 0)).fill(0), ...bytes.reverse()]);
}

export const checksumOf = (payload: Uint8Array) => sha256(sha256(payload)).slice(0, 4);

/** Base58check: a byte that tells the kind of address, 20 of the key, and 4 that prove them. */
export function isBase58Check(address: string, kinds: number[], letters?: string) {
  const bytes = fromBase58(address, letters);
  if (bytes?.length !== 25 || !kinds.includes(bytes[0] as number)) return false;
  return String(checksumOf(bytes.slice(0, -4))) === String(bytes.slice(-4));
}
