/*
 * Checks the pool's figures against amounts worked out by hand, through the index of the folder
 * and, for growth, directly. Many cases share one position, 0.1 BTC at 50000 USDT against a debt
 * of 2000 USDT, so a changed result can be traced to a single cause. Rates are set up before each
 * test, and later cases count on 50000 again after one has halved it.
 */
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { handleExchangeRateUpdate } from '@/core/market';
import { openWalletMarket, rates } from '@/testing/wallet';
import { position, reserve } from '../example';
import type { LendingPosition, LendingReserves, LendingType } from '../records';
import {
  calculateEstimateBorrowAmount,
  calculateSuppliesTotalAPY,
  calculateTotalBorrow,
  calculateTVL,
  calculateWeightedAverage,
  calculateWithdrawAvailableAmount,
  getStatus,
  getStatusColor,
  liquidationPrices,
  positionAfter,
  priceInUsdt,
} from '.';
import { growth } from './growth';

/**
 * The results below rest on BTC terms of 0.75 for the borrowing limit, 0.8 for the margin call and
 * 0.85 for liquidation.
 */
const reserves: LendingReserves = { btc: reserve('btc'), eth: reserve('eth'), usdt: reserve('usdt') };
/**
 * One amount fills three fields: weigh reads total_liquidity_amount, a withdrawal is capped by the
 * ceil one, and the yearly earnings start from the original one.
 */
const deposit = (currency: string, amount: string) => ({
  ...{ currency, original_deposited_amount: amount, supply_apy: '0.04' },
  ...{ total_liquidity_amount: amount, total_liquidity_amount_ceil: amount },
});
const owes = (currency: string, total_borrowed_amount: string) => ({ currency, total_borrowed_amount });

beforeEach(() => {
  openWalletMarket();
  // Written into the shared object instead of replacing it, so modules that import the same object
  // see the values too.
  Object.assign(COIN_CURRENCY_CONFIG, { coefficient: { btc: 50000, eth: 2000, usdt: 1 } });
});

// First row: 2000 / (0.1 × 0.85) = 23529.41. Second: 7000 × 0.85 leaves room of 1950, and 50000 -
// 1950 / 0.085 = 27058.82, whereas ETH would need 2000 - 1950 / 0.85, which is below zero. Third:
// 4000 × 0.85 = 3400 for 1 ETH owed.
test.each<[string, LendingPosition, string[]]>([
  ['the price of the only collateral', position, ['btc falls 23529.41']],
  [
    'each coin, while the others stay as they are',
    { deposits: [deposit('btc', '0.1'), deposit('eth', '1')], borrows: [owes('usdt', '4000')] },
    ['btc falls 27058.82'], // no price of ETH alone is low enough,
  ],
  [
    'a borrowed coin that gets dearer',
    { deposits: [deposit('usdt', '4000')], borrows: [owes('eth', '1')] },
    ['eth rises 3400'],
  ],
  ['nobody without a loan', { deposits: [deposit('btc', '1')], borrows: [] }, []],
  ['nobody whose position is not known', { deposits: null, borrows: null }, []],
])('collateral is sold by %s', (_, held, expected) => {
  const found = liquidationPrices(held, reserves, priceInUsdt);
  const shown = found.map(({ coin, move, price }) => `${coin} ${move} ${price}`);
  expect(shown).toEqual(expected);
});

// BTC alone would cover the debt, 4250 against 4000, so counting the unpriced coin as 0 would give
// a price here; weigh gives up instead.
test('without the price of a part of the collateral nothing is said about it', () => {
  const held = { deposits: [deposit('btc', '0.1'), deposit('kovra', '5')], borrows: [owes('usdt', '4000')] };
  expect(liquidationPrices(held, { ...reserves, kovra: reserve('kovra') }, priceInUsdt)).toEqual([]);
  expect(calculateWeightedAverage(held.deposits, held.borrows, reserves).ltv).toBe(0);
});

// 2000 / 5000 is 0.4, and at half the price 2000 / 2500 is 0.8. Borrowings of null are unknown,
// not empty, which also ends in 0.
test('the measures of a loan follow the market', () => {
  const now = () => calculateWeightedAverage(position.deposits, position.borrows, reserves);
  expect(now()).toEqual({ ltv: 0.4, marginCall: 0.8, liquidation: 0.85 });
  handleExchangeRateUpdate({ exchange_rates: { ...rates, binance_BTCUSD: '25000' } });
  expect(now().ltv).toBe(0.8);
  expect(calculateWeightedAverage(position.deposits, null, reserves).ltv).toBe(0);
});

