import { isCoinCurrency } from '@/core/amounts/currencies';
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

/** Whether a coin can be moved now by one of its networks at least. */
export function isCoinOpen(coin: string, operation: 'deposit' | 'withdrawal') {
  const layers = layersOf(coin);
  return layers.length > 0
    ? layers.some(layer => !isCoinRestricted(coin, operation, layer))
    : !isCoinRestricted(coin, operation);
}

/** Whether money or a coin can be paid in now. Some coins never come from outside. */
export function isOpenForDeposit(code: string) {
  const currency = code.toLowerCase();
  const { depositable_and_withdrawable_coins: depositable } = SERVER_ENV;
  if (isCoinCurrency(currency) && depositable?.includes(currency) === false) return false;
  return !SERVER_ENV.fiat_restrictions?.deposit?.includes(currency) && isCoinOpen(currency, 'deposit');
}
