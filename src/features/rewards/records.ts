/** How far somebody has come in the loyalty programme. */
export interface LoyaltyProfile {
  /** "bronze" … */
  level?: string;
  points?: number;
}
