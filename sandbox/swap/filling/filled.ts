import type Big from 'big.js';
import { Exact } from '../coins';

/** What a swap brings, not cut to the coins' digits yet. */
export interface Filled {
  /** After all fees. */
  got: Big;
  /** The same without them. */
  gross: Big;
  /** Each as it was charged on the way. */
  fees: { amount: Big; token: string }[];
}

export const nothing: Filled = { got: new Exact(0), gross: new Exact(0), fees: [] };

const byToken = (fees: Filled['fees']) =>
  [...new Set(fees.map(({ token }) => token))].map(token => ({
    token,
    amount: fees.reduce((sum, fee) => (fee.token === token ? sum.plus(fee.amount) : sum), new Exact(0)),
  }));

export const together = (one: Filled, other: Filled): Filled => ({
  got: one.got.plus(other.got),
  gross: one.gross.plus(other.gross),
  fees: byToken([...one.fees, ...other.fees]),
});
