/*
 * Loads one side of the user's offers and draws it as a list. `OffersOfType` reads that side from
 * the store, filters it by status and gives it to `Offers` through `withLoading`, together with
 * the state of the request and `onLoad`. What `onLoad` dispatches comes back through the selector.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { type LoadedList, withLoading } from '@/navigation';
import { useLgScreen } from '@/ui/kit/config/screens';
import { OfferPlace } from '../../offer-editor/standing';
import { loadOffers } from '../../offers/actions';
import { selectOffersList } from '../../offers/offers-list';
import { OwnOfferItem } from '../../offers/own-offer';
import type { OfferType, OwnOffer } from '../../offers/records';
import { getOffersByStatus, type OfferStatusFilter } from './offerFilters';

interface OffersOfTypeProps {
  offerType: OfferType;
  status: OfferStatusFilter;
}

/** The user's offers to buy, or those to sell. */
export function OffersOfType({ offerType, status }: OffersOfTypeProps) {
  const dispatch = useDispatch();
  // Scope and side must be the same here and in `onLoad`, or the component would show one list and
  // load another.
  const list = useSelector((state: RootState) => selectOffersList(state, { offerScope: 'my', offerType }));
  // The function stays the same while the side does, so a change of the status filter alone
  // doesn't give the wrapper a new `onLoad`.
  const onLoad = useCallback(
    (request: { page?: number }) => void dispatch(loadOffers({ ...request, offerScope: 'my', offerType })),
    [dispatch, offerType],
  );
  return (
    <OfferListWithLoading
      offers={getOffersByStatus(list.offers, status)}
      loading={list.request !== undefined}
      error={list.error}
      meta={list.meta}
      pageKey={`${offerType}-page`}
      onLoad={onLoad}
    />
  );
}

interface OffersProps extends LoadedList {
  offers?: OwnOffer[];
}

function Offers({ offers = [] }: OffersProps) {
  const isWide = useLgScreen();
  // What nobody sees has no place among the others.
  const hasPlace = !useOutOfSight();
  // The return comes after both hooks, because React needs the same hooks in each render. Below it
  // the list is copied first, since `reverse` would change the given array in place.
  if (offers.length === 0) return null;
  // The newest first.
  return (
    <View style={styles.list}>
      {[...offers].reverse().map(offer => (
        <OwnOfferItem key={offer.id} offer={offer} isRow={isWide} standing={hasPlace && <OfferPlace offer={offer} />} />
      ))}
    </View>
  );
}

// Each switch loads nothing: the list stays while it changes.
const OfferListWithLoading = withLoading({ displayWhileLoading: true })(Offers);

const styles = StyleSheet.create({ list: { gap: 8 } });
