/*
 * Renders the fields of a payment account inside a form that the caller provides. The offer
 * decides which fields there are, and each becomes a list where there are choices and a text field
 * otherwise. Banks are loaded into the store when needed, and the fields are rendered again once
 * they arrive.
 */
import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import { selectBankNames } from '../../offer-editor/local-bank';
import { loadBanks } from '../../offer-editor/local-bank/actions';
import type { OfferRecord } from '../../offers/records';
import type { PaymentDetails } from '../records';
import { fieldLabel } from './fieldLabel';
import { choicesOf, fieldsOf, hasFixedBankName } from './fieldsOf';

/** The account that somebody is paid to, field by field, inside a form. */
export function PaymentFields({ offer }: { offer: OfferRecord }) {
  // Needs a Formik form above it, which owns the values, the checks and the sending; nothing is
  // kept here.
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<PaymentDetails>();
  const banks = useBanks(offer);
  return fieldsOf(offer).map(field => {
    // An error appears only after its field was touched, so a fresh form doesn't start out full of
    // complaints.
    const common = {
      testID: field,
      label: fieldLabel(field),
      value: values[field] ?? '',
      error: touched[field] && errors[field],
    };
    // The banks are passed in because they come from the store and not from the offer. While a
    // field has no choices, it is a text field.
    const choices = choicesOf(field, offer, banks);
    return choices.length > 0 ? (
      <Dropdown
        key={field}
        {...common}
        placeholder={field === 'bank_name' ? translate('trade_choose_bank') : undefined}
        options={choices.map(name => ({ value: name, label: name }))}
        onSelect={name => void setFieldValue(field, name)}
      />
    ) : (
      <Input
        key={field}
        {...common}
        inputMode={field.endsWith('_number') ? 'numeric' : 'text'}
        onChangeText={text => void setFieldValue(field, text)}
        onBlur={() => void setFieldTouched(field)}
      />
    );
  });
}

/** All banks of the offer's country, where the seller can be paid at any of them. */
function useBanks(offer: OfferRecord) {
  const dispatch = useDispatch();
  // The same lower-case code is used for loading and for reading, so both mean the same entry of
  // the store.
  const countryCode = offer.country_code.toLowerCase();
  const isFixed = hasFixedBankName(offer);
  // An offer that fixes the bank's name needs no list, so nothing is requested. Otherwise the list
  // is asked for again only when the country changes.
  useEffect(() => {
    if (!isFixed) dispatch(loadBanks({ countryCode }));
  }, [dispatch, isFixed, countryCode]);
  return useSelector(selectBankNames(countryCode));
}
