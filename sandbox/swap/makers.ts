import type Big from 'big.js';
import type { Cause } from '../core/ledger';
import { service } from '../core/service';
import { marketPrices } from '../market';
import { keptAs } from './coins';

/** The account of those who fill pools and books. */
export const MAKERS = -1;
const IN_DOLLARS = 1e12;

/**
 * They stand on the other side of every swap: what a user pays goes to them, what a user gets comes from them, and so do
 * the earnings of whoever puts money into a pool. Together with them, all users always own the same.
 */
export const makers = service(sandbox => {
  const { ledger } = sandbox;
  const market = marketPrices(sandbox);
  const known = new Set<string>();
  /** They bring what they trade when it is first traded. */
  const accountOf = (code: string) => {
    const currency = keptAs(code);
    if (!known.has(currency)) {
      known.add(currency);
      const amount = Math.ceil(IN_DOLLARS / market.usd(currency).toNumber());
      ledger.deposit(MAKERS, currency, amount, { type: 'liquidity' });
    }
    return currency;
  };
  return {
    /** Takes what a user had set aside. */
    take: (userId: number, code: string, amount: Big, cause: Cause) =>
      ledger.settle(userId, MAKERS, accountOf(code), amount, cause),
    pay(userId: number, code: string, amount: Big, cause: Cause) {
      const currency = accountOf(code);
      ledger.withdraw(MAKERS, currency, amount, cause);
      ledger.deposit(userId, currency, amount, cause);
    },
  };
});
