import { SERVER_ENV } from '@/core/env/globals';
import { detectPossibleCoinLayers, layersOf } from './detect';

/** Whether the exchange has closed a network for a coin, or the coin as a whole. */
export function isCoinRestricted(coin: string, operation: 'deposit' | 'withdrawal', layer?: string | null) {
  const closed = SERVER_ENV.coin_restrictions?.[operation] ?? [];
  const list = Array.isArray(closed) ? closed : layer ? closed[layer] : undefined;
  return !!list?.includes(coin);
}

/** Nothing goes to such an address now, whichever of its networks it is on: there is none to choose. */
export function isAddressClosed(address: string, coin: string) {
  const possible = detectPossibleCoinLayers(address, coin);
  return possible.length > 0 && possible.every(layer => isCoinRestricted(coin, 'withdrawal', layer));
}

/** Whether money, or a coin by one of its networks at least, can be paid in now. */
export function isOpenForDeposit(currency: string) {
  if (SERVER_ENV.fiat_restrictions?.deposit?.includes(currency)) return false;
  const [first, ...others] = layersOf(currency);
  return [first, ...others].some(layer => !isCoinRestricted(currency, 'deposit', layer));
}
