import type { QuickTradeProps } from './records';

/** The amount that is looked for, as it stands in an address. */
export const amountQuery = ({ fiatAmount, coinAmount, amountCurrency }: QuickTradeProps) =>
  fiatAmount ? { amount: fiatAmount, currency: amountCurrency } : { amount: coinAmount };
