export const LONGEST_KEY_NAME = 40;

/** Lets a program act for its user. The server tells its secret only once, so the list has none. */
export interface ApiKey {
  id: number;
  /** Its user's first key is 1. */
  number: number;
  created_at: string;
  /** What its user calls it. */
  name?: string;
  /** When a program came with it last. */
  last_used_at?: string;
}

/** A key that was just confirmed. */
export interface NewApiKey extends ApiKey {
  secret: string;
}
