import Big from 'big.js';
import type { FiatWithdrawal, FiatWithdrawalStatus, SubPayment } from '@/features/wallet/fiat/withdrawal/records';
import { actionConfirmations } from '../../../account/actionConfirmations';
import { said } from '../../../core/languages';
import { EXCHANGE } from '../../../core/ledger';
import { refuse } from '../../../core/refuse';
import { service } from '../../../core/service';
import type { SandboxUser } from '../../../core/users';
import type { Trade } from '../../../p2p/trades/tradeBook';
import { standing } from '../../../p2p/whoTrades';
import { courses, type Step } from '../courses';
import type { WalletMoney } from '../money';
import { fiatNumbers } from '../numbers';
import { payments } from '../payments';

export interface Withdrawal {
  owner: SandboxUser;
  money: WalletMoney;
  record: FiatWithdrawal;
  /** What is set aside for it at this moment. */
  held: Big;
  /** What somebody gets on top for paying it out. */
  bonus: string;
  /** With the user who pays it out. The money is set aside for that trade meanwhile. */
  trade?: Trade;
}

type NewWithdrawal = Pick<FiatWithdrawal, 'fiat_amount' | 'withdrawal_details'> & Partial<FiatWithdrawal>;

const RUNNING: FiatWithdrawalStatus[] = ['awaiting_unconfirmed', 'awaiting', 'processing', 'pending'];
const CANCELLABLE: FiatWithdrawalStatus[] = ['awaiting_unconfirmed', 'awaiting', 'processing'];
export const isRunning = ({ record }: Withdrawal) => RUNNING.includes(record.status);

/** Large amounts are paid out in parts, one so many seconds after the other. */
const PART = 4;

/**
 * Every withdrawal and how it stands. Its money is set aside from the beginning, and then either leaves the wallet or is
 * free again, all of it: that follows from the status.
 */
