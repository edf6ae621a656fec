import type { InvestmentRecord } from '../records';

/** What both ways to get the missing coin are told. */
export interface MissingCoin {
  investment: InvestmentRecord;
  counterCoin: string;
  missingAmount: number;
  /** With its unit. */
  formattedAmount: string;
}
