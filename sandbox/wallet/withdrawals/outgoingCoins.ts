import Big from 'big.js';
import type { FastifyRequest } from 'fastify';
import type { CoinGift, CoinWithdrawal } from '@/features/wallet/coin/withdrawal/records';
import { accountSafety } from '../../account/accountSafety';
import { actionConfirmations } from '../../account/actionConfirmations';
import { said } from '../../core/languages';
import { EXCHANGE } from '../../core/ledger';
import { refuse } from '../../core/refuse';
import { signedIn } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { standing } from '../../p2p/whoTrades';

type Sent = CoinWithdrawal | CoinGift;
type Own<Record> = Omit<Record, 'id' | 'status' | 'created_at_timestamp'>;

export interface Outgoing {
  owner: SandboxUser;
  record: Sent;
}

export const isGift = (record: Pick<Sent, 'withdrawal_type'>): record is CoinGift =>
  record.withdrawal_type === 'lucky_money' || record.withdrawal_type === 'donate_to_phone_number';

/** As long as no network and no receiver has them. */
const CANCELLABLE = ['unconfirmed', 'pending'];

/**
 * Coins on their way out of wallets, withdrawals and gifts. They are set aside with their fee at once, and then either
 * leave or come back whole.
 */
export const outgoingCoins = service(sandbox => {
  const { ledger, clock, rooms, notices } = sandbox;
  const confirmations = actionConfirmations(sandbox);
  const safety = accountSafety(sandbox);
  const all: Outgoing[] = [];

  const whole = ({ coin_amount, withdrawal_fee }: Sent) => new Big(coin_amount).plus(withdrawal_fee);
  const causeOf = (record: Sent) => ({ type: isGift(record) ? 'coin_gift' : 'withdrawal', ref: String(record.id) });
  const isOver = ({ record }: Outgoing) => record.processed_at_timestamp !== undefined;

  const add = (owner: SandboxUser, facts: Omit<Sent, 'id'>): Outgoing => {
    const one = { owner, record: { ...facts, id: all.length + 1 } as Sent };
    all.push(one);
    return one;
  };
  const change = ({ owner, record }: Outgoing, facts: Partial<CoinWithdrawal> | Partial<CoinGift>) => {
    Object.assign(record, facts);
    rooms.send(`${owner.id}:${isGift(record) ? 'coin_gifts' : 'coin_withdrawals'}`, 'updated', record);
  };
  const end = (one: Outgoing, status: string) =>
    change(one, { status, processed_at_timestamp: clock.seconds(), action_confirmation_id: undefined });

  const giveBack = (one: Outgoing, status: string) => {
    if (isOver(one)) return;
    const { owner, record } = one;
    if (record.action_confirmation_id) confirmations.forget(record.action_confirmation_id);
    ledger.unfreeze(owner.id, record.coin_currency, whole(record), causeOf(record));
    end(one, status);
  };

  // Whoever locks their account does it so that nothing leaves any more, also what somebody has sent off just before.
  standing(sandbox).onChange(user => {
    if (user.record.status !== 'banned') return;
    for (const one of all)
      if (one.owner === user && CANCELLABLE.includes(one.record.status)) giveBack(one, 'cancelled');
  });

  return {
    /** Newest first. */
    all: () => [...all].reverse(),
    of: (user: SandboxUser) => all.flatMap(({ owner, record }) => (owner === user ? [record] : [])).reverse(),
    /** One that was over before the sandbox's time began: its coins are not in the wallet any more. */
    remember: add,

    /** Sets the coins aside until their owner has confirmed it; then `send` lets them go. */
    ask(request: FastifyRequest, facts: Own<CoinWithdrawal> | Own<CoinGift>, send: (one: Outgoing) => void): Outgoing {
      const owner = signedIn(request);
      safety.checkMoneyMayLeave(owner);
      const { coin_currency: coin, coin_amount: amount } = facts;
      if (ledger.available(owner.id, coin).lt(whole(facts as Sent)))
        refuse(
          `You don't have enough ${coin.toUpperCase()} for this and its fee.`,
          `Bạn không có đủ ${coin.toUpperCase()} để gửi và trả phí.`,
          'not_enough_balance',
        );
      const one = add(owner, { ...facts, status: 'unconfirmed', created_at_timestamp: clock.seconds() } as Sent);
      ledger.freeze(owner.id, coin, whole(one.record), causeOf(one.record));
      const action_confirmation_id = confirmations.ask(request, {
        actionable_type: isGift(one.record) ? 'CoinGift' : 'CoinWithdrawal',
        actionable: { id: one.record.id, coin_currency: coin },
        wish: said(`Send ${amount} ${coin.toUpperCase()}`, `Gửi ${amount} ${coin.toUpperCase()}`),
        carryOut() {
          safety.checkMoneyMayLeave(owner); // it may have waited since before a change
          change(one, { status: 'pending', action_confirmation_id: undefined });
          send(one);
          return undefined;
        },
        callOff: () => giveBack(one, 'cancelled'),
      });
      change(one, { action_confirmation_id });
      return one;
    },

    change,
    isOver,
    giveBack,
    /** They have left for good. The fee stays with the exchange; what goes to another user is in their wallet now. */
    leave(one: Outgoing, status: string, receiver?: SandboxUser) {
      if (isOver(one)) return;
      const { owner, record } = one;
      const { coin_currency: coin, coin_amount } = record;
      ledger.settle(owner.id, EXCHANGE, coin, whole(record), causeOf(record));
      ledger.withdraw(EXCHANGE, coin, coin_amount, causeOf(record));
      if (receiver) {
        const type = isGift(record) ? 'coin_gift' : 'deposit';
        const sender = owner.record.username;
        ledger.deposit(receiver.id, coin, coin_amount, { type, description: sender });
        const sum = `${coin_amount} ${coin.toUpperCase()}`;
        notices.notify(receiver.id, {
          message: said(`${sender} sent you ${sum}.`, `${sender} đã gửi cho bạn ${sum}.`),
          path: `/home/${receiver.record.country_code}/dashboard/wallets?currency=${coin}`,
        });
      }
      end(one, status);
    },
    cancel(one: Outgoing) {
      if (!CANCELLABLE.includes(one.record.status))
        refuse("It's too late to cancel: the coins are gone.", 'Không thể hủy nữa: coin đã được gửi đi.');
      giveBack(one, 'cancelled');
    },
  };
});
