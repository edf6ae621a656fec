/** Points that somebody got or gave away. */
export interface LaeCredit {
  id: number;
  /** What they were for, in words. */
  reason: string;
  created_at: string;
  credit: number;
}
