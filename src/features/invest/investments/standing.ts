import type { InvestmentRecord } from './records';

/** It waits for money, buys coins or holds them. */
export const isUnderWay = ({ status }: Pick<InvestmentRecord, 'status'>) =>
  ['awaiting', 'starting', 'started'].includes(status);

/** What is over stays over: an answer that was long on its way does not open it again. */
export const latest = (known: InvestmentRecord | null | undefined, told: InvestmentRecord) =>
  known && !isUnderWay(known) && isUnderWay(told) ? known : told;
