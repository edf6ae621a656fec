import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { AccountFields, useAccountHolder } from '@/p2p/offer-editor/payment-details';
import { VText } from '@/ui/kit/VText';

interface AccountDetailsProps {
  fields: string[];
  countryCode: string;
  bankName: string;
}

/** The fields of an account, inside a form. Where the bank says whose it is, nobody types the name. */
export function AccountDetails({ fields, countryCode, bankName }: AccountDetailsProps) {
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<Record<string, string>>();
  const lookup = useAccountHolder({
    countryCode,
    bankName,
    accountNumber: values.bank_account_number,
    isInFiatDepositOrWithdrawal: true,
    onFound: name => void setFieldValue('bank_account_name', name),
  });
  return (
    <>
      <AccountFields
        fields={fields}
        countryCode={countryCode}
        values={values}
        errors={Object.fromEntries(fields.filter(field => touched[field]).map(field => [field, errors[field]]))}
        onChange={(field, value) => void setFieldValue(field, value)}
        onLeave={field => void setFieldTouched(field)}
      />
      {lookup && (
        <VText type="l5" color="text500">
          {translate(lookup === 'looking' ? 'account_holder_looking' : 'account_holder_unknown')}
        </VText>
      )}
    </>
  );
}
