/*
 * Carries gifts from the user's socket channels into the store. Each subscribe action starts
 * hearGifts for its own channel, with the type of the matching unsubscribe action as the end of
 * listening.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import { untilLogout } from '@/core/store';
import {
  onLuckyTradePopupReceived,
  subscribeLuckyMerchantChargePopup,
  subscribeLuckyTradePopup,
  unsubscribeLuckyMerchantChargePopup,
  unsubscribeLuckyTradePopup,
} from './actions';
import type { LuckyTradeInfo } from './records';

export const watchLuckyTrade = untilLogout(function* () {
  yield* takeEvery(subscribeLuckyTradePopup, () => hearGifts('lucky_trade', unsubscribeLuckyTradePopup.type));
  yield* takeEvery(subscribeLuckyMerchantChargePopup, () =>
    hearGifts('lucky_merchant_charge', unsubscribeLuckyMerchantChargePopup.type),
  );
});

/**
 * For user 3 the first channel is "3:lucky_trade". Both channels end in the same action, so the
 * slice does not learn where a gift came from.
 */
function* hearGifts(channel: string, end: string) {
  yield* hearUntil<LuckyTradeInfo>(end, {
    channel: `${yield* select(selectUserId)}:${channel}`,
    event: 'push',
    *callback(gift: SocketMessage<LuckyTradeInfo>) {
      yield* put(onLuckyTradePopupReceived(gift));
    },
  });
}
