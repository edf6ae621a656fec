import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/invest/investments/auto-close/${name}`;

/** In percent of the user's own money; a loss is a positive number too. Null is no limit. */
export interface AutoCloseValues {
  takeProfitPercentage: number | null;
  stopLossPercentage: number | null;
}

export const submitInvestmentAutoClose = action<{
  values: AutoCloseValues;
  ref: string;
  /** Called when the limits are set. */
  callback?(): void;
  /** Called in any case, last. */
  onEnd?(): void;
}>(type('SUBMIT_INVESTMENT_AUTO_CLOSE'));
export const submitInvestmentAutoCloseSuccess = action<unknown>(type('SUBMIT_INVESTMENT_AUTO_CLOSE_SUCCESS'));
export const submitInvestmentAutoCloseError = action<ApiError>(type('SUBMIT_INVESTMENT_AUTO_CLOSE_ERROR'));
