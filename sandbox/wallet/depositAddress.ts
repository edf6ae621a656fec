/*
 * Makes up deposit addresses that look right for their network. `depositAddress` draws a random
 * key of 20 bytes, and `forms` picks how to write it, by network first and by coin if there is
 * none. The writers differ in alphabet, leading bytes and checksum, but take their checksum
 * functions from the app's address check, so both sides agree.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { onlyNetworkOf } from '@/features/wallet/coin/address-check';
import { BASE58, checksumOf, RIPPLE_BASE58 } from '@/features/wallet/coin/address-check/base58';
import { BECH32, bech32Sum, SUM } from '@/features/wallet/coin/address-check/bech32';
import { withMixedCase } from '@/features/wallet/coin/address-check/ethereum';
import { BASE32, crc16, polkadotProof } from '@/features/wallet/coin/address-check/otherChains';
import type { Random } from '../core/random';

/** By which network coins come, where it isn't named like them. */
export const depositLayer = (coin: string) => usualLayers[coin] ?? onlyNetworkOf(coin);
/** Of those that can travel by several. */
const usualLayers: Record<string, string> = { usdt: 'tron', usdc: 'polygon' };

function base58(bytes: Uint8Array, letters = BASE58) {
  // The bytes are read as one big number, which loses zeros at the front. Each of them is put back
  // as the alphabet's first letter: for 0, 0, 1 the number gives `letters[1]`, with `letters[0]`
  // twice before it.
  let number = BigInt(`0x${bytesToHex(bytes)}`);
  let text = '';
  for (; number > 0; number /= BigInt(58)) text = letters[Number(number % BigInt(58))] + text;
  const zeros = bytes.findIndex(byte => byte !== 0);
  return letters[0]?.repeat(zeros) + text;
}

function base58Check(kind: number, key: Uint8Array, letters?: string) {
  // The checksum covers the kind byte too, so it has to be in front before the sum is taken.
  const payload = Uint8Array.from([kind, ...key]);
  return base58(Uint8Array.from([...payload, ...checksumOf(payload)]), letters);
}

function bech32(prefix: string, key: Uint8Array, version: number[] = []) {
  // The key is cut into groups of five bits, and bits left over would be dropped. 20 bytes are 160
  // bits, exactly 32 groups, so a key's length should be a multiple of five bytes.
  const bits = [...key].map(byte => byte.toString(2).padStart(8, '0')).join('');
  const values = [...version, ...(bits.match(/.{5}/g) ?? []).map(five => Number.parseInt(five, 2))];
  // Six zeros hold the place of the checksum while it is computed. Its 30 bits then become six
  // letters, highest bits first. A Bitcoin address is "bc1", the version, 32 letters and these
  // six: 42 in all.
  const sum = bech32Sum(prefix, [...values, 0, 0, 0, 0, 0, 0]) ^ SUM.bech32;
  const proof = [25, 20, 15, 10, 5, 0].map(shift => (sum >>> shift) & 31);
  return `${prefix}1${[...values, ...proof].map(value => BECH32[value]).join('')}`;
}

const ethereum = (key: Uint8Array) => withMixedCase(`0x${bytesToHex(key)}`);
const stellar = (key: Uint8Array) => {
  const payload = [6 << 3, ...key];
  const proof = crc16(payload);
  // The checksum goes in low byte first. With a key of 32 bytes this makes 35 bytes or 280 bits,
  // so 56 letters with nothing left over.
  const bits = [...payload, proof & 255, proof >> 8].map(byte => byte.toString(2).padStart(8, '0')).join('');
  return (bits.match(/.{5}/g) ?? []).map(five => BASE32[Number.parseInt(five, 2)]).join('');
};
const polkadot = (key: Uint8Array) => {
  const payload = Uint8Array.from([0, ...key]);
  return base58(Uint8Array.from([...payload, ...polkadotProof(payload)]));
};
const tron = (key: Uint8Array) => base58Check(0x41, key);

/** By coin or network; all others have addresses like Ethereum's. */
const forms: Record<string, (key: Uint8Array, random: Random) => string> = {
  // Some forms need 32 bytes instead of 20; they hash the key once more to get them.
  btc: key => bech32('bc', key, [0]),
  ltc: key => bech32('ltc', key, [0]),
  doge: key => base58Check(0x1e, key),
  bch: key => base58Check(0, key),
  ada: key => bech32('addr', key),
  atom: key => bech32('cosmos', key),
  dot: key => polkadot(sha256(key)),
  xlm: key => stellar(sha256(key)),
  // All of the exchange's users share one account there: the tag says whose coin it is.
  xrp: (key, random) => `${base58Check(0, key, RIPPLE_BASE58)}?dt=${random.between(10_000, 99_999)}`,
  trx: tron,
  tron,
  solana: key => base58(sha256(key)),
  sol: key => base58(sha256(key)),
};

/** An address that nobody has yet, formed as those of the coin's network are, with a checksum that holds. */
export function depositAddress(coin: string, random: Random, layer = depositLayer(coin)) {
  const key = sha256(utf8ToBytes(random.code(33))).slice(0, 20);
  // USDT without a named network gets the tron form. On bsc, which has no entry, it gets an
  // Ethereum address.
  return (forms[layer ?? coin] ?? ethereum)(key, random);
}
