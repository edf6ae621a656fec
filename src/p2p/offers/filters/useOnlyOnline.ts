/*
 * Reads the switch from the filters of the public list for the present side, coin and country, and
 * sets it by sending that list's last request again with `offline` changed.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { useLocationStateParams } from '@/navigation';
import { loadOffers } from '../offers-list/actions';
import { selectOffersList } from '../offers-list/slice';
import type { OffersRequest } from '../records';
import { sideOf } from './marketTypes';
import { useMarketCountry } from './useMarketCountry';

/** Whether the market shows only offers of people who are there now. The list itself remembers it. */
export function useOnlyOnline() {
  const dispatch = useDispatch();
  const { type } = useLocationStateParams() as { type?: string };
  const countryCode = useMarketCountry();
  // Whoever wants to buy is shown what others sell, so the side is turned round.
  const offerType = sideOf(type) === 'buy' ? 'sell' : 'buy';
  const { filters } = useSelector((state: RootState) =>
    selectOffersList(state, { offerScope: 'public', offerType, coin: getCurrentCoin(), countryCode }),
  );
  return {
    isOnlyOnline: filters?.offline === false,
    setOnlyOnline(isOnly: boolean) {
      // Without an earlier request there is nothing to repeat, and the call does nothing.
      // Otherwise the list starts again at page 1, because the filter changes what each page
      // holds.
      const last = filters as OffersRequest | undefined;
      if (last) dispatch(loadOffers({ ...last, offline: isOnly ? false : undefined, page: 1 }));
    },
  };
}
