import { SERVER_ENV } from '@/core/env/globals';

/** Whether the exchange has closed a network for a coin, or the coin as a whole. */
export function isCoinRestricted(coin: string, operation: 'deposit' | 'withdrawal', layer?: string | null) {
  const closed = SERVER_ENV.coin_restrictions?.[operation] ?? [];
  const list = Array.isArray(closed) ? closed : layer ? closed[layer] : undefined;
  return !!list?.includes(coin);
}
