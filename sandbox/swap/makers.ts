import Big from 'big.js';
import type { Cause } from '../core/ledger';
import { service } from '../core/service';
import { moneySettings } from '../environment/money';
import { POOL } from '../invest/lending/accounts';
import { marketPrices } from '../market';
import { keptAs } from './coins';

/** The account of those who fill pools and books. */
const MAKERS = -1;
/** The account of taxes, until the exchange hands them on. */
export const TAXES = -2;
const IN_DOLLARS = 1e12;

/**
 * They stand on the other side of every swap: what a user pays goes to them, what a user gets comes from them, and so do
 * the earnings of whoever puts money into a pool. Together with them, all users always own the same.
 */
export const makers = service(sandbox => {
  const { ledger, users } = sandbox;
  const market = marketPrices(sandbox);
  const currencies = [...market.coins(), ...(moneySettings.fiat_tokens ?? [])];
  for (const currency of currencies) {
    const amount = Math.ceil(IN_DOLLARS / market.usd(currency).toNumber());
    ledger.deposit(MAKERS, currency, amount, { type: 'liquidity' });
  }
  return {
    /** Takes what a user had set aside. */
    take: (userId: number, code: string, amount: Big, cause: Cause) =>
      ledger.settle(userId, MAKERS, keptAs(code), amount, cause),
    pay(userId: number, code: string, amount: Big, cause: Cause) {
      ledger.withdraw(MAKERS, keptAs(code), amount, cause);
      ledger.deposit(userId, keptAs(code), amount, cause);
    },
    /** What people own together with the pools and books and their fees. Played traders bring money from outside. */
    everything() {
      const people = users.all().filter(({ played }) => !played);
      const owners = [MAKERS, TAXES, POOL, ...people.map(({ id }) => id)];
      const sum = (currency: string) =>
        owners.reduce((total, id) => total.plus(ledger.account(id, currency).balance), new Big(0)).toFixed();
      return Object.fromEntries(currencies.map(currency => [currency, sum(currency)]));
    },
  };
});
