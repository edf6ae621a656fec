/*
 * Reads from the store whether the current list is limited to people who are online, and switches
 * that by loading the list again with the same country and methods.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { useLocationStateParams } from '@/navigation';
import { loadOffers } from '../offers-list/actions';
import { selectGiftCardTypes, selectMarketOffline, selectPaymentMethods } from '../offers-list/slice';
import { sideOf } from './marketTypes';
import { useMarketCountry } from './useMarketCountry';

/** Whether the market shows only offers of people who are there now. The list itself remembers it. */
export function useOnlyOnline() {
  const dispatch = useDispatch();
  const { type } = useLocationStateParams() as { type?: string };
  const countryCode = useMarketCountry();
  // Offers are kept by what their owner does, so a reader who wants to buy needs the "sell"
  // offers.
  const offerType = sideOf(type) === 'buy' ? 'sell' : 'buy';
  const paymentMethods = useSelector(selectPaymentMethods);
  const giftCardType = useSelector(selectGiftCardTypes);
  return {
    isOnlyOnline: useSelector((state: RootState) => selectMarketOffline(state, offerType)) === false,
    setOnlyOnline(isOnly: boolean) {
      const list = { offerScope: 'public', offerType, coin: getCurrentCoin(), countryCode } as const;
      // `false` asks for people who are online, undefined lifts the limit. Another limit makes
      // another list, so it starts at page 1.
      dispatch(loadOffers({ ...list, paymentMethods, giftCardType, offline: isOnly ? false : undefined, page: 1 }));
    },
  };
}
