/*
 * Declares the actions that ask for following, unfollowing and loading, and those that carry a
 * load's outcome to the slice.
 */
import { action } from '@/core/store/action';
import type { FollowableType, FollowedAnswer } from './records';

const type = (name: string) => `vantorix/FollowedTrades/${name}`;
/**
 * Outcomes bear another prefix than requests, so both helpers are needed to keep the type strings
 * right.
 */
const result = (name: string) => `vantorix/TradesList/${name}`;

interface Followable {
  followableType: FollowableType;
  followableId: number | string;
  /** Told what came of it. */
  onEnd?(isDone: boolean): void;
}
export const followTrade = action<Followable>(type('FOLLOW_TRADE'));
export const unfollowTrade = action<Followable>(type('UNFOLLOW_TRADE'));

/**
 * The type comes back with each outcome, which tells the slice whose entry to change.
 */
interface Wanted {
  followableType: FollowableType;
  page?: number;
}
export const loadMyFollowedTradesList = action<Wanted>(type('LOAD_MY_FOLLOWED_TRADES'));
export const loadFollowedTradesSuccess = action<FollowedAnswer & Wanted>(result('LOAD_FOLLOWED_TRADES_SUCCESS'));
export const loadFollowedTradesError = action<Wanted & { error: { message: string } }>(
  result('LOAD_FOLLOWED_TRADES_ERROR'),
);
