import { Formik, type FormikErrors, useFormikContext } from 'formik';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatToken } from '@/core/amounts';
import { selectExchangeRate } from '@/core/market';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { lossToMarket } from '../../offers/market-rates';
import { type SaveResult, saveOffer } from '../actions';
import { offerEditSlice } from '../editing';
import type { OfferFormValues } from '../records';
import { type OfferErrors, offerToSave } from '../rules';
import { OfferCreateEditContext } from './OfferCreateEditContext';

interface OfferFormProps {
  /** With an id it is an offer that others see already. */
  initialValues: OfferFormValues;
  /** What is wrong with the offer, as far as this form asks for it. */
  validate(values: OfferFormValues): OfferErrors;
  /** Learns what came of it. Without it the page of the saved offer opens. */
  onSaved?(result: SaveResult): void;
  children: ReactElement;
}

/** Holds an offer while it is written, and saves it. Its fields stand inside. */
export function OfferForm({ initialValues, validate, onSaved, children }: OfferFormProps) {
  const dispatch = useDispatch();
  const { saving, saveError } = useSelector(offerEditSlice.select);
  const [showBadPriceWarningDialog, setShowBadPriceWarningDialog] = useState(false);
  const isBadPriceConfirmed = useRef(false);
  const { id: offerId, country_code = '', coin_currency } = initialValues;

  const submit = (values: OfferFormValues) => {
    const offer = offerToSave(values);
    const isWorse = lossToMarket(offer, selectExchangeRate(offer.reference_exchange ?? '')) !== undefined;
    if (!isBadPriceConfirmed.current && isWorse) return setShowBadPriceWarningDialog(true);
    isBadPriceConfirmed.current = false; // for this price, and no other
    dispatch(saveOffer({ offerId, offer, callback: onSaved }));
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
      }}
    >
      <Formik
        initialValues={initialValues}
        validate={validate}
        validateOnBlur={false}
        validateOnChange={false}
        onSubmit={submit}
      >
        <Checked validate={validate}>
          <FormFields>{children}</FormFields>
        </Checked>
      </Formik>
    </OfferCreateEditContext.Provider>
  );
}

/** One choice can fill two fields, and a balance may come late: what is wrong is told by all that is there now. */
function Checked({ validate, children }: Pick<OfferFormProps, 'validate' | 'children'>) {
  const { values, setErrors } = useFormikContext<OfferFormValues>();
  useEffect(() => setErrors(validate(values) as FormikErrors<OfferFormValues>), [values, validate, setErrors]);
  return children;
}
