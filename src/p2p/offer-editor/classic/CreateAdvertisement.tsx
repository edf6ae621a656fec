/*
 * Chooses by coin and side where a new offer starts: from a prepared one that still matches, or
 * from one that is loaded. Either way the offer comes back through `useKeptOffer`, and a skeleton
 * fills the page until then.
 */
import type { FormikProps } from 'formik';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { selectPreparedOffer } from '../../offers/offer-price';
import { loadDefaultOfferPrice, loadOfferForEdit, loadOfferForEditSuccess } from '../actions';
import { ofCoin } from '../editing';
import type { OfferFormValues } from '../records';
import { useWantedOffer } from '../useWantedOffer';
import { OfferForm } from './OfferForm';
import { useKeptOffer } from './useKeptOffer';

/** Writes a new offer on one page. */
export function CreateAdvertisement() {
  const dispatch = useDispatch();
  const { coin, type, beginsAnew } = useWantedOffer();
  // Offers with an id are turned away, so one opened for editing is not taken for the new one.
  const offer = useKeptOffer(one => !one.id);
  const form = useRef<FormikProps<OfferFormValues>>(null);
  const prepared = useSelector(selectPreparedOffer);
  useEffect(() => {
    const typed = form.current?.values;
    if (typed) {
      // Another side, or another coin: all that still fits stays.
      const formOffer = typed.coin_currency === coin ? typed : { ...typed, ...ofCoin(coin) };
      dispatch(loadDefaultOfferPrice({ offerType: type, formOffer }));
    } else if (prepared?.coin_currency === coin && prepared.offer_type === type && !beginsAnew) {
      // It was not published: nothing has to be written again.
      dispatch(loadOfferForEditSuccess({ offer: prepared }));
    } else {
      dispatch(loadOfferForEdit({ offerType: type }));
    }
  }, [dispatch, coin, type]);

  if (!offer) return <Skeleton rows={6} rowHeight={72} />;
  // Another side or coin makes another key, such as `sell_offer btc`, and React mounts a new form.
  // Formik would otherwise go on with its first `initialValues`.
  return <OfferForm key={`${offer.offer_type}_offer ${offer.coin_currency}`} formRef={form} initialValues={offer} />;
}
