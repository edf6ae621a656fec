/*
 * Pins the rounding of the loan sums and what they give when a price, a share or the debt is
 * missing.
 */
import { calculateCollateralAmount } from './borrow/calculateCollateralAmount';
import { interestOf, liquidationPriceOf } from './terms';

// The first row is 102 / (0.5 × 7) = 29.14285…, cut to four digits.
test.each([
  ['cut at its last digit, never more', { collateralCurrencyPrice: 7 }, 29.1428],
  ['nothing without a price of the loan', { borrowCurrencyPrice: 0 }, 0],
  ['unknown without a price of its own', { collateralCurrencyPrice: 0 }, Number.NaN],
  ['unknown without a share that is lent', { ltv: 0 }, Number.NaN],
])('the collateral is %s', (_, facts, expected) => {
  const loan = { borrowAmount: 100, totalInterestAmount: '2', ltv: 0.5, precision: 4 };
  expect(calculateCollateralAmount({ ...loan, borrowCurrencyPrice: 1, collateralCurrencyPrice: 7, ...facts })).toBe(
    expected,
  );
});

// 1000.01 × 0.073 × 30 / 365 is 6.00006, which goes up to 6.01. The sale price is 100 / (0.3 ×
// 0.85) = 392.156…, which goes down to 392.15.
test('interest has no digit too few, and the price of the sale none too many', () => {
  const loan = { rate: 0.073, days: 30, digits: 2 };
  expect(interestOf({ ...loan, amount: '1000' })?.toFixed()).toBe('6');
  expect(interestOf({ ...loan, amount: '1000.01' })?.toFixed()).toBe('6.01');
  const price = (debt: string) =>
    liquidationPriceOf({ debt, collateral: '0.3', threshold: 0.85, digits: 2 })?.toFixed();
  expect([price('255'), price('100'), price('0')]).toEqual(['1000', '392.15', undefined]);
});
