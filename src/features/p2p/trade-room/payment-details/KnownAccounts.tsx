/*
 * Lists the seller's saved accounts as radio rows and copies the pressed one into the surrounding
 * Formik form. The accounts come by the offer's payment method and country, are cut down to the
 * fields that this form asks for, and leave out those at a bank that the offer doesn't name. Which
 * row is chosen is not stored but compared anew with the form's values on each render, so it
 * follows later typing.
 */
import { useFormikContext } from 'formik';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../../offers/records';
import { AccountRow, accountName, detailsIn, isSameAccount, useSavedAccounts } from '../../saved-accounts';
import type { PaymentDetails } from '../records';
import { choicesOf, fieldsOf } from './fieldsOf';

/** The seller's accounts from before that this buyer can pay to: one press fills in the form. */
export function KnownAccounts({ offer }: { offer: OfferRecord }) {
  const { values, setValues } = useFormikContext<PaymentDetails>();
  const { accounts } = useSavedAccounts(offer.payment_method, offer.country_code);
  const fields = fieldsOf(offer).filter(field => field !== 'payment_method');
  const banks = choicesOf('bank_name', offer);
  // An account without a bank name stays. So do all of them when choicesOf gives undefined,
  // because then nothing limits the bank.
  const known = accounts
    .map(account => detailsIn(account, fields))
    .filter(({ bank_name }) => !bank_name || !banks || banks.includes(bank_name));
  if (known.length === 0) return null;
  const typed = detailsIn(values as Record<string, string>, fields);
  return (
    <View role="radiogroup" testID="known-accounts">
      <VText color="text600">{translate('trade_known_accounts')}</VText>
      {known.map(account => (
        <AccountRow
          key={Object.values(account).join()}
          name={accountName(account, fields)}
          isChosen={isSameAccount(account, typed, fields)}
          onChoose={() => void setValues({ ...values, ...account })}
        />
      ))}
    </View>
  );
}
