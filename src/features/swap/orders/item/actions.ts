import { action } from '@/core/store/action';
import type { SwapOrder } from '../records';

const item = (name: string) => `vantorix/swap/history/item/${name}`;
const followed = (name: string) => `vantorix/swap/history/followed-order/${name}`;

/** The payload is the order's ref. */
export const stopSwap = action<string>(item('STOP_SWAP'));
export const stopSwapAmmLimit = action<string>(item('STOP_SWAP_AMM_LIMIT'));
/** Takes an order back that waits for its price, in the pools or in the order books. */
export const stopOrder = ({ ref, is_amm_order }: SwapOrder) => (is_amm_order ? stopSwapAmmLimit : stopSwap)(ref);
export const stopSwapError = action<{ error: string }>(item('STOP_SWAP_ERROR'));

interface Followed {
  ref: string;
  /** Told once the exchange has answered; without success the order is still as it was. */
  onAnswer?(isDone: boolean): void;
}
export const followOrder = action<Followed>(followed('FOLLOW_ORDER'));
export const unfollowOrder = action<Followed>(followed('UNFOLLOW_ORDER'));
