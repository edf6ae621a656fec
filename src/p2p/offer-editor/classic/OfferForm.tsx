/*
 * Runs the Formik form of one offer and shares the mode, the saving state and the price warning
 * with its sections through a context. A submit turns the values into the offer to save and holds
 * it against the market's rates. A bad price opens the warning instead of saving; once
 * `setBadPriceConfirmed(true)` was called, the next submit goes through to `saveOffer`.
 */
import { Formik } from 'formik';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatToken } from '@/core/amounts';
import { selectAdsRate } from '@/core/market';
import { isBadPrice } from '../../offers';
import { saveOffer } from '../actions';
import { offerEditSlice } from '../editing';
import type { OfferFormValues } from '../records';
import { offerToSave } from '../rules';
import { useOfferProblems } from '../useOfferProblems';
import { OfferCreateEditContext } from './OfferCreateEditContext';
import { AdvertisementFormLayout } from './sections/AdvertisementFormLayout';

/** Writes an offer on one page. It has an id when it is one that others see already. */
export function OfferForm({ initialValues }: { initialValues: OfferFormValues }) {
  const dispatch = useDispatch();
  const { saving, saveError } = useSelector(offerEditSlice.select);
  const [showBadPriceWarningDialog, setShowBadPriceWarningDialog] = useState(false);
  // A ref changes at once, so a submit that follows the confirmation directly already sees it;
  // state would keep its old value until the next render.
  const isBadPriceConfirmed = useRef(false);
  const shownFault = useRef(0);
  const { id: offerId, country_code = '', coin_currency } = initialValues;

  const submit = (values: OfferFormValues) => {
    const offer = offerToSave(values);
    const { country_code: country, coin_currency: coin } = offer;
    // The rates belong to the country and coin of the converted offer, and `isBadPrice` receives
    // them in this order: bid, then ask.
    const rates = [selectAdsRate(country, coin, 'bid'), selectAdsRate(country, coin, 'ask')] as const;
    if (!isBadPriceConfirmed.current && isBadPrice(offer, ...rates)) return setShowBadPriceWarningDialog(true);
    isBadPriceConfirmed.current = false; // for this price, and no other
    // A new offer has no id, so `offerId` is undefined here.
    dispatch(saveOffer({ offerId, offer }));
  };
  return (
    <OfferCreateEditContext.Provider
      value={{
        mode: offerId ? 'edit' : 'create',
        countryCode: country_code.toLowerCase(),
        isFiatToken: isFiatToken(coin_currency),
        saving,
        submitError: saveError,
        showBadPriceWarningDialog,
        setShowBadPriceWarningDialog,
        setBadPriceConfirmed: isConfirmed => {
          isBadPriceConfirmed.current = isConfirmed;
        },
        shownFault,
      }}
    >
      <Formik
        initialValues={initialValues}
        validate={useOfferProblems(initialValues)}
        validateOnBlur={false}
        onSubmit={submit}
      >
        <AdvertisementFormLayout />
      </Formik>
    </OfferCreateEditContext.Provider>
  );
}
