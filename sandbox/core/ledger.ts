import Big from 'big.js';
import { said } from './languages';

/** One user's money in one currency. `frozen` is part of `balance`: it belongs to them and waits, in a trade for example. */
export interface Account {
  balance: string;
  frozen: string;
}

export class NotEnoughMoney extends Error {
  constructor(readonly currency: string) {
    super(said(`You don't have enough ${currency.toUpperCase()}.`, `Bạn không có đủ ${currency.toUpperCase()}.`));
  }
}

/**
 * Who owns what, to the last digit. Money only moves: what one account loses another gains, and only `deposit` and
 * `withdraw` change the sum of all.
 */
export interface Ledger {
  account(userId: number, currency: string): Account;
  currencies(userId: number): string[];
  available(userId: number, currency: string): Big;
  deposit(userId: number, currency: string, amount: Big.BigSource, cause: Cause): void;
  withdraw(userId: number, currency: string, amount: Big.BigSource, cause: Cause): void;
  /** Sets money aside, for a trade or an order; it stays the owner's. */
  freeze(userId: number, currency: string, amount: Big.BigSource, cause: Cause): void;
  unfreeze(userId: number, currency: string, amount: Big.BigSource, cause: Cause): void;
  /** Moves frozen money of one user into the free balance of another; the fee goes to the exchange. */
  settle(from: number, to: number, currency: string, amount: Big.BigSource, cause: Cause, fee?: Big.BigSource): void;
  /** Everything that happened to one user's currency, newest first. */
  changes(userId: number, currency?: string): Change[];
  onChange(listener: (change: Change) => void): void;
}

/** Why money moved: the kind and the record that it belongs to. */
export interface Cause {
  type: string;
  ref?: string;
  description?: string;
}

export interface Change extends Cause {
  id: number;
  userId: number;
  currency: string;
  /** What the free balance gained or lost. */
  amount: string;
  /** The whole balance after it. */
  balance: string;
  at: number;
}

/** The exchange's own account, which earns the fees. */
export const EXCHANGE = 0;

export function makeLedger(seconds: () => number): Ledger {
  const accounts = new Map<string, { balance: Big; frozen: Big }>();
  const changes: Change[] = [];
  const listeners: ((change: Change) => void)[] = [];

  const open = (userId: number, currency: string) => {
    const key = `${userId}:${currency}`;
    const account = accounts.get(key) ?? { balance: new Big(0), frozen: new Big(0) };
    accounts.set(key, account);
    return account;
  };
  const free = (userId: number, currency: string) => {
    const { balance, frozen } = open(userId, currency);
    return balance.minus(frozen);
  };
  const note = (userId: number, currency: string, amount: Big, cause: Cause) => {
    const change: Change = {
      ...cause,
      id: changes.length + 1,
      userId,
      currency,
      amount: amount.toFixed(),
      balance: open(userId, currency).balance.toFixed(),
      at: seconds(),
    };
    changes.push(change);
    for (const listener of listeners) listener(change);
  };
  const positive = (amount: Big.BigSource) => {
    const exact = new Big(amount);
    if (exact.lt(0)) throw new Error('An amount of money is never negative');
    return exact;
  };

  return {
    account(userId, currency) {
      const { balance, frozen } = open(userId, currency);
      return { balance: balance.toFixed(), frozen: frozen.toFixed() };
    },
    currencies: userId =>
      [...accounts.keys()].filter(key => key.startsWith(`${userId}:`)).map(key => key.slice(`${userId}:`.length)),
    available: free,
    deposit(userId, currency, amount, cause) {
      const exact = positive(amount);
      const account = open(userId, currency);
      account.balance = account.balance.plus(exact);
      note(userId, currency, exact, cause);
    },
    withdraw(userId, currency, amount, cause) {
      const exact = positive(amount);
      if (free(userId, currency).lt(exact)) throw new NotEnoughMoney(currency);
      const account = open(userId, currency);
      account.balance = account.balance.minus(exact);
      note(userId, currency, exact.neg(), cause);
    },
    freeze(userId, currency, amount, cause) {
      const exact = positive(amount);
      if (free(userId, currency).lt(exact)) throw new NotEnoughMoney(currency);
      const account = open(userId, currency);
      account.frozen = account.frozen.plus(exact);
      note(userId, currency, exact.neg(), cause);
    },
    unfreeze(userId, currency, amount, cause) {
      const exact = positive(amount);
      const account = open(userId, currency);
      if (account.frozen.lt(exact)) throw new Error(`Only ${account.frozen} ${currency} is frozen, not ${exact}`);
      account.frozen = account.frozen.minus(exact);
      note(userId, currency, exact, cause);
    },
    settle(from, to, currency, amount, cause, fee = 0) {
      const exact = positive(amount);
      const earned = positive(fee);
      if (earned.gt(exact)) throw new Error('A fee cannot be more than what it is taken from');
      const payer = open(from, currency);
      if (payer.frozen.lt(exact)) throw new Error(`Only ${payer.frozen} ${currency} is frozen, not ${exact}`);
      payer.frozen = payer.frozen.minus(exact);
      payer.balance = payer.balance.minus(exact);
      const receiver = open(to, currency);
      receiver.balance = receiver.balance.plus(exact.minus(earned));
      const exchange = open(EXCHANGE, currency);
      exchange.balance = exchange.balance.plus(earned);
      note(from, currency, new Big(0), cause);
      note(to, currency, exact.minus(earned), cause);
    },
    changes: (userId, currency) =>
      changes.filter(c => c.userId === userId && (!currency || c.currency === currency)).reverse(),
    onChange: listener => {
      listeners.push(listener);
    },
  };
}
