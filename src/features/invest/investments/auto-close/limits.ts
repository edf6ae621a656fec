import { invalidAmount, parseFloatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { liquidatedLossPercentage, profitPercentage } from '../figures';
import type { InvestmentRecord } from '../records';
import type { AutoCloseValues } from './actions';

/** What stands in the two fields. */
export type TypedLimits = Record<keyof AutoCloseValues, string>;

const read = (text: string) => (text.trim() === '' ? null : invalidAmount(text) ? Number.NaN : parseFloatAmount(text));

export const readLimits = ({ takeProfitPercentage, stopLossPercentage }: TypedLimits): AutoCloseValues => ({
  takeProfitPercentage: read(takeProfitPercentage),
  stopLossPercentage: read(stopLossPercentage),
});

/** The deepest loss that a limit can still come before, in percent of the user's own money. */
const deepestLoss = ({ margin_leverage: leverage }: InvestmentRecord) =>
  leverage > 1 ? liquidatedLossPercentage(leverage) * leverage : 100;

/** What is wrong with each limit, in words. One that the price has passed already would close the investment now. */
export function validateLimits(typed: TypedLimits, investment: InvestmentRecord): Partial<TypedLimits> {
  const { takeProfitPercentage: profit, stopLossPercentage: loss } = readLimits(typed);
  const now = profitPercentage(investment);
  const errors: Partial<TypedLimits> = {};
  if (profit !== null && !(profit > 0)) errors.takeProfitPercentage = translate('investment_limit_positive');
  else if (profit !== null && profit <= now) errors.takeProfitPercentage = translate('investment_limit_passed');

  const deepest = deepestLoss(investment);
  if (loss !== null && !(loss > 0)) errors.stopLossPercentage = translate('investment_limit_positive');
  else if (loss !== null && -loss >= now) errors.stopLossPercentage = translate('investment_limit_passed');
  else if (loss !== null && loss >= deepest)
    errors.stopLossPercentage = translate('investment_limit_too_deep', { percentage: Math.round(deepest) });
  return errors;
}
