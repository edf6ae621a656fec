/*
 * Loads the offer named by the address and shows its form, the error with a way to try again, or a
 * skeleton while neither is there.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLocationStateParams } from '@/navigation';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadOfferForEdit } from '../actions';
import { offerEditSlice } from '../editing';
import { AdvertisementForm } from './AdvertisementForm';
import { useKeptOffer } from './useKeptOffer';

/** Changes an offer of the user's own. */
export function EditAdvertisement() {
  const dispatch = useDispatch();
  const id = String(useLocationStateParams().id);
  // Both ids are compared as text, so a number matches the same id from the address.
  const offer = useKeptOffer(one => String(one.id) === id);
  const { error } = useSelector(offerEditSlice.select);
  const load = () => void dispatch(loadOfferForEdit({ offerId: id }));
  useEffect(load, [dispatch, id]);

  // The offer is asked for before the error, so an error does not take an open form away.
  if (offer) return <AdvertisementForm key={id} offer={offer} />;
  if (error) return <LoadFailed message={error} onReload={load} />;
  return <Skeleton rows={6} rowHeight={72} />;
}
