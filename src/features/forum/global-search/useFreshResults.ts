import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useMissedMessages } from '@/core/socket';
import { fetchCoinListPopupData } from '@/features/p2p/offers/coin-list/actions';
import { useLivePrices } from '@/features/swap/live-market';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { findAgain } from './search';

/**
 * Follows the market that is searched. Whoever comes back from a result, or changes the country, finds what holds now
 * and not the prices of before.
 */
export function useFreshResults(text: string) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const country = useServerEnv('current_country');
  useLivePrices();
  const look = () => {
    if (!isInFront) return;
    dispatch(fetchCoinListPopupData({ country_code: country }));
    for (const action of findAgain(text)) dispatch(action);
  };
  useEffect(look, [dispatch, isInFront, country]);
  // After a cut line, what could not be found before is there by itself.
  useMissedMessages(look);
}
