/*
 * Collects the fields of a new account in a bottom sheet and hands them to the caller once they
 * pass validation. What is typed stays in local state, is checked on each draw, and shows its
 * errors only after a first attempt to add. A lookup of the account holder can fill in the name
 * and is given the same add function as the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainAccountNumber, validatePaymentDetails } from '@/core/payment-accounts';
import { AccountFields, useAccountHolder } from '@/features/wallet/bank-accounts/payment-details';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { type AccountDetails, detailsIn } from '../../../saved-accounts';

interface PaymentAccountDialogProps {
  isOpen: boolean;
  paymentMethod: string;
  countryCode: string;
  fields: string[];
  onClose(): void;
  onAdded(account: AccountDetails): void;
}

/** Asks for another account at which the user is paid. */
export function PaymentAccountDialog(props: PaymentAccountDialogProps) {
  const { isOpen, paymentMethod, countryCode, fields, onClose, onAdded } = props;
  const [details, setDetails] = useState<AccountDetails>({});
  const [attempts, setAttempts] = useState(0);
  const errors = validatePaymentDetails({ side: 'sell', countryCode, paymentMethod, values: details });
  // Builds on the latest state, so a name that is found later does not undo what was typed
  // meanwhile.
  const change = (field: string, value: string) => setDetails(known => ({ ...known, [field]: value }));
  const add = () => {
    // Counted before the check, since a failed attempt is what makes the errors visible.
    setAttempts(attempts + 1);
    if (Object.keys(errors).length > 0) return;
    // Something may still stand here from another way to be paid, for which the sheet was open before.
    const account = detailsIn(details, fields);
    const { bank_account_number: number } = account;
    // The number is replaced only if there is one: 0071 0012 34567 is handed on as 0071001234567.
    onAdded({ ...account, ...(number && { bank_account_number: plainAccountNumber(number) }) });
    setDetails({});
    setAttempts(0);
  };
  // Without a number among the fields the lookup gets an empty one, even if details still holds a
  // number from another method.
  const lookup = useAccountHolder({
    countryCode,
    bankName: details.bank_name,
    accountNumber: fields.includes('bank_account_number') ? details.bank_account_number : '',
    form: {
      values: details,
      name: details.bank_account_name,
      needsName: Boolean(errors.bank_account_name),
      attempts,
      save: add,
    },
    onFound: name => change('bank_account_name', name),
  });
  // Keeps the details, so reopening shows what was typed, but without errors until the next
  // attempt.
  const close = () => {
    setAttempts(0);
    onClose();
  };
  return (
    <BottomSheet
      ref={useSheet(isOpen)}
      testID="payment-account-dialog"
      title={translate('offer_payment_account_new')}
      onClose={close}
      actionButtons={[{ testID: 'add-payment-account', title: translate('buttonUpdate'), onPress: add }]}
    >
      <View style={styles.fields}>
        <AccountFields
          fields={fields}
          countryCode={countryCode}
          values={details}
          errors={attempts > 0 ? errors : {}}
          onChange={change}
          lookup={lookup}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