export const withdrawalBook = service(sandbox => {
  const { clock, ledger, rooms } = sandbox;
  const { list, ...lookups } = payments<Withdrawal>(
    said("We couldn't find this withdrawal.", 'Không tìm thấy lệnh rút này.'),
  );
  const awaitingListeners: ((one: Withdrawal) => void)[] = [];
  const causeOf = ({ record }: Withdrawal) => ({ type: 'withdrawal', ref: String(record.id) });

  const hold = (one: Withdrawal) => {
    const sent = (one.record.sub_payments ?? []).filter(({ status }) => status === 'delivered');
    const whole = new Big(one.record.fiat_amount).plus(one.bonus);
    const amount = sent.reduce((rest, part) => rest.minus(part.amount), whole);
    ledger.freeze(one.owner.id, one.money.token, amount, causeOf(one));
    one.held = amount;
  };
  const free = (one: Withdrawal) => {
    if (one.held.eq(0)) return;
    ledger.unfreeze(one.owner.id, one.money.token, one.held, causeOf(one));
    one.held = new Big(0);
  };
  /** The fee is part of the amount, and stays with the exchange. */
  const payOut = (one: Withdrawal, amount: Big.BigSource, fee: Big.BigSource = 0) => {
    const { owner, money, held } = one;
    if (held.eq(0)) return;
    ledger.settle(owner.id, EXCHANGE, money.token, amount, causeOf(one));
    ledger.withdraw(EXCHANGE, money.token, new Big(amount).minus(fee), causeOf(one));
    one.held = held.minus(amount);
  };

  const tell = ({ owner, record }: Withdrawal) =>
    rooms.send(`${owner.id}:fiat_withdrawal`, 'updated', { fiat_withdrawal: record });

  function change(one: Withdrawal, facts: Partial<FiatWithdrawal>) {
    Object.assign(one.record, facts);
    one.record.cancellable = CANCELLABLE.includes(one.record.status) && !one.trade;
    tell(one);
  }

  function move(one: Withdrawal, status: FiatWithdrawalStatus, status_explanation?: string) {
    const { record, held, trade } = one;
    if (record.status === 'delivered') refuse('The money has left already.', 'Tiền đã được chuyển đi.');
    const runs = RUNNING.includes(status);
    if (runs && held.eq(0) && !trade) hold(one);
    if (status === 'delivered') payOut(one, held, record.fee);
    else if (!runs) free(one);
    if (record.action_confirmation_id && status !== 'awaiting_unconfirmed')
      actionConfirmations(sandbox).forget(record.action_confirmation_id);
    change(one, {
      ...{ status, status_explanation },
      action_confirmation_id: status === 'awaiting_unconfirmed' ? record.action_confirmation_id : null,
      processed_at_timestamp: runs ? undefined : clock.seconds(),
      sub_payments: record.sub_payments?.map(part => (part.status === 'delivered' ? part : { ...part, status })),
    });
    if (status === 'awaiting') for (const listener of awaitingListeners) listener(one);
    if (status === 'pending' && record.sub_payments) clock.after(PART * 1000, () => payNextPart(one));
  }
  const follow = courses(clock, move);

  function payNextPart(one: Withdrawal) {
    const { status, sub_payments: parts = [] } = one.record;
    const next = parts.find(part => part.status !== 'delivered');
    if (status !== 'pending' || !next) return;
    next.status = 'delivered';
    if (next === parts.at(-1)) return move(one, 'delivered'); // with what is left, and so the fee
    payOut(one, next.amount);
    tell(one);
    clock.after(PART * 1000, () => payNextPart(one));
  }

  function cancel(one: Withdrawal) {
    if (one.record.status === 'cancelled') return;
    if (!one.record.cancellable)
      refuse("It's too late to cancel: the money is on its way.", 'Không thể hủy nữa: tiền đang được chuyển đi.');
    follow(one, []);
    move(one, 'cancelled');
  }
  // Whoever locks their account does it so that nothing leaves any more.
  standing(sandbox).onChange(user => {
    if (user.record.status !== 'banned') return;
    for (const one of list) if (one.owner === user && one.record.cancellable) cancel(one);
  });

  return {
    ...lookups,
    /** Keeps one as it is. If it still runs its money is set aside, or it is refused. */
    add(owner: SandboxUser, money: WalletMoney, facts: NewWithdrawal, bonus = '0'): Withdrawal {
      const one: Withdrawal = {
        ...{ owner, money, bonus },
        held: new Big(0),
        record: {
          id: fiatNumbers(sandbox).next(),
          user_id: owner.id,
          currency: money.currency,
          status: 'processing',
          withdrawal_type: facts.withdrawal_details.payment_method ?? 'bank_transfer',
          created_at_timestamp: clock.seconds(),
          cancellable: false,
          action_confirmation_id: null,
          ...facts,
        },
      };
      if (isRunning(one)) hold(one);
      list.push(one);
      change(one, {});
      return one;
    },
    change,
    follow,
    /** From here it goes on as the steps say; without any it stays. */
    move(one: Withdrawal, status: FiatWithdrawalStatus, steps: Step<FiatWithdrawalStatus>[] = []) {
      move(one, status);
      follow(one, steps);
    },
    cancel,
    /** Gives its money to the trade in which another user pays it out. */
    handOver(one: Withdrawal, open: () => Trade) {
      free(one);
      try {
        one.trade = open();
      } catch (error) {
        hold(one);
        throw error;
      }
      change(one, { trade_ref: one.trade.ref });
      return one.trade;
    },
    /** That trade came to nothing: it waits for somebody else, if its owner has not spent the money meanwhile. */
    takeBack(one: Withdrawal) {
      const { owner, money, record, bonus } = one;
      one.trade = undefined;
      record.trade_ref = undefined;
      // Nobody pays it out while its owner is locked, and they couldn't cancel it.
      if (owner.record.status === 'banned') return move(one, 'cancelled');
      const isThere = ledger.available(owner.id, money.token).gte(new Big(record.fiat_amount).plus(bonus));
      move(one, isThere ? 'awaiting' : 'error');
    },
    /** One waits for another user who pays it out. */
    onAwaiting: (listener: (one: Withdrawal) => void) => void awaitingListeners.push(listener),
  };
});

/** Three parts that make up the whole. */
export function inParts(amount: Big): SubPayment[] {
  const part = amount.div(3).round(0, Big.roundDown);
  return [part, part, amount.minus(part.times(2))].map((one, at) => ({
    id: at + 1,
    amount: one.toFixed(),
    status: 'processing',
  }));
}
