import { SERVER_ENV } from '@/core/env/globals';
import type { CoinOperation } from '@/core/env/serverEnv';

const isClosedFor = (operation: CoinOperation, coin: string) => {
  const closed = SERVER_ENV.coin_restrictions?.[operation];
  return Array.isArray(closed) && closed.includes(coin);
};

/**
 * Whether the coin is closed for the operation: because it is for investments as a whole, or for beginning new ones. In a
 * coin that the exchange gives up nobody begins either.
 */
export const isInvestmentRestricted = (operation: string, coin: string) =>
  isClosedFor('investment', coin) ||
  (operation === 'start_investment' &&
    (isClosedFor('start_investment', coin) || Boolean(SERVER_ENV.delisted_coins?.includes(coin))));
