import { type Amount, add, divide, multiply, withPrecision } from '@/core/amounts';

interface Borrowed {
  borrowAmount: Amount;
  totalInterestAmount: Amount;
  /** How much is lent for each unit of the collateral's value. */
  ltv: Amount;
  borrowCurrencyPrice: Amount;
  collateralCurrencyPrice: Amount;
  precision: number;
}

/** The collateral that a loan needs, cut to the coin's digits. No number while a price is not known. */
export function calculateCollateralAmount({
  borrowAmount,
  totalInterestAmount,
  ltv,
  borrowCurrencyPrice,
  collateralCurrencyPrice,
  precision,
}: Borrowed) {
  const debtValue = multiply(add(borrowAmount, totalInterestAmount), borrowCurrencyPrice);
  return withPrecision(divide(divide(debtValue, ltv), collateralCurrencyPrice), precision);
}
