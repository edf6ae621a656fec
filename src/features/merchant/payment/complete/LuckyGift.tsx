import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LuckyTradeGift, luckyTrade } from '@/features/campaigns/lucky-trade';
import { setShowingRedirectButton } from '../actions';

/** What the payment has won in a draw. Nobody is taken back to the merchant while they read it. */
export function LuckyGift() {
  const dispatch = useDispatch();
  const { luckyTradeInfo: gift } = useSelector(luckyTrade.select);
  useEffect(() => {
    if (gift) dispatch(setShowingRedirectButton({ redirectCountdownRunning: false }));
  }, [gift]);
  return <LuckyTradeGift of="payments" />;
}
