/*
 * Shows a popup when the store holds a gift won with this payment. While mounted, it hands the
 * subscribe and unsubscribe actions for such gifts to useInFront.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LuckyTradePopup, luckyTrade } from '@/campaigns/lucky-trade';
import {
  onLuckyTradePopupClosed,
  subscribeLuckyMerchantChargePopup,
  unsubscribeLuckyMerchantChargePopup,
} from '@/campaigns/lucky-trade/actions';
import { selectCurrentUserName } from '@/core/session';
import { useInFront } from '@/swap/live-market';
import { setShowingRedirectButton } from '../actions';

/** What the payment has won in a draw. Nobody is taken back to the merchant while they read it. */
export function LuckyGift() {
  const dispatch = useDispatch();
  const { luckyTradeInfo: gift } = useSelector(luckyTrade.select);
  const username = useSelector(selectCurrentUserName) ?? '';
  useInFront([subscribeLuckyMerchantChargePopup], [unsubscribeLuckyMerchantChargePopup]);
  // Stops the redirect countdown as soon as a gift arrives. Closing the popup doesn't start it
  // again from here.
  useEffect(() => {
    if (gift) dispatch(setShowingRedirectButton({ redirectCountdownRunning: false }));
  }, [gift]);
  // The hooks above must run on every render, so this return comes after them.
  if (!gift) return null;
  return <LuckyTradePopup gift={gift} currentUserName={username} onClose={() => dispatch(onLuckyTradePopupClosed())} />;
}
