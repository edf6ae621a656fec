/*
 * Loads the offer named by the route's id and returns it together with any loading error, which
 * carries the load function for another try.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLocationStateParams } from '@/navigation';
import { loadOfferForEdit } from './actions';
import { useKeptOffer } from './classic/useKeptOffer';
import { offerEditSlice } from './editing';

/** The own offer that the page's address names, or why it is not there. */
export function useOfferToEdit() {
  const dispatch = useDispatch();
  const id = String(useLocationStateParams().id);
  // Both ids are compared as strings, so a numeric 12 matches "12" from the route.
  const offer = useKeptOffer(one => String(one.id) === id);
  const { error, isMissing = false } = useSelector(offerEditSlice.select);
  const load = () => void dispatch(loadOfferForEdit({ offerId: id }));
  useEffect(load, [dispatch, id]);
  return { id, offer, error: error && { message: error, isMissing, load } };
}
