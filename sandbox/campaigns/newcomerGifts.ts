/*
 * Holds gifts whose parts are paid as the person takes the steps. A gift is added with its
 * conditions and an end, and from then on trades, filled orders and proofs of identity are watched
 * for the step that they fulfil. All of them lead to reach, which pays the part that belongs to
 * it.
 */
import type Big from 'big.js';
import type { GiftCondition, SpinAnswer } from '@/features/campaigns/spin-wheel/records';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { tradeBook } from '../p2p/trades/tradeBook';
import { makers } from '../swap/makers';
import { orderList } from '../swap/orders/orderList';
import { isCoin, tokenOf } from '../wallet/accounts';

interface Gift {
  user: SandboxUser;
  amount: Big;
  conditions: GiftCondition[];
  ends: number;
}

/**
 * In seconds, to go with clock.seconds(); the gift's end is in seconds too.
 */
const DAY = 24 * 3600;
const RAND = 'zark';
const isRand = (currency: string) => (tokenOf(currency) ?? currency) === RAND;

/** Gifts that newcomers get part by part, each for a step that they take within a day. */
export const newcomerGifts = service(sandbox => {
  const { clock } = sandbox;
  const gifts: Gift[] = [];

  function reach(user: SandboxUser, step: GiftCondition['type']) {
    for (const { amount, conditions } of gifts.filter(gift => gift.user === user && gift.ends > clock.seconds()))
      for (const condition of conditions.filter(({ type, met }) => type === step && !met)) {
        // Marks the condition before paying, so a step taken again brings nothing. Of a gift of
        // 50, the step kyc pays 10 and sale pays 40, together the whole.
        condition.met = true;
        const part = amount.times(condition.percent).div(100);
        makers(sandbox).pay(user.id, RAND, part, { type: 'coin_gift', ref: 'spin_to_win' });
      }
  }
  // A level that is missing becomes NaN, which is not 2 or more, so nothing is paid.
  const prove = (user: SandboxUser) => void (Number(user.record.kyc_level) >= 2 && reach(user, 'kyc'));

  tradeBook(sandbox).onChange(({ status, seller, offer }, before) => {
    if (status === 'released' && before !== 'released' && isRand(offer.record.currency)) reach(seller, 'sale');
  });
  orderList(sandbox).onFilled(({ owner, record: { source_coin, destination_coin } }) => {
    // An order counts as a sale only if a coin went in and RAND came out.
    if (isCoin(source_coin) && isRand(destination_coin)) reach(owner, 'sale');
  });

  return {
    /** Somebody has proven more of who they are. */
    prove,
    add(user: SandboxUser, amount: Big): Omit<SpinAnswer, 'gift'> {
      const conditions: GiftCondition[] = [
        { type: 'kyc', percent: 20, met: false },
        { type: 'sale', percent: 80, met: false },
      ];
      const ends = clock.seconds() + DAY;
      gifts.push({ user, amount, conditions, ends });
      // Somebody who has proven enough already gets this part at once. The gift must be in the
      // list by now, since reach looks for it there.
      prove(user);
      // Copies, because reach goes on changing the originals. They show what is met at this
      // moment.
      return { conditions: conditions.map(condition => ({ ...condition })), ends_at_timestamp: ends };
    },
  };
});
