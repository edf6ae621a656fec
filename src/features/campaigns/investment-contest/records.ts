export interface ContestWeek {
  id: number;
  name: string;
  /** ISO 8601. */
  starts_at: string;
  ends_at: string;
}

/** Somebody's place on a board, or a team's. */
export interface ContestRow {
  rank: number;
  name: string;
  avatar_url: string;
  /** Decimal text; below zero it is a loss. */
  profit_percentage: string;
  /** Of a team. */
  members_count?: number;
}

/** The boards are those of one week. */
export interface OfWeek {
  week_id: number;
}
