/** The campaigns that have a wheel, as the servers know them. */
export const ENTITY_TYPE_OF_SOLVIRA = 'solvira';
export const ENTITY_TYPE_OF_SPIN_TO_WIN = 'spin_to_win';
export const ENTITY_TYPE_OF_LUCKY_10K = 'lucky_10k';
export type WheelCampaign =
  typeof ENTITY_TYPE_OF_SOLVIRA | typeof ENTITY_TYPE_OF_SPIN_TO_WIN | typeof ENTITY_TYPE_OF_LUCKY_10K;

/** What each slot holds, clockwise from the top. Some gifts have several. */
export const GIFTS = ['4 USDT', '40 USDT', '4 USDT', '10 USDT', '4 USDT', '20 USDT', '4 USDT', '10 USDT'];
const tenThousand = ['20 USDT', '7 Dogecoin', '50 USDT', '150 Dogecoin'];
export const GIFTS_LUCKY_10K = [...tenThousand, ...tenThousand];
const rands = ['180 ZARK', '70 ZARK', '720 ZARK', '360 ZARK'];
export const GIFTS_SPIN_TO_WIN = [...rands, ...rands];

export const giftsOf: Record<WheelCampaign, string[]> = {
  solvira: GIFTS,
  spin_to_win: GIFTS_SPIN_TO_WIN,
  lucky_10k: GIFTS_LUCKY_10K,
};

export interface TurnAnswer {
  has_turn: boolean;
}
export interface SpinAnswer {
  /** As it stands on the wheel. */
  gift: string;
  /** What brings it, part by part. A gift without conditions is in the wallet. */
  conditions?: GiftCondition[];
  /** Unix seconds. What is not met by then brings nothing. */
  ends_at_timestamp?: number;
}
export interface GiftCondition {
  /** Proving who one is, up to level 2; selling coins for rand. */
  type: 'kyc' | 'sale';
  /** How much of the gift it brings. */
  percent: number;
  /** That part is in the wallet. */
  met: boolean;
}
