/*
 * Draws the fields that fieldsOf names for an offer and ties them to the Formik form around them,
 * so it can't stand outside one. Typed values go into the form, the account lookup reads them from
 * there and writes the name that it finds back as bank_account_name. Saved accounts stand above
 * the fields only for an offer of type buy that isn't about gift cards.
 */
import { useFormikContext } from 'formik';
import { AccountFields, useAccountHolder } from '@/features/wallet/bank-accounts/payment-details';
import { namesIn } from '../../offers/offer-price';
import type { OfferRecord } from '../../offers/records';
import type { PaymentDetails } from '../records';
import { choicesOf, fieldsOf } from './fieldsOf';
import { KnownAccounts } from './KnownAccounts';

/** The account that somebody is paid to, inside a form; or which of the offer's cards or services it is about. */
export function PaymentFields({ offer }: { offer: OfferRecord }) {
  const form = useFormikContext<PaymentDetails>();
  const { values, errors, touched, setFieldValue, setFieldTouched } = form;
  const fields = fieldsOf(offer);
  const { bank_name: bankName, bank_account_number: accountNumber, bank_account_name: name } = values;
  // The lookup gets the name's error and the count of submits along with the values, and can
  // submit the form itself through save.
  const lookup = useAccountHolder({
    countryCode: offer.country_code,
    bankName,
    accountNumber,
    form: {
      values,
      name,
      needsName: Boolean(errors.bank_account_name),
      attempts: form.submitCount,
      save: () => void form.submitForm(),
    },
    onFound: found => void setFieldValue('bank_account_name', found),
  });
  // Errors show only for touched fields. A submit touches all of them in Formik, so a press on the
  // button also reveals what was never visited.
  return (
    <>
      {offer.offer_type === 'buy' && namesIn(offer.payment_method)[0] !== 'Gift Cards' && (
        <KnownAccounts offer={offer} />
      )}
      <AccountFields
        fields={fields}
        countryCode={offer.country_code}
        values={values}
        errors={Object.fromEntries(fields.filter(field => touched[field]).map(field => [field, errors[field]]))}
        choices={Object.fromEntries(fields.map(field => [field, choicesOf(field, offer)]))}
        onChange={(field, value) => void setFieldValue(field, value)}
        onLeave={field => void setFieldTouched(field)}
        lookup={lookup}
      />
    </>
  );
}
