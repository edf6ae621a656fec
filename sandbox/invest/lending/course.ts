/*
 * Carries out requests to supply, borrow, withdraw and repay. begin checks a request, freezes
 * money if the wallet pays, records it and returns at once; timers carry it out three seconds
 * later or cancel it. Other requests may finish in between, so borrowing, withdrawing and selling
 * collateral are checked a second time. The ledger holds the coins while the lending accounts hold
 * each person's claim or debt with interest, so both have to change together.
 */
import Big from 'big.js';
import { positionAfter } from '@/features/invest/lending/maths/positionAfter';
import type { LendingRequest, LendingTransaction } from '@/features/invest/lending/records';
import type { Cause } from '../../core/ledger';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { cut, decimalsOf, Exact } from '../../swap/coins';
import { fillInPools } from '../../swap/filling/pools';
import { leastOf, priceHasChanged } from '../../swap/orders/keepsPromise';
import { lendingAccounts, POOL } from './accounts';
import { lendingRequests } from './requestList';
import { lendingRisk } from './risk';

/** The price may have moved a little since somebody read their limit. */
const TOLERANCE = '1.01';

/**
 * The amount stands here as an exact number and in the request as text. Both must be the same:
 * cover is worked out from the request, while the money that moves comes from here.
 */
interface Asked {
  user: SandboxUser;
  request: LendingRequest;
  amount: Big;
}
/** What came of it. */
type Done = Partial<LendingTransaction> | undefined;

