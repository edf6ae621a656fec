import type { InvestmentRecord } from './records';

/** Notes when a record came: the seconds that it has left count from there, whoever draws it later. */
export const heardNow = (investment: InvestmentRecord): InvestmentRecord => ({ ...investment, known_at: Date.now() });
