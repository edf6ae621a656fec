/** One of the addresses under which somebody invites friends. */
export interface UserReferralLink {
  id: number;
  code: string;
  /** It is the one that is shared everywhere. */
  is_default: boolean;
  /** How many came by it. */
  referees_count: number;
}
