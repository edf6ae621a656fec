import type { TradeStatus } from '../records';

/** Asks of lists of statuses whether this one is among them. */
export const statusInArray =
  (status: TradeStatus) =>
  (statuses?: readonly TradeStatus[]): boolean =>
    statuses?.includes(status) ?? false;
