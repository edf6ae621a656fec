/*
 * Compares the app's figures with those of the sandbox exchange, which calculates them separately.
 * Both sides start from the same market: the ladders are made from it and handed to the app, and
 * the exchange's prices come from the same sandbox. Random investments then go through valuation
 * and outlook, and the results have to agree.
 */
import type Big from 'big.js';
import { withPrecision } from '@/core/amounts';
import { setEnvConfig } from '@/core/env/globals';
import { handleAccumulatedPriceLaddersUpdate } from '@/core/market';
import { makeClock } from '../../../../sandbox/core/clock';
import { makeRandom } from '../../../../sandbox/core/random';
import type { Sandbox } from '../../../../sandbox/core/sandbox';
import { coinCurrencyConfig } from '../../../../sandbox/environment/coins';
import { type Investment, limitsOf } from '../../../../sandbox/invest/investments/investment';
import { pricesNow } from '../../../../sandbox/invest/investments/prices';
import { investmentSettings } from '../../../../sandbox/invest/investments/settings';
import { priceLadder } from '../../../../sandbox/market/levels';
import { marketPrices } from '../../../../sandbox/market/market';
import { Exact } from '../../../../sandbox/swap/coins';
import { investment } from './example';
import { outlookOf } from './outlook/outlookOf';
import { calculateInvestmentBaseAmount, calculateInvestmentOpenCounterAmount, valuateInvestment } from './valuation';

/*
 * The exchange works out by code of its own what an investment pays, and when it ends. Nobody is shown anything else.
 */

const random = makeRandom(5);
/**
 * The clock stands still, so that prices do not move between filling the ladders and comparing.
 * The cast is needed because only the clock and the options are given.
 */
const sandbox = {
  clock: makeClock({ running: false, start: Date.parse('2026-03-01') }),
  options: { seed: 1 },
} as Sandbox;
const market = marketPrices(sandbox);
const coins = ['sol', 'ada', 'avax', 'link', 'kovra'];

// The settings and the ladders have to be there before any test, as valuation reads the coins'
// precision from the one and the price from the other.
beforeAll(() => {
  setEnvConfig({ serverEnv: investmentSettings, coinCurrencyConfig: { ...coinCurrencyConfig, not_coin_modes: [] } });
  for (const coin of coins) handleAccumulatedPriceLaddersUpdate(priceLadder(market, coin));
});

/** Between 10 and half a million usdt, more than the books hold, bought at a price of some other day. */
function someInvestment() {
  const base_coin = random.pick(coins);
  const margin_leverage = random.pick([1, 2] as const);
  // The exponent runs from 1 to 5.7, so the amounts spread evenly over the orders of magnitude
  // instead of crowding at the top.
  const own = new Exact((10 ** (1 + random.next() * 4.7)).toFixed(2));
  // The coins are those that 0.85 to 1.35 times the cost would buy today, so that both losses and
  // profits occur.
  const bought = pricesNow(sandbox).buys(base_coin, own.times(margin_leverage).times(0.85 + random.next() / 2));
  return investment({
    base_coin,
    margin_leverage,
    base_amount: bought.toFixed(),
    open_counter_amount: own.times(margin_leverage).toFixed(),
    zorv_close_counter_amount: own.times(margin_leverage - 1).toFixed(),
  });
}

test('the profit that is shown is the one that is paid, to the last digit', () => {
  for (let count = 0; count < 300; count += 1) {
    const one = someInvestment();
    const { current_profit } = valuateInvestment(`${one.base_coin}usdt`, one);
    const paid = pricesNow(sandbox).sellsFor(one.base_coin, one.base_amount).minus(one.open_counter_amount);
    // Both are compared as strings, so a difference in the last decimal or a trailing zero fails.
    expect(current_profit).toBe(paid.toFixed());
  }
});

test('an investment ends at the price that was announced, with what was announced', () => {
  for (let count = 0; count < 300; count += 1) {
    // The stop-loss lies anywhere from 1 to 60 percent below, so with a loan it can come before
    // the liquidation or after it, and either may be the lower point.
    const limits = { auto_close_lower_pnl_percentage: -random.between(1, 60), auto_close_upper_pnl_percentage: 35 };
    const one = { ...someInvestment(), ...limits };
    const { lowest, highest } = limitsOf({ facts: one } as unknown as Investment);
    const { low, high } = outlookOf(one);
    // The exchange's limits are the worth of all coins; the loan goes back first and the rest is
    // the user's.
    const paid = (worth?: Big) => worth?.minus(one.zorv_close_counter_amount).toNumber();
    const shown = (payout = Number.NaN) => withPrecision(payout, 2);
    expect(shown(low?.payout)).toBe(paid(lowest));
    expect(shown(high?.payout)).toBe(paid(highest));
    // The price is a quotient, so multiplying it by the coins again may miss the worth by a trace;
    // less than a cent is allowed.
    expect(Math.abs(Number(low?.price) * Number(one.base_amount) - lowest.toNumber())).toBeLessThan(0.01);
  }
});

test('what an amount buys costs that amount', () => {
  const pair = { baseCoin: 'sol', counterCoin: 'usdt' };
  // A small, a middling and a very large amount, as the price of a purchase depends on how far it
  // reaches into the ladder.
  for (const counterAmount of ['12.5', '9000', '800000']) {
    const baseAmount = calculateInvestmentBaseAmount({ ...pair, counterAmount }) ?? '';
    expect(Number(baseAmount)).toBeCloseTo(pricesNow(sandbox).buys('sol', new Exact(counterAmount)).toNumber(), 4);
    // There and back again: the coins worked out from the amount have to cost that amount.
    expect(Number(calculateInvestmentOpenCounterAmount({ ...pair, baseAmount }))).toBeCloseTo(Number(counterAmount), 8);
  }
});
