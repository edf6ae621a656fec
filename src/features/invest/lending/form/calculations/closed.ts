import { SERVER_ENV } from '@/core/env/globals';
import type { LendingType } from '../../records';

const isListed = (operation: 'lending_supply' | 'lending_borrow', currency: string) => {
  const closed = SERVER_ENV.coin_restrictions?.[operation];
  return Array.isArray(closed) && closed.includes(currency);
};

/** The exchange can close lending or borrowing, for all coins or for some. Whoever has a loan can always repay it. */
export function isClosed(type: LendingType, currency: string) {
  if (type === 'supply') return !!SERVER_ENV.lending_supply_disabled || isListed('lending_supply', currency);
  if (type === 'borrow') return !!SERVER_ENV.lending_borrow_disabled || isListed('lending_borrow', currency);
  return false;
}
