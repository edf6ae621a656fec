import type { Random } from '../core/random';

const letters = (random: Random, length: number) => random.code(length).toLowerCase();

/** By which networks coins come that can travel by several, or by one with another name than theirs. */
const layers: Record<string, string> = { usdt: 'tron', trx: 'tron', usdc: 'polygon', eth: 'ethereum', bnb: 'bsc' };
export const depositLayer = (coin: string) => layers[coin];

/** Where a seller sends a coin that is not in the wallet yet; formed as that coin's addresses are. */
export function depositAddress(coin: string, random: Random, layer = depositLayer(coin)) {
  const forms: Record<string, () => string> = {
    btc: () => `bc1q${letters(random, 38)}`,
    ltc: () => `ltc1q${letters(random, 38)}`,
    doge: () => `D${random.code(33)}`,
    // All of the exchange's users share one account there: the tag says whose coin it is.
    xrp: () => `r${random.code(33)}?dt=${random.between(10_000, 99_999)}`,
    tron: () => `T${random.code(33)}`,
    solana: () => random.code(44),
  };
  const hexadecimal = () => Array.from({ length: 40 }, () => random.between(0, 15).toString(16)).join('');
  return (forms[layer ?? coin] ?? (() => `0x${hexadecimal()}`))();
}
