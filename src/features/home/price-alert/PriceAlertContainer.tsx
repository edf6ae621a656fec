import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { useLocationQuery, useLocationStateParams } from '@/navigation';
import { findAvailableCoins, findSelectedCoin } from './actions';
import { PriceAlertPageView } from './PriceAlertPageView';

/** In the area of a coin the page is about that coin; elsewhere the address may name one. */
function useAskedCoin() {
  const { mode } = useLocationStateParams();
  const { coin } = useLocationQuery();
  const isCoin = typeof mode === 'string' && !COIN_CURRENCY_CONFIG.not_coin_modes.includes(mode);
  return isCoin ? mode : String(coin || 'btc');
}

export function PriceAlertContainer() {
  const dispatch = useDispatch();
  const coin = useAskedCoin();
  useEffect(() => void dispatch(findSelectedCoin({ coin })), [coin]);
  useEffect(() => void dispatch(findAvailableCoins()), []);
  return <PriceAlertPageView />;
}