/** How each request is carried out. Money is set aside at once, and moves when the pool has looked at it. */
export const lendingCourse = service(sandbox => {
  const { clock, ledger } = sandbox;
  const accounts = lendingAccounts(sandbox);
  const requests = lendingRequests(sandbox);
  const risk = lendingRisk(sandbox);

  // Applies the request to the position as of this second, not as of the last update, and weighs
  // the result. A position without a weight is not covered, and one without debt is. With a borrow
  // limit of 1,000, a debt of 1,010 still passes and 1,011 does not.
  const isCovered = ({ user, request }: Asked) => {
    const after = positionAfter(accounts.position(user, clock.seconds()), request);
    const weight = risk.weightOf(after);
    return !!weight && (weight.borrowed.eq(0) || weight.borrowed.lte(weight.borrowLimit.times(TOLERANCE)));
  };
  const checkLimit = (asked: Asked) => {
    if (!isCovered(asked))
      refuse('Your collateral is not enough for this.', 'Tài sản thế chấp của bạn không đủ cho yêu cầu này.');
  };
  const held = ({ user, request: { currency } }: Asked) => accounts.of(user, 'deposits', currency);
  /** In whole digits, so that nothing stays owed. */
  const owed = ({ user, request: { currency } }: Asked) =>
    accounts.of(user, 'borrows', currency).round(decimalsOf(currency), Big.roundUp);

  /** What the offered collateral brings. Nothing is sold when that is less by now than its owner was shown. */
  function saleOf({ user, request, amount }: Asked) {
    const { currency: borrowed, collateral_currency: collateral = '', collateral_amount = 0 } = request;
    const offered = new Exact(collateral_amount);
    const held = accounts.of(user, 'deposits', collateral);
    // An offer above the deposit is brought down to the deposit.
    const paid = offered.gt(held) ? held : offered;
    // Collateral in the borrowed coin counts one for one without a trade. Other coins go through
    // the pools; when these give no fill, got is undefined and there is no sale.
    const got =
      collateral === borrowed
        ? paid
        : fillInPools(marketPrices(sandbox), { source: collateral, destination: borrowed, paid })?.got;
    return got?.gte(leastOf(amount)) ? { paid, got } : undefined;
  }

  // These run before money is frozen or a record is added, so a refused request leaves neither
  // behind.
  const check: Record<LendingRequest['lending_type'], (asked: Asked) => void> = {
    supply: ({ request: { currency }, amount }) => {
      // The size of the pool is what lies in it plus what is lent out. With 10 available, 80
      // borrowed and a limit of 100, 10 more fit and 11 do not. A coin without a reserve has a
      // limit of 0.
      const reserve = accounts.reserves().find(one => one.currency === currency);
      const total = new Exact(reserve?.available_liquidity ?? 0).plus(reserve?.total_borrowed ?? 0);
      if (total.plus(amount).gt(reserve?.supply_limit ?? 0))
        refuse('The pool is nearly full. Supply less.', 'Quỹ gần đầy. Hãy cho vay ít hơn.');
    },
    borrow: checkLimit,
    withdraw(asked) {
      if (asked.amount.gt(cut(held(asked), asked.request.currency)))
        refuse('You have less than this in the pool.', 'Bạn có ít hơn số này trong quỹ.');
      checkLimit(asked);
    },
    repay(asked) {
      if (owed(asked).eq(0)) refuse("You don't owe this coin.", 'Bạn không nợ coin này.');
      const { collateral_currency: coin, collateral_amount: sold = 0 } = asked.request;
      if (!coin) return;
      if (accounts.of(asked.user, 'deposits', coin).lt(sold))
        refuse('You have less collateral than this.', 'Bạn có ít tài sản thế chấp hơn số này.');
      // The sale is only tried here. It is worked out again when the request is carried out, at
      // the prices of that moment.
      if (!saleOf(asked)) refuse(priceHasChanged, undefined, 'price_changed');
    },
  };

  // The same amount leaves the pool and reaches the user, so the sum of coins in the ledger stays
  // the same.
  const payOut = ({ user, request: { currency } }: Asked, amount: Big, cause: Cause) => {
    ledger.withdraw(POOL, currency, amount, cause);
    ledger.deposit(user.id, currency, amount, cause);
  };
  /** Others may have been faster, and so may the same person at another device. */
  const isStillPossible = (asked: Asked) =>
    ledger.available(POOL, asked.request.currency).gte(asked.amount) && isCovered(asked);
  // Only these requests are paid from the wallet. begin freezes by this rule, and the steps that
  // settle or unfreeze rely on it: a repayment from collateral froze nothing and must not reach
  // them.
  const takesMoney = ({ lending_type: type, collateral_currency: coin }: LendingRequest) =>
    type === 'supply' || (type === 'repay' && !coin);

  function repayFromCollateral(asked: Asked): Done {
    const { user, request } = asked;
    const { currency: borrowed, collateral_currency: collateral = '' } = request;
    const debt = accounts.of(user, 'borrows', borrowed);
    const sale = saleOf(asked);
    // The request is cancelled when the sale brings too little by now or the debt is gone. Nothing
    // was frozen for it, so nothing has to be given back.
    if (!sale || debt.eq(0)) return undefined;
    // If 0.03 would bring 1,500 for a debt of 1,000, then 0.03 × 1,000 / 1,500 = 0.02 is sold and
    // 1,000 repaid, at the same price per coin.
    const { paid, got } = sale;
    // No more is sold than the loan takes.
    const [sold, repaid] = got.gt(debt) ? [paid.times(debt).div(got), debt] : [paid, got];
    risk.sell(user, collateral, sold, borrowed, repaid);
    return {
      processed_amount: cut(repaid, borrowed).toFixed(),
      liquidation_info: {
        collateral_currency: collateral,
        collateral_amount: cut(sold, collateral).toFixed(),
        price: repaid.div(sold).round(8).toFixed(),
      },
    };
  }

  // Each of these returns what to write into the record. Undefined means that nothing has moved,
  // and begin marks the request as cancelled.
  const carryOut: Record<LendingRequest['lending_type'], (asked: Asked, cause: Cause) => Done> = {
    supply({ user, request: { currency }, amount }, cause) {
      ledger.settle(user.id, POOL, currency, amount, cause);
      accounts.change(user, 'deposits', currency, amount);
      return { processed_amount: amount.toFixed() };
    },
    borrow(asked, cause) {
      if (!isStillPossible(asked)) return undefined;
      payOut(asked, asked.amount, cause);
      accounts.change(asked.user, 'borrows', asked.request.currency, asked.amount);
      return { processed_amount: asked.amount.toFixed() };
    },
    withdraw(asked, cause) {
      // The shared check looks at the pool and the cover but not at the deposit itself, which an
      // earlier withdrawal may have made smaller.
      if (!isStillPossible(asked) || asked.amount.gt(held(asked))) return undefined;
      payOut(asked, asked.amount, cause);
      accounts.change(asked.user, 'deposits', asked.request.currency, asked.amount.neg());
      return { processed_amount: asked.amount.toFixed() };
    },
    repay(asked, cause) {
      const { user, request, amount } = asked;
      if (request.collateral_currency) return repayFromCollateral(asked);
      // The debt is asked for now, with the interest of the waiting time. If 3,400 is offered for
      // 3,014.84, the pool gets 3,014.84 and 385.16 is unfrozen.
      const debt = owed(asked);
      const paid = amount.gt(debt) ? debt : amount;
      ledger.settle(user.id, POOL, request.currency, paid, cause);
      // begin froze the whole amount, so what the loan does not take would stay frozen without
      // this.
      ledger.unfreeze(user.id, request.currency, amount.minus(paid), cause);
      // When the debt is paid in full, the rounded-up payment leaves zero or slightly less, and
      // change then removes the loan from the book.
      accounts.change(user, 'borrows', request.currency, paid.neg());
      return { processed_amount: paid.toFixed() };
    },
  };

  return {
    begin(asked: Asked): LendingTransaction {
      const { user, request, amount } = asked;
      const { lending_type: type, currency } = request;
      check[type](asked);
      // 'supply' becomes 'Supply', which gives LendingSupplyRequest as the type of the record.
      const name = `${type.charAt(0).toUpperCase()}${type.slice(1)}` as 'Supply' | 'Borrow' | 'Withdraw' | 'Repay';
      const cause = { type: `lending_${type}` };
      if (takesMoney(request)) ledger.freeze(user.id, currency, amount, cause);
      const record = requests.add(user, {
        request_type: `Lending${name}Request`,
        currency,
        amount: amount.toFixed(),
      });
      // Both timers count from now, so the request is in processing for two seconds before its
      // result.
      clock.after(1000, () => requests.change(record, { status: 'processing' }));
      clock.after(3000, () => {
        // The ref joins the cause only here, because the record did not exist yet when the money
        // was frozen.
        const done = carryOut[type](asked, { ...cause, ref: record.ref });
        requests.change(record, done ? { ...done, status: 'processed' } : { status: 'cancelled' });
      });
      return record;
    },
  };
});
