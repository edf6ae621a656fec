import type { LendingTransaction } from './records';

/** The pool has not carried it out yet. Until then nothing has moved. */
export const isUnderWay = ({ status }: LendingTransaction) => status === 'pending' || status === 'processing';
