/*
 * Carries out each move in two steps, three seconds apart, and keeps all entries in one list. A
 * deposit freezes the coins at once and buys shares at the end; a withdrawal sells the shares at
 * once and pays at the end. In between, the amount can be neither spent nor taken out of the fund.
 */
import type Big from 'big.js';
import type { EarnEntry } from '@/features/invest/earn/records';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { makers } from '../../swap/makers';
import { buyShares, type Fund, sellShares, valueFor } from './fund';

export type Kind = 'deposit' | 'withdrawal';

/**
 * The two additional fields are for filtering and addressing; read removes them before an entry
 * leaves this service.
 */
interface Entry extends EarnEntry {
  owner: SandboxUser;
  kind: Kind;
}

const TAKES = 3000;

/** Money on its way into the funds and out of them. The makers keep what lies there, and pay what it has earned. */
export const fundEntries = service(sandbox => {
  const { clock, ledger, rooms } = sandbox;
  const { pay, take } = makers(sandbox);
  // Entries are only ever added, so length + 1 is a free id. Deposits and withdrawals share the
  // count.
  const all: Entry[] = [];
  const read = ({ owner: _, kind: __, ...entry }: Entry): EarnEntry => entry;

  function open(owner: SandboxUser, kind: Kind, fund: Fund, amount: Big, through: () => void) {
    const entry: Entry = {
      owner,
      kind,
      id: all.length + 1,
      earn_fund_id: fund.id,
      coin_currency: fund.coin,
      coin_amount: amount.toFixed(),
      status: 'pending',
      created_at_timestamp: clock.seconds(),
    };
    all.push(entry);
    // The money moves before the status changes and the message goes out, so whoever hears
    // 'processed' finds the new balance.
    clock.after(TAKES, () => {
      through();
      entry.status = 'processed';
      rooms.send(`${owner.id}:earn_${kind}s_channel`, 'update', read(entry));
    });
  }

  return {
    /** Newest first. */
    of: (user: SandboxUser, kind: Kind) =>
      all
        .filter(entry => entry.owner === user && entry.kind === kind)
        .reverse()
        .map(read),
    // The shares are bought at the price after the wait, so the deposit earns nothing during those
    // three seconds.
    deposit(owner: SandboxUser, fund: Fund, amount: Big) {
      if (fund.isFull) refuse('This fund is full right now.', 'Quỹ này hiện đã đầy.');
      const cause = { type: 'earn_deposit' };
      ledger.freeze(owner.id, fund.coin, amount, cause);
      open(owner, 'deposit', fund, amount, () => {
        take(owner.id, fund.coin, amount, cause);
        buyShares(fund, owner, amount);
      });
    },
    withdraw(owner: SandboxUser, fund: Fund, amount: Big) {
      if (amount.gt(valueFor(fund, owner)))
        refuse("You don't have that much in this fund.", 'Bạn không có nhiều như vậy trong quỹ này.');
      // Selling first keeps a second withdrawal from counting the same shares during the wait. The
      // amount is fixed from here on and no longer grows.
      sellShares(fund, owner, amount);
      open(owner, 'withdrawal', fund, amount, () => pay(owner.id, fund.coin, amount, { type: 'earn_withdrawal' }));
    },
  };
});
