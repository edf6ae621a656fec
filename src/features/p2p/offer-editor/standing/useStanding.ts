/*
 * Asks for the rivals whenever side, coin or country changes, reads them back from the store, and
 * compares them with the offer's current price. The price can change without a new request.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { currentPricePerCoin, usePricePerCoin } from '../../offers/offer-price';
import type { OfferFormValues } from '../records';
import { loadRivals } from './actions';
import { selectRivals } from './slice';
import { standingOf } from './standingOf';

/** What others will pay or get for one coin of an offer that is being written, and how that compares, as prices move. */
export function useStanding(offer: OfferFormValues) {
  const dispatch = useDispatch();
  const { offer_type: offerType, coin_currency: coin = '', country_code: countryCode = '' } = offer;
  useEffect(() => {
    if (coin && countryCode) dispatch(loadRivals({ offerType, coin, countryCode }));
  }, [dispatch, offerType, coin, countryCode]);

  const price = usePricePerCoin(offer);
  const username = useCurrentUser()?.username;
  const rivals = useSelector(selectRivals({ offerType, coin, countryCode }));
  // The user's own offers are no rivals, and prices in another currency can't be compared.
  const others = rivals?.offers.filter(one => one.username !== username && one.currency === offer.currency) ?? [];
  // Takes off only the loaded offers that were filtered out; those not loaded stay counted. With
  // 50 in all, 20 loaded and 17 kept, 50 - (20 - 17) leaves 47.
  const count = (rivals?.count ?? 0) - ((rivals?.offers.length ?? 0) - others.length);
  return {
    price,
    standing: standingOf(offerType, price, { offers: others, count, priceOf: currentPricePerCoin }),
  };
}
