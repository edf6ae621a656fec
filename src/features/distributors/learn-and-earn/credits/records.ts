/** Points that somebody got or gave away. */
export interface LaeCredit {
  id: number;
  /** What they were for, in words. */
  reason: string;
  /** Written by the servers, and shown as it comes. */
  created_at: string;
  credit: number;
}
