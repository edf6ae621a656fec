import { action } from '@/core/store/action';
import type { SentCoin } from '../standing';

const type = (name: string) => `vantorix/wallet/CoinWithdrawalDetails/${name}`;
type One = { id: number };

export const fetchCoinWithdrawal = action<One & { refreshingScreen?: string }>(type('FETCH_COIN_WITHDRAWAL'));
export const fetchCoinGift = action<One & { refreshingScreen?: string }>(type('FETCH_COIN_GIFT'));
export const sentCoinLoaded = action<SentCoin>(type('SENT_COIN_LOADED'));
export const sentCoinNotLoaded = action<{ message: string }>(type('SENT_COIN_NOT_LOADED'));
/** News of any withdrawal or gift of the user, not only of the one on screen. */
export const sentCoinChanged = action<SentCoin>(type('SENT_COIN_CHANGED'));

export const cancelCoinWithdrawal = action<One>(type('CANCEL_COIN_WITHDRAWAL'));
export const cancelCoinGift = action<One>(type('CANCEL_COIN_GIFT'));
/** The exchange has answered, whatever it said. */
export const cancelEnded = action(type('CANCEL_ENDED'));

/** For the one that is on screen. */
export const subscribeWithdrawalChanges = action<One>(type('SUBSCRIBE_WITHDRAWAL_CHANGES'));
export const unsubscribeWithdrawalChanges = action(type('UNSUBSCRIBE_WITHDRAWAL_CHANGES'));
export const subscribeCoinGiftChanges = action<One>(type('SUBSCRIBE_COIN_GIFT_CHANGES'));
export const unsubscribeCoinGiftChanges = action(type('UNSUBSCRIBE_COIN_GIFT_CHANGES'));
