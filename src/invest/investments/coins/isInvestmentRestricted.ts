import { SERVER_ENV } from '@/core/env/globals';

type Restrictions = Partial<Record<string, string[] | Record<string, string[]>>>;

const isClosedFor = (operation: string, coin: string) => {
  const closed = (SERVER_ENV.coin_restrictions as Restrictions | undefined)?.[operation];
  return Array.isArray(closed) && closed.includes(coin);
};

/** Whether the coin is closed for the operation: because it is for investments as a whole, or for beginning new ones. */
export const isInvestmentRestricted = (operation: string, coin: string) =>
  isClosedFor('investment', coin) || (operation === 'start_investment' && isClosedFor('start_investment', coin));
