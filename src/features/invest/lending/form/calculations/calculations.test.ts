/*
 * Pins down the arithmetic and the button rules of the lending form with tables of cases. The
 * first tables cover the limit left and its use, the later ones the button's text and state,
 * closed steps and the shortcuts. Shared fixtures hold an ordinary case, and each row changes only
 * what it is about. Tests that depend on settings open the wallet market first.
 */
import { openWalletMarket } from '@/testing/wallet';
import {
  calculateBorrowLimitChange,
  calculateFormattedAmount,
  calculateUtilizationChange,
  checkDisabledButton,
  getDisableButtonText,
} from '.';

/**
 * Leaves 1000 - 400 = 600 of the user's limit and 900 - 200 = 700 of the pool's room.
 */
const limits = {
  ...{ ltvRatio: 0.5, totalBorrowedValue: 400, userBorrowLimit: 1000, depositLimit: 900 },
  totalLiquiditySupply: 200,
};

// Without an amount the result is a bare number. Borrowing 700 would end at -100 and is held at 0;
// withdrawing 200 takes 200 × 0.5 = 100 off the limit; repaying 100 leaves 1000 - 300 = 700.
test.each([
  ['borrow', undefined, 600],
  ['borrow', 100, '600.00 → 500.00'],
  ['borrow', 700, '600.00 → 0.00'],
  ['withdraw', 200, '600.00 → 500.00'],
  ['repay', 100, '600.00 → 700.00'],
  ['supply', 100, '700.00 → 600.00'],
] as const)('%s of %s leaves %s of the limit', (lendingType, assetInputValue, expected) => {
  expect(calculateBorrowLimitChange({ ...limits, lendingType, assetInputValue })).toBe(expected);
});

test('a limit that is used up stays at nothing, whatever somebody enters', () => {
  // Base is 1000 - 1000 = 0, which returns at once, before the repayment of 50 could be added.
  const full = { ...limits, totalBorrowedValue: 1000, assetInputValue: 50 };
  expect(calculateBorrowLimitChange({ ...full, lendingType: 'repay' })).toBe(0);
});

// Percentages: 50 owed of 100 is 50. Borrowing 100 more would be 150 and stops at 100, repaying 80
// stops at 0, and supplying with a newLTV of 100 doubles the limit to give 25. A limit of 0 yields
// 0, not a division by zero.
test.each([
  ['borrow', undefined, 50, 100, 0, { min: 50 }],
  ['borrow', 100, 50, 100, 0, { min: 50, max: 100 }],
  ['repay', 80, 50, 100, 0, { min: 50, max: 0 }],
  ['supply', 100, 50, 100, 100, { min: 50, max: 25 }],
  ['supply', 100, 50, 0, 0, { min: 0, max: 0 }],
  ['withdraw', 100, 50, 100, 100, { min: 50, max: 0 }],
] as const)('%s of %s, owing %s of %s', (lendingType, assetInputValue, owed, limit, newLTV, expected) => {
  const change = { lendingType, assetInputValue, totalBorrowedValue: owed, totalBorrowLimit: limit, newLTV };
  expect(calculateUtilizationChange(change)).toEqual(expected);
});

/**
 * Valid for each step: 5 is below the three personal amounts, and 900 + 5 fits into 1000.
 */
const entered = {
  ...{ inputAmount: '5', availableBalance: '100', borrowAvailableAmount: '50', withdrawAvailableAmount: '30' },
  ...{ reserveLimit: 1000, totalLiquiditySupply: 900, availableLiquidity: 20, isUserLoggedIn: true, currency: 'usdt' },
  isKnown: { supply: true, borrow: true, withdraw: true, repay: true },
};
/**
 * Zeros as they stand before loading; the isKnown flags tell them from real zeros.
 */
const unknown = {
  ...{ availableBalance: '0', borrowAvailableAmount: '0', withdrawAvailableAmount: '0' },
  isKnown: { supply: false, borrow: false, withdraw: false, repay: false },
};

// The order of reasons matters: 101 with the pool at 999 breaks two rules, and the user's own
// balance is named. At 996 the 5 would make 1001, over 1000. A guest may press with any of these
// amounts too, since the button then leads to login.
test.each([
  ['supply', {}, 'Lend 5.00 USDT', false],
  ['supply', { inputAmount: '' }, 'Enter an amount', true],
  ['supply', { inputAmount: '101' }, 'Not enough available', true],
  ['supply', { inputAmount: '101', totalLiquiditySupply: 999 }, 'Not enough available', true],
  ['supply', { totalLiquiditySupply: 996 }, 'More than the pool takes', true],
  ['supply', { inputAmount: '999', isUserLoggedIn: false }, 'Log in to continue', false],
  ['borrow', { inputAmount: '51' }, 'More than you can borrow', true],
  ['borrow', { inputAmount: '21' }, 'More than you can borrow', false], // the form itself knows what the pool has
  ['withdraw', { inputAmount: '31' }, 'More than you can withdraw', true],
  ['repay', { inputAmount: '101' }, 'Not enough available', true],
  ['repay', {}, 'Repay 5.00 USDT', false],
  // Nobody reads that they lack what has only not been loaded yet.
  ['supply', unknown, 'Lend 5.00 USDT', false],
  ['repay', unknown, 'Repay 5.00 USDT', false],
  ['borrow', unknown, 'Borrow 5.00 USDT', true],
  ['withdraw', unknown, 'Withdraw 5.00 USDT', true],
] as const)('the button for "%s" with %j reads "%s"', (lendingType, facts, text, isDisabled) => {
  openWalletMarket();
  // The row's facts come last, so they override the fixture.
  const all = { ...entered, lendingType, ...facts };
  expect([getDisableButtonText(all), checkDisabledButton(all)]).toEqual([text, isDisabled]);
});

test.each([
  ['everywhere', { lending_borrow_disabled: true }],
  ['for this coin', { coin_restrictions: { lending_borrow: ['usdt'] } }],
])('what is closed %s cannot be pressed', (_, settings) => {
  openWalletMarket(settings);
  expect(checkDisabledButton({ ...entered, lendingType: 'borrow' })).toBe(true);
  // Closing borrowing must leave repaying open.
  expect(checkDisabledButton({ ...entered, lendingType: 'repay' })).toBe(false);
});

// Digits are cut, not rounded: 1.23456 becomes 1.2345, and 0.35 × 0.5 = 0.175 becomes 0.17, where
// 0 digits count as 2. Only the repayment is capped by the balance of 1.
test.each([
  ['repay', 1.23456, 1, 1, 8, 1],
  ['borrow', 1.23456, 1, 1, 4, 1.2345],
  ['borrow', 0.015, 0.5, 0, undefined, 0],
  ['supply', 0.35, 0.5, 0, 0, 0.17],
] as const)(
  '%s: a shortcut fills in no more than there is',
  (lendingType, baseAmount, rate, balance, digits, expected) => {
    const share = { lendingType, baseAmount, rate, availableBalance: balance, maxPrecisions: digits };
    expect(calculateFormattedAmount(share)).toBe(expected);
  },
);
