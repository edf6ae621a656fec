/** What the list shows: withdrawals, or the gifts beside them. */
export type WithdrawalKind = 'coin_withdrawal' | 'coin_gift';

/** Which page of which list is open. */
export interface ShownList {
  kind: WithdrawalKind;
  coin: string;
  page: number;
}
