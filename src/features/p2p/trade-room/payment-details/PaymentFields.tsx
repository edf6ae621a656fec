import { useFormikContext } from 'formik';
import { AccountFields } from '@/features/wallet/bank-accounts/payment-details';
import type { OfferRecord } from '../../offers/records';
import type { PaymentDetails } from '../records';
import { choicesOf, fieldsOf } from './fieldsOf';

/** The account that somebody is paid to, inside a form; or which of the offer's cards it is about. */
export function PaymentFields({ offer }: { offer: OfferRecord }) {
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<PaymentDetails>();
  const fields = fieldsOf(offer);
  return (
    <AccountFields
      fields={fields}
      countryCode={offer.country_code}
      values={values}
      errors={Object.fromEntries(fields.filter(field => touched[field]).map(field => [field, errors[field]]))}
      choices={Object.fromEntries(fields.map(field => [field, choicesOf(field, offer)]))}
      onChange={(field, value) => void setFieldValue(field, value)}
      onLeave={field => void setFieldTouched(field)}
    />
  );
}
