/*
 * Declares the two requests for income, one for a page of entries and one for the details of a
 * single entry. Each can carry a callback that takes the answer.
 */
import type { Callback } from '@/core/http';
import { action } from '@/core/store/action';
import type { IncomePage, IncomePeriod, IncomeRecord } from '../records';

const type = (name: string) => `vantorix/fiat-agency/income/${name}`;

export interface IncomeRequest {
  period: IncomePeriod;
  page: number;
  callback?: Callback<IncomePage>;
}

export const loadUserIncome = action<IncomeRequest>(type('LOAD_USER_INCOME'));
/** What one of the days, weeks or months was made of. */
export const loadUserIncomeDetails = action<{
  /**
   * The id is sent together with the period, as in income/42?period=day.
   */
  id: number;
  period: IncomePeriod;
  callback?: Callback<IncomeRecord>;
}>(type('LOAD_USER_INCOME_DETAILS'));
