import type { ContestRow } from '../records';

/** "+12.5%": a sign says more than a colour. */
export const profitOf = ({ profit_percentage: profit }: ContestRow) => `${profit.startsWith('-') ? '' : '+'}${profit}%`;
