/*
 * Leads an investment from awaiting through starting and started to stopped, or to aborted or
 * rejected. Timers on the sandbox clock and two listeners, one for balances and one for prices,
 * push it forward. The user's own part is frozen at the start and taken when the coins are bought;
 * on closing, the makers pay back what is left after the loan. Once proceeds is set the sale is
 * decided, and neither a limit nor a second request can change its price.
 */
import type Big from 'big.js';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import { marketPrices } from '../../market';
import { makers } from '../../swap/makers';
import { ownAddresses } from '../../wallet/ownAddresses';
import { type Investment, limitsOf, ownPart } from './investment';
import { investmentList } from './investmentList';
import { pricesNow } from './prices';

/** How long the money may take to come. */
const PATIENCE = 660_000;

export const FAILURES = ['by_cancelled_amm_order', 'handle_order_cancelled', 'rejected'] as const;
export type Failure = (typeof FAILURES)[number];

/** What becomes of an investment, and where its money goes. The makers sell the coins, lend and buy back. */
export const investmentCourse = service(sandbox => {
  const { clock, ledger } = sandbox;
  const investments = investmentList(sandbox);
  const { change } = investments;
  const prices = pricesNow(sandbox);
  const { pay, take } = makers(sandbox);
  // One slot for the whole sandbox: the next purchase to run uses it up, whoever owns the
  // investment.
  let nextFailure: Failure | undefined;

  const causeOf = ({ facts }: Investment, type: 'open_investment' | 'close_investment') => ({ type, ref: facts.ref });
  const isCovered = (investment: Investment) => ledger.available(investment.owner.id, 'usdt').gte(ownPart(investment));
  const isAwaiting = ({ facts }: Investment) => facts.status === 'awaiting';

  function start(investment: Investment) {
    // Both conditions are asked again because a second has passed since the start was planned. The
    // user may have aborted, another investment may have frozen the same money, or an earlier
    // timer may have started this one already.
    if (!isAwaiting(investment) || !isCovered(investment)) return;
    // Before the balance tells of it: who hears that looks for investments that wait.
    investment.facts.status = 'starting';
    ledger.freeze(investment.owner.id, 'usdt', ownPart(investment), causeOf(investment, 'open_investment'));
    change(investment);
    clock.after(3000, () => buyCoins(investment));
  }

  function buyCoins(investment: Investment) {
    const { facts, owner } = investment;
    const cause = causeOf(investment, 'open_investment');
    const failure = nextFailure;
    nextFailure = undefined;
    if (failure) {
      ledger.unfreeze(owner.id, 'usdt', ownPart(investment), cause);
      if (failure === 'rejected') return change(investment, { status: 'rejected' });
      return change(investment, { status: 'aborted', status_explanation: failure });
    }
    take(owner.id, 'usdt', ownPart(investment), cause);
    // Own part and loan buy together: an own part of 50 with a leverage of 2 buys coins for 100
    // USDT.
    const coins = prices.buys(facts.base_coin, ownPart(investment).times(facts.margin_leverage));
    change(investment, { status: 'started', base_amount: coins.toFixed(), started_at_timestamp: clock.seconds() });
  }

  // Only plans a start. Several balance changes in a row can plan more than one, and start lets
  // just the first through.
  const lookForMoney = (investment: Investment) => {
    if (isAwaiting(investment) && isCovered(investment)) clock.after(1000, () => start(investment));
  };
  ledger.onChange(({ userId, currency }) => {
    if (currency !== 'usdt') return;
    // filter makes a new array, so the sort below leaves the shared list in its order.
    const waiting = investments.all().filter(one => one.owner.id === userId && isAwaiting(one));
    // Money may be enough for one of them alone: that is the one it was bought for.
    const hasTrade = (one: Investment) => Number(investments.read(one).trade_with_role !== null);
    // Those with a trade come first, and the others keep their order because the sort is stable.
    // All wait the same second, so the order of planning decides who freezes the money first,
    // provided the clock runs equal timers in that order.
    waiting.sort((a, b) => hasTrade(b) - hasTrade(a)).forEach(lookForMoney);
  });

  function giveUpWhenLate(investment: Investment) {
    investment.deadline = clock.now() + PATIENCE;
    clock.after(PATIENCE, () => {
      if (!isAwaiting(investment)) return;
      if (!investments.isBeingPaid(investment))
        return change(investment, { status: 'aborted', status_explanation: 'by_timeout_deposit' });
      // Grants another 11 minutes from now. It runs before change, so that the record sent out
      // already counts down to the new deadline.
      giveUpWhenLate(investment);
      change(investment);
    });
  }

  /** Pays out what the coins brought, without the loan. */
  function payOut(investment: Investment, proceeds: Big) {
    const { facts, owner } = investment;
    // Set before change, because the record takes its final profit from here.
    investment.proceeds = proceeds;
    // With proceeds of 120 and 50 to give back, 70 goes to the owner. At 0 or less nothing is
    // paid, but the investment still stops.
    const own = proceeds.minus(facts.zorv_close_counter_amount);
    if (own.gt(0)) pay(owner.id, 'usdt', own, causeOf(investment, 'close_investment'));
    change(investment, { status: 'stopped', stopped_at_timestamp: clock.seconds() });
  }

  // A price that jumps has passed every price on its way: each limit holds exactly, as it was announced.
  function keepLimits(investment: Investment) {
    if (investment.facts.status !== 'started' || investment.proceeds) return;
    const worth = prices.sellsFor(investment.facts.base_coin, investment.facts.base_amount);
    const { lowest, highest } = limitsOf(investment);
    // The limit counts as the proceeds, not the worth: with a lowest of 160, a worth of 20 still
    // closes at 160.
    if (worth.lte(lowest)) payOut(investment, lowest);
    else if (highest && worth.gte(highest)) payOut(investment, highest);
  }
  marketPrices(sandbox).onMove(() => investments.all().forEach(keepLimits));

  return {
    // The deadline is set in either case. With enough money the start is planned at once;
    // otherwise a deposit address follows after two seconds, if the investment still waits by
    // then.
    open(investment: Investment) {
      giveUpWhenLate(investment);
      if (isCovered(investment)) return lookForMoney(investment);
      clock.after(2000, () => {
        const [place] = ownAddresses(sandbox).of(investment.owner, 'usdt');
        if (place && isAwaiting(investment))
          change(investment, { deposit_address: place.address, deposit_address_type: place.type });
      });
    },
    /** Sells at the price of this moment. Asked again meanwhile, it sells once. */
    stop(investment: Investment) {
      // Stands before the status check, so that a repeated request also ends quietly after the
      // payout, when the status is no longer 'started'.
      if (investment.proceeds) return;
      if (investment.facts.status !== 'started')
        refuse('This investment holds no coins now.', 'Khoản đầu tư này hiện không giữ coin.');
      const { base_coin, base_amount } = investment.facts;
      const proceeds = prices.sellsFor(base_coin, base_amount);
      investment.proceeds = proceeds;
      clock.after(2000, () => payOut(investment, proceeds));
    },
    abort(investment: Investment) {
      if (investment.facts.status === 'aborted') return;
      if (!isAwaiting(investment)) refuse('This investment has started already.', 'Khoản đầu tư này đã bắt đầu.');
      change(investment, { status: 'aborted', status_explanation: 'by_user' });
    },
    failNext(failure: Failure) {
      nextFailure = failure;
    },
  };
});
