import type Big from 'big.js';
import type { SandboxUser } from '../../core/users';
import { cut, Exact } from '../../swap/coins';

/** Many people's coins. Each has shares, and what they earn together makes every share worth more. */
export interface Fund {
  id: number;
  name: string;
  coin: string;
  sharePrice: Big;
  /** Of people outside the sandbox. */
  otherShares: Big;
  shares: Map<SandboxUser, Big>;
  isFull?: boolean;
}

const GROWTH = '1.0001';
/** Behind every coin's last digit; without an end the price would get longer with each step. */
const DIGITS = 30;

export const grow = (fund: Fund) => {
  fund.sharePrice = fund.sharePrice.times(GROWTH).round(DIGITS);
};

export const allShares = ({ otherShares, shares }: Fund) =>
  [...shares.values()].reduce((sum, one) => sum.plus(one), otherShares);
export const heldIn = (fund: Fund) => cut(allShares(fund).times(fund.sharePrice), fund.coin);

export const valueFor = (fund: Fund, user: SandboxUser) =>
  cut((fund.shares.get(user) ?? new Exact(0)).times(fund.sharePrice), fund.coin);

export const buyShares = (fund: Fund, user: SandboxUser, amount: Big) => {
  const before = fund.shares.get(user) ?? new Exact(0);
  fund.shares.set(user, before.plus(amount.div(fund.sharePrice)));
};

export const sellShares = (fund: Fund, user: SandboxUser, amount: Big) => {
  const all = fund.shares.get(user) ?? new Exact(0);
  // Who takes out everything keeps no crumbs smaller than the coin's last digit.
  const rest = amount.eq(valueFor(fund, user)) ? new Exact(0) : all.minus(amount.div(fund.sharePrice));
  fund.shares.set(user, rest);
};
