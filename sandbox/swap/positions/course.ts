/*
 * Takes a liquidity position from its opening to its payout. Opening freezes the wanted amounts,
 * and three seconds later the position either starts, with the pool taking what it uses, or is
 * aborted and the money released. While started it gathers fees, which harvest pays out alone and
 * remove pays out together with the principal. The delayed steps share their state through the
 * position itself: its status, its fees and its final amounts tell each step whether it may still
 * act.
 */
import type Big from 'big.js';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import { keptAs } from '../coins';
import { makers } from '../makers';
import { earn, feesOf, nothing, type Pair, type Position, priceOf, principalOf } from './position';
import { positionList } from './positionList';
import { liquidityOf, sideOf } from './range';

/** A day's fees come once a minute. */
const DAY = 60_000;

export const priceHasLeft = said(
  'The price moved away before it started. Your money is back in your wallet.',
  'Giá đã thay đổi trước khi vị thế bắt đầu. Tiền đã được trả về ví của bạn.',
);

/** What happens to money in a pool. The makers keep it there, and give back what it has become. */
export const positionCourse = service(sandbox => {
  const { clock, ledger } = sandbox;
  const positions = positionList(sandbox);
  const { change, poolOf } = positions;
  const { pay, take } = makers(sandbox);
  // Holds for one request only. It is cleared before the refusal, because refuse doesn't return
  // and the flag would otherwise block every later request too.
  let refusesNext = false;
  const mayGoOn = () => {
    if (!refusesNext) return;
    refusesNext = false;
    refuse('This pool is busy. Try again soon.', 'Bể này đang bận. Vui lòng thử lại sau.');
  };

  // Pairs the first amount with token0 and the second with token1, and skips those not above zero.
  // A position outside the price range needs only one of the two coins.
  const each = (position: Position, amounts: Pair, move: (coin: string, amount: Big) => void) => {
    const { token0, token1 } = poolOf(position);
    if (amounts[0].gt(0)) move(token0, amounts[0]);
    if (amounts[1].gt(0)) move(token1, amounts[1]);
  };
  const causeOf = ({ facts }: Position, type: 'add_liquidity' | 'remove_liquidity') => ({ type, ref: facts.ref });
  const freeze = (position: Position, amounts: Pair) =>
    each(position, amounts, (coin, amount) =>
      ledger.freeze(position.owner.id, keptAs(coin), amount, causeOf(position, 'add_liquidity')),
    );
  const unfreeze = (position: Position, amounts: Pair) =>
    each(position, amounts, (coin, amount) =>
      ledger.unfreeze(position.owner.id, keptAs(coin), amount, causeOf(position, 'add_liquidity')),
    );
  const payOut = (position: Position, amounts: Pair) =>
    each(position, amounts, (coin, amount) =>
      pay(position.owner.id, coin, amount, causeOf(position, 'remove_liquidity')),
    );

  /** It earns until somebody takes it out, while the price is in its range. */
  function letEarn(position: Position) {
    // The timer ends itself at the first tick that finds the position no longer started, so remove
    // doesn't have to stop it.
    const stop = clock.every(DAY, () => {
      if (position.facts.status !== 'started') return stop();
      const pool = poolOf(position);
      // Outside the range this tick brings nothing, but the timer runs on, so earning resumes when
      // the price comes back.
      if (sideOf(position.range, priceOf(pool)) !== 0) return;
      earn(position, pool, 1);
      change(position);
    });
  }

  // The price before is the one seen at opening. With a tolerance of 0.01 and a price of 100, 101
  // still starts and 102 aborts. Crossing an edge of the range aborts even within the tolerance,
  // because the coins needed depend on the side the price is on.
  function start(position: Position, priceBefore: Big, tolerance: number) {
    const { owner, range, desired } = position;
    const pool = poolOf(position);
    const price = priceOf(pool);
    const hasMoved = price.div(priceBefore).minus(1).abs().gt(tolerance);
    if (hasMoved || sideOf(range, price) !== sideOf(range, priceBefore)) {
      unfreeze(position, desired);
      return change(position, { status: 'aborted', status_explanation: priceHasLeft });
    }
    // Worked out at the price of now, and before principalOf, which tells from the position how
    // much of each coin the pool uses.
    position.liquidity = liquidityOf(range, price, desired);
    position.facts.status = 'started';
    const used = principalOf(position, pool);
    each(position, used, (coin, amount) => take(owner.id, coin, amount, causeOf(position, 'add_liquidity')));
    // Taken and released amounts together make up what was frozen: of 100 wanted with 97 used, 97
    // go to the pool and 3 return to the wallet.
    unfreeze(position, [desired[0].minus(used[0]), desired[1].minus(used[1])]);
    change(position, { started_at_timestamp: clock.seconds() });
    letEarn(position);
  }

  return {
    letEarn,
    /** Before a position is noted down. */
    mayGoOn,
    refuseNext() {
      refusesNext = true;
    },
    /** Sets its money aside, or refuses it. The price may move so far before it starts. */
    open(position: Position, tolerance: number) {
      // Kept for start, which measures the price move against it.
      const price = priceOf(poolOf(position));
      // Freezing comes first, so a user without enough money is refused before the position is
      // noted or any step is planned.
      freeze(position, position.desired);
      change(position);
      clock.after(1000, () => change(position, { status: 'starting' }));
      clock.after(3000, () => start(position, price, tolerance));
    },
    /** Pays out what it has earned. Asked again meanwhile, it pays once. */
    harvest(position: Position) {
      mayGoOn();
      if (position.facts.status !== 'started')
        refuse('This position earns nothing now.', 'Vị thế này hiện không sinh phí.');
      if (position.isHarvesting) return;
      position.isHarvesting = true;
      clock.after(2000, () => {
        position.isHarvesting = false;
        // Once final is set, the fees have gone out with the principal, and paying here would give
        // them twice.
        if (position.final) return;
        const fees = feesOf(position, poolOf(position));
        // Fees are counted at the payout, so those earned during the wait are included. Only what
        // is paid is subtracted, and any rest stays with the position.
        position.fees = [position.fees[0].minus(fees[0]), position.fees[1].minus(fees[1])];
        payOut(position, fees);
        change(position);
      });
    },
    /** Takes everything out of the pool, with what it has earned. */
    remove(position: Position) {
      mayGoOn();
      const { status } = position.facts;
      // A repeated request while the removal is under way does nothing, so the payout is planned
      // once.
      if (status === 'stopping' || status === 'verifying') return;
      if (status !== 'started') refuse("This position isn't in a pool.", 'Vị thế này không nằm trong bể nào.');
      // Leaving 'started' at once makes harvest refuse and the earning timer stop during the three
      // seconds before the payout.
      change(position, { status: 'stopping' });
      clock.after(2000, () => change(position, { status: 'verifying' }));
      clock.after(3000, () => {
        // Principal and fees are read at the payout and not at the request, so a price move in
        // between changes how much of each coin comes back.
        const pool = poolOf(position);
        const fees = feesOf(position, pool);
        const principal = principalOf(position, pool);
        position.final = [principal[0].plus(fees[0]), principal[1].plus(fees[1])];
        payOut(position, position.final);
        position.fees = nothing;
        change(position, { status: 'stopped', stopped_at_timestamp: clock.seconds() });
      });
    },
  };
});
