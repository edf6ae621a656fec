/*
 * Connects a list of offers to the store. It selects the list that fits the filters and scope, and
 * passes its ids, error, meta and loading state to ViewContainer together with onLoad, which
 * dispatches loadOffers. The answer comes back through the same selector.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import type { OffersRequest } from '../records';
import { loadOffers } from './actions';
import { selectGiftCardTypes, selectOffersList, selectPaymentMethods } from './slice';
import { ViewContainer } from './ViewContainer';
import type { OffersListProps } from './viewProps';

/** Offers by what somebody looks for, in the view that the user has. */
export function OffersList({ offerScope = 'public', useCachedOffers = false, filters, ...display }: OffersListProps) {
  const dispatch = useDispatch();
  // offerScope is spread in last, so it wins over one inside filters; onLoad uses the same scope,
  // and so the request and the list stay together.
  const list = useSelector((state: RootState) => selectOffersList(state, { ...filters, offerScope }));
  const paymentMethods = useSelector(selectPaymentMethods);
  const giftCardType = useSelector(selectGiftCardTypes);
  const { offers: lastOffersFetched, offersIds, error, meta } = list;
  // Taken from the filters stored with the list, so a later load keeps the choice unless extra
  // changes it.
  const offline = list.filters?.offline;

  const onLoad = (extra?: Partial<OffersRequest>) => {
    // Cached offers spare a request once something has been fetched, but one's own offers are
    // asked for each time.
    if (offerScope !== 'my' && useCachedOffers && lastOffersFetched) return;
    // Later entries win: extra may replace a filter or offline, but not the scope, the payment
    // methods or the gift card types.
    dispatch(loadOffers({ ...filters, offline, ...extra, offerScope, paymentMethods, giftCardType }));
  };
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
// Set by hand, so tools show this name instead of the function's.
OffersList.displayName = 'OffersList.Container';
