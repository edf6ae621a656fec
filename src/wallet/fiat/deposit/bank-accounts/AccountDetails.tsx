/*
 * Draws the account fields of the surrounding Formik form and passes what is typed on to the
 * account holder lookup. Formik owns the values, so this has to be rendered inside a form. A name
 * that the lookup finds is written back as bank_account_name and is then saved like a typed one.
 */
import { useFormikContext } from 'formik';
import { AccountFields, useAccountHolder } from '@/p2p/offer-editor/payment-details';

interface AccountDetailsProps {
  fields: string[];
  countryCode: string;
  bankName: string;
}

/** The fields of an account, inside a form. Where the bank says whose it is, nobody types the name. */
export function AccountDetails({ fields, countryCode, bankName }: AccountDetailsProps) {
  const { values, errors, touched, submitCount, submitForm, setFieldValue, setFieldTouched } =
    useFormikContext<Record<string, string>>();
  const lookup = useAccountHolder({
    countryCode,
    bankName,
    accountNumber: values.bank_account_number,
    isInFiatDepositOrWithdrawal: true,
    form: { values, name: values.bank_account_name, attempts: submitCount, save: submitForm },
    onFound: name => void setFieldValue('bank_account_name', name),
  });
  // A field's error is held back until the field was touched. Formik marks the form's fields as
  // touched on submit, so a refused save shows the remaining ones.
  return (
    <AccountFields
      fields={fields}
      countryCode={countryCode}
      values={values}
      errors={Object.fromEntries(fields.filter(field => touched[field]).map(field => [field, errors[field]]))}
      onChange={(field, value) => void setFieldValue(field, value)}
      onLeave={field => void setFieldTouched(field)}
      lookup={lookup}
    />
  );
}
