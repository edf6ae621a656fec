import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { useLocationQuery } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { OffersRequest } from '../records';
import { loadOffers } from './actions';
import { selectGiftCardTypes, selectMarketOffline, selectOffersList, selectPaymentMethods } from './slice';
import { ViewContainer } from './ViewContainer';
import type { OffersListProps } from './viewProps';

/** Offers by what somebody looks for, in the view that the user has. */
export function OffersList({ offerScope = 'public', useCachedOffers = false, filters, ...display }: OffersListProps) {
  const dispatch = useDispatch();
  const list = useSelector((state: RootState) => selectOffersList(state, { ...filters, offerScope }));
  const paymentMethods = useSelector(selectPaymentMethods);
  const giftCardType = useSelector(selectGiftCardTypes);
  const { offers: lastOffersFetched, offersIds, error, meta } = list;
  const inMarket = useSelector((state: RootState) => selectMarketOffline(state, filters.offerType));
  const offline = offerScope === 'public' ? inMarket : list.filters?.offline;

  const onLoad = (extra?: Partial<OffersRequest>) => {
    if (offerScope !== 'my' && useCachedOffers && lastOffersFetched) return;
    dispatch(loadOffers({ ...filters, offline, ...extra, offerScope, paymentMethods, giftCardType }));
  };
  // On the phone another trader's page may have been opened above this one, and has put its offers in their place.
  const isInFront = useContext(FocusedContext);
  const page = Number(useLocationQuery()[display.pageKey ?? 'page']) || 1;
  useUpdate(() => {
    if (isInFront && !lastOffersFetched) onLoad({ page });
  }, [isInFront]);
  return (
    <ViewContainer
      {...display}
      // The market is asked again when somebody chooses another way to pay; other lists don't depend on it.
      filters={offerScope === 'public' ? { ...filters, paymentMethods, giftCardType } : filters}
      offerScope={offerScope}
      useCachedOffers={useCachedOffers}
      offerType={filters.offerType}
      coin={filters.coin}
      username={filters.username}
      offline={offline}
      lastOffersFetched={lastOffersFetched}
      offersIds={offersIds}
      loading={list.request !== undefined}
      error={error}
      meta={meta}
      paymentMethods={paymentMethods}
      giftCardType={giftCardType}
      onLoad={onLoad}
    />
  );
}
OffersList.displayName = 'OffersList.Container';
