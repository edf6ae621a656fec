import { type Amount, formatCoinAmount, normalizeAmountString, thousandDelimiter } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import type { PendingInvestment } from '../../records';
import { calculateInvestmentBaseAmount, calculateInvestmentOpenCounterAmount } from '../../valuation';

/** All amounts as they stand in their fields. */
export interface InvestmentValues extends PendingInvestment {
  /** What the coins cost, the loan included. */
  userOpenCounterAmount: string;
}

export type AmountName = 'counterAmount' | 'baseAmount';

/** For a field, which sets the delimiters itself. */
export const formatCoinAmountWithoutDelimiter = (
  amount: Amount,
  coin: string,
  options: Parameters<typeof formatCoinAmount>[2] = {},
) => formatCoinAmount(amount, coin, options).replaceAll(thousandDelimiter, '');

const isAmount = (text: Amount) => exactly(normalizeAmountString(text))?.gte(0) ?? false;

/** What so many coins cost now; null for what is no amount, and while there is no price. */
export const calculateCounterAmount = (wanted: { baseCoin: string; counterCoin: string; baseAmount: Amount }) =>
  wanted.baseCoin && isAmount(wanted.baseAmount) ? calculateInvestmentOpenCounterAmount(wanted) : null;

/** How many coins so much money buys now. */
export const calculateBaseAmount = (wanted: { baseCoin: string; counterCoin: string; counterAmount: Amount }) =>
  wanted.counterCoin && isAmount(wanted.counterAmount) ? calculateInvestmentBaseAmount(wanted) : null;

/** The amounts that follow from the one that was typed. Without a price there are none. */
export function withOtherAmounts(values: InvestmentValues, counterCoin: string, typed: AmountName): InvestmentValues {
  const { baseCoin, marginLeverage, counterAmount, baseAmount } = values;
  const inCounterCoin = (amount: Amount | null | undefined) =>
    // Rounded up: for less there would be fewer coins than were typed.
    amount
      ? formatCoinAmountWithoutDelimiter(amount, counterCoin, { stripInsignificantZeros: true, roundUp: true })
      : '';

  if (typed === 'baseAmount') {
    const cost = exactly(calculateCounterAmount({ baseCoin, counterCoin, baseAmount }));
    const own = inCounterCoin(cost?.div(marginLeverage).toFixed());
    return {
      ...values,
      counterAmount: own,
      userOpenCounterAmount: inCounterCoin(exactly(own)?.times(marginLeverage).toFixed()),
    };
  }
  const whole = exactly(normalizeAmountString(counterAmount))?.times(marginLeverage).toFixed() ?? '';
  const coins = calculateBaseAmount({ baseCoin, counterCoin, counterAmount: whole });
  return {
    ...values,
    userOpenCounterAmount: whole,
    baseAmount:
      coins === null ? '' : formatCoinAmountWithoutDelimiter(coins, baseCoin, { stripInsignificantZeros: true }),
  };
}

/** What the exchange lends for it; 0 without a loan. */
export const loanOf = ({ userOpenCounterAmount, counterAmount }: InvestmentValues) =>
  exactly(userOpenCounterAmount)
    ?.minus(exactly(normalizeAmountString(counterAmount)) ?? 0)
    .toFixed() ?? '0';
