/*
 * Checks the addresses of three chains, each by recomputing the checksum that the address ends
 * with. Wrong lengths and foreign letters are turned down with false before any checksum is
 * compared.
 */
import { blake2b } from '@noble/hashes/blake2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { fromBase58 } from './base58';
import { BECH32 } from './bech32';

const GENERATORS = ['98f2bc8e61', '79b76d99e2', 'f33e5fb3c4', 'ae2eabe2a8', '1e4f43e470'].map(hex =>
  BigInt(`0x${hex}`),
);

/** Bitcoin Cash has letters like Bitcoin's newer addresses, and a longer checksum. The prefix may be left out. */
export function isCashAddress(address: string) {
  // Small letters come first, because the prefix is only cut off when written in them. Text in
  // mixed case stays as it is and fails at the look-up of its letters.
  const text = (address === address.toUpperCase() ? address.toLowerCase() : address).replace(/^bitcoincash:/, '');
  const letters = [...text].map(letter => BECH32.indexOf(letter));
  if (text.length !== 42 || letters.includes(-1)) return false;
  // The prefix counts in the sum even where the address leaves it out. Of each letter the low five
  // bits are taken: "b" is 98 and gives 2.
  const prefix = [...'bitcoincash'].map(letter => letter.charCodeAt(0) & 31);
  const sum = [...prefix, 0, ...letters].reduce((before, value) => {
    // The sum has 40 bits, more than JavaScript's bitwise operators keep in a number, hence
    // BigInt.
    const next = ((before & BigInt('0x07ffffffff')) << BigInt(5)) ^ BigInt(value);
    return GENERATORS.reduce((all, one, bit) => ((before >> BigInt(35 + bit)) & BigInt(1) ? all ^ one : all), next);
  }, BigInt(1));
  return sum === BigInt(1);
}

export const polkadotProof = (payload: Uint8Array) =>
  blake2b(Uint8Array.from([...utf8ToBytes('SS58PRE'), ...payload])).slice(0, 2);

/** Polkadot's own: a byte for the chain, the key, two bytes of proof. */
export function isPolkadotAddress(address: string) {
  const bytes = fromBase58(address);
  if (bytes?.length !== 35 || bytes[0] !== 0) return false;
  return String(polkadotProof(bytes.slice(0, -2))) === String(bytes.slice(-2));
}

export const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
export const crc16 = (bytes: number[]) =>
  bytes.reduce((sum, byte) => {
    let crc = sum ^ (byte << 8);
    for (let bit = 0; bit < 8; bit += 1) crc = crc & 0x8000 ? (crc << 1) ^ 0x1021 : crc << 1;
    return crc & 0xffff;
  }, 0);

export function isStellarAddress(address: string) {
  if (!/^G[A-Z2-7]{55}$/.test(address)) return false;
  // 56 letters of 5 bits make 35 bytes: "GA" is 00110 00000, so the first byte is 00110000, or 48.
  const bits = [...address].map(letter => BASE32.indexOf(letter).toString(2).padStart(5, '0')).join('');
  const bytes = (bits.match(/.{8}/g) ?? []).map(byte => Number.parseInt(byte, 2));
  // The checksum stands with its low byte first.
  const [low = 0, high = 0] = bytes.slice(-2);
  return crc16(bytes.slice(0, -2)) === high * 256 + low;
}
