/*
 * Draws the three fields of the first stage and ties them to the Formik values. Choosing or typing
 * sets a value, and leaving a text field marks it as touched, which lets its error show. A name
 * unlike the one on the documents brings a warning that is worked out here and isn't among
 * Formik's errors, so it doesn't stop a submit.
 */
import { useFormikContext } from 'formik';
import { isSameName } from '@/core/payment-accounts/isSameName';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { Input } from '@/ui/kit/Input';
import type { BankVerificationValues, SupportedBank } from '../records';
import { FormattedDigitOnly } from './FormattedDigitOnly';

interface VerificationBodyProps {
  /**
   * Only the names are used, each as both the value and the label of its option.
   */
  supportedBanks: SupportedBank[];
  /** As it stands on the user's documents. */
  realName?: string;
}

/** The account, and whose name the bank has for it. */
export function VerificationBody({ supportedBanks, realName = '' }: VerificationBodyProps) {
  const { values, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<BankVerificationValues>();
  // Gives no text for a field that hasn't been touched, so a new form opens without complaints. A
  // submit marks all fields as touched and brings out the rest.
  const problem = (name: keyof BankVerificationValues) => touched[name] && errors[name];
  // Makes the blur handler for one field. The dropdown has none, so a missing bank is pointed out
  // only after a submit.
  const leave = (name: keyof BankVerificationValues) => () => void setFieldTouched(name);
  // Each try with another name counts. Banks may write it in their own way, so it can be sent all the same.
  const isOther = touched.account_name && values.account_name !== '' && !isSameName(values.account_name, realName);
  // In the name field an error goes before the warning: a name of blanks asks for input and
  // doesn't say that the names differ.
  return (
    <>
      <Dropdown
        showSearch
        size="lg"
        testID="bank-verification-bank"
        label={translate('bank_name')}
        options={supportedBanks.map(({ name }) => ({ value: name, label: name }))}
        value={values.bank_name}
        onSelect={name => void setFieldValue('bank_name', name)}
        error={problem('bank_name')}
      />
      <FormattedDigitOnly
        size="lg"
        name="account_number"
        label={translate('bank_account_number')}
        value={values.account_number}
        setFieldValue={setFieldValue}
        onBlur={leave('account_number')}
        error={problem('account_number')}
      />
      <Input
        size="lg"
        id="account_name"
        label={translate('bank_account_name')}
        autoCapitalize="characters"
        autoComplete="off"
        value={values.account_name}
        onChangeText={text => void setFieldValue('account_name', text)}
        onBlur={leave('account_name')}
        error={problem('account_name') || (isOther && translate('bank_name_differs'))}
        info={translate('bank_name_on_id', { name: realName })}
      />
    </>
  );
}