// The last row lowers both sides: 1000 USDT still owed over 0.08 BTC, worth 4000, is 0.25.
// Repaying 5000 of 2000 stops at 0.
test.each<[LendingType, string, string, object, number]>([
  ['borrow', 'usdt', '1000', {}, 0.6],
  ['supply', 'btc', '0.1', {}, 0.2],
  ['withdraw', 'btc', '0.05', {}, 0.8],
  ['repay', 'usdt', '5000', {}, 0],
  ['repay', 'usdt', '1000', { collateral_currency: 'btc', collateral_amount: '0.02' }, 0.25],
])('what is owed after "%s %s %s" is known before', (lending_type, currency, amount, more, ltv) => {
  const after = positionAfter(position, { lending_type, currency, amount, ...more });
  expect(calculateWeightedAverage(after.deposits, after.borrows, reserves).ltv).toBe(ltv);
});

// Compounding each second comes so near to continuous growth that e^0.06 agrees to 8 digits.
// Negative time counts as none.
test('interest comes on interest, every second', () => {
  expect(Number(growth('0.06', 31_536_000))).toBeCloseTo(Math.exp(0.06), 8);
  expect(growth('0', 1000).toFixed()).toBe('1');
  expect(growth('0.06', -5).toFixed()).toBe('1');
});

test('a debt is what it will be in two minutes, and never a digit less', () => {
  const [usdt, debt] = [reserve('usdt'), owes('usdt', '2000')];
  expect(calculateEstimateBorrowAmount(usdt, debt, 'usdt')).toBe(2000.01);
  expect(calculateEstimateBorrowAmount({ ...usdt, borrow_apy: 0 }, owes('usdt', '1.001'), 'USDT')).toBe(1.01);
  const ahead = { ...usdt, updated_at_timestamp: usdt.updated_at_timestamp + 9999 };
  expect(calculateEstimateBorrowAmount(ahead, debt, 'usdt')).toBe(2000.01);
  expect(calculateEstimateBorrowAmount(usdt, undefined, 'usdt')).toBe(0);
});

// In the first row 1750 × 0.98 / 0.75 / 50000 = 0.04573333. Without a loan the whole deposit is
// returned before any terms are read, so empty reserves do no harm there.
test.each<[string, object, number]>([
  // 3750 - 2000 USDT are free; 98 % of that, by 0.75 and the price.
  ['what the loan leaves free', {}, 0.04573333],
  ['everything without a loan, whatever the terms', { borrows: [], reserves: {} }, 0.1],
  ['nothing when the limit is used up', { borrows: [owes('usdt', '3750')] }, 0],
  [
    'nothing of a coin that nobody borrows against',
    { reserves: { ...reserves, btc: reserve('btc', { loan_to_value_ratio: 0 }) } },
    0,
  ],
  ['nothing of another coin', { currency: 'eth' }, 0],
  ['nothing of a code in capitals', { currency: 'BTC' }, 0],
  ['nothing before it is known', { deposits: null }, 0],
])('somebody can withdraw %s', (_, facts, expected) => {
  // The facts of a row are spread last, so they replace the defaults.
  const amount = calculateWithdrawAvailableAmount({
    ...position,
    reserves,
    marketPrice: 50000,
    currency: 'btc',
    ...facts,
  });
  expect(Number(amount)).toBeCloseTo(expected, 8);
});

// 5000 USDT at a yearly 0.04 earn 200.
test('sums of the pool and of a position are in USDT', () => {
  expect([calculateTVL({ btc: reserve('btc', { available_liquidity: 2 }) }), calculateTVL({})]).toEqual([100000, 0]);
  expect(calculateTotalBorrow({ eth: reserve('eth', { total_borrowed: '3' }) })).toBe(6000);
  expect(calculateSuppliesTotalAPY(null)).toBe(0);
  expect(calculateSuppliesTotalAPY(position.deposits)).toEqual({ totalEarnedPerYear: 200, totalDeposited: 5000 });
});

// 30 and 70 belong to the higher band.
test.each([
  [100, 0, '-', 'gray'],
  [undefined, 5, '-', 'gray'],
  [100, 29.9, 'Low risk', 'success'],
  [100, 30, 'Medium risk', 'warning'],
  [100, 70, 'High risk', 'danger'],
  [100, -1, 'High risk', 'danger'],
])('of a limit of %s, %s is "%s"', (limit, used, text, color) => {
  expect([getStatus(limit, used), getStatusColor(limit, used)]).toEqual([text, color]);
});
