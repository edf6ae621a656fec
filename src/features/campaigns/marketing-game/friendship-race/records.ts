import type { Amount } from '@/core/amounts';

/** How far the user has come with swaps of one size. */
export interface RaceProgress {
  level: 1 | 2 | 3 | 4;
  /** Friends who have swapped that much. */
  friends_count: number;
  /** In the country's money. */
  reward_amount: Amount;
}

export interface RaceAnswer {
  /** What the user should know; "ok" when there is nothing. */
  message?: string;
  data?: RaceProgress[];
}
