import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getState } from '@/core/store';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { selectPreparedOffer } from '../../offers/offer-price';
import { loadOfferForEdit, loadOfferForEditSuccess } from '../actions';
import { offerEditSlice } from '../editing';
import type { OfferFormValues } from '../records';
import { usePublishedCount } from '../usePublishedCount';
import { useWantedOffer } from '../useWantedOffer';
import { AdvertisementForm } from './AdvertisementForm';
import { useKeptOffer } from './useKeptOffer';

/** Writes a new offer on one page. */
export const CreateAdvertisement = () => <NewOffer key={usePublishedCount()} />;

function NewOffer() {
  const dispatch = useDispatch();
  const { coin, type, beginsAnew } = useWantedOffer();
  const isWanted = (one?: OfferFormValues | null) =>
    Boolean(one && !one.id && one.coin_currency === coin && one.offer_type === type);
  const offer = useKeptOffer(isWanted);
  const prepared = useSelector(selectPreparedOffer);
  useEffect(() => {
    // The header has changed the side or the coin: all that still fits is there already.
    if (isWanted(offerEditSlice.select(getState()).offer)) return;
    // It was not published: nothing has to be written again.
    if (isWanted(prepared) && !beginsAnew) dispatch(loadOfferForEditSuccess({ offer: prepared }));
    else dispatch(loadOfferForEdit({ offerType: type }));
  }, [dispatch, coin, type]);

  if (!offer) return <Skeleton rows={6} rowHeight={72} />;
  return <AdvertisementForm key={`${offer.offer_type}_offer ${offer.coin_currency}`} offer={offer} />;
}
