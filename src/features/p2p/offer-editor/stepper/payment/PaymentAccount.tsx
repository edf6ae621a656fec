/*
 * Lets a seller choose the account for an offer, which is held in the form and not here. Saved
 * accounts are cut down to the fields of the method and country, then compared with the form's
 * account to mark the chosen row. Choosing, adding and forgetting all go through the same
 * function, so the account and the automatic flag change together. Linked accounts are drawn below
 * and write to the same two keys.
 */
import { useEffect, useState } from 'react';
import { detailsOf } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { KitField } from '@/ui/kit/KitField';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import {
  type AccountDetails,
  AccountRow,
  accountName,
  detailsIn,
  isSameAccount,
  useSavedAccounts,
} from '../../../saved-accounts';
import { useCreateEditOffer } from '../form';
import { LinkedAccounts } from './LinkedAccounts';
import { PaymentAccountDialog } from './PaymentAccountDialog';

/** Where the owner of an offer to sell is paid: at an account from before, or at a new one. */
export function PaymentAccount() {
  const { mode, offer, countryCode, paymentMethod, paymentAccount, updateKey, errors, touched } = useCreateEditOffer();
  const [isAdding, setAdding] = useState(false);
  // A linked account is one more way to be paid by a bank.
  const method = paymentMethod.isAutomatic ? 'local_bank' : (offer.payment_method ?? '');
  const fields = detailsOf(method, countryCode, 'sell');
  const { accounts: known, error, load, keep, forget } = useSavedAccounts(method, countryCode);
  const saved = known.map(account => detailsIn(account, fields));

  // Both keys are needed: after a linked account the method is still automatic, and isChosen would
  // be false for each row.
  const choose = (account: AccountDetails) => {
    updateKey('paymentMethod', { ...paymentMethod, isAutomatic: false });
    updateKey('paymentAccount', account);
  };
  // Who has one account is paid there, until they say otherwise.
  const only = mode === 'create' && saved.length === 1 ? saved[0] : undefined;
  // An automatic method counts as having an account, though its details hold no name.
  const hasNone = !paymentMethod.isAutomatic && accountName(paymentAccount, fields) === '';
  // Depends on whether there is a sole account, not on the object, as saved is mapped anew on each
  // draw. While a forgotten account is still listed, this also keeps it from being chosen again.
  useEffect(() => {
    if (only && hasNone) updateKey('paymentAccount', only);
  }, [Boolean(only), method]);

  const isChosen = (account: AccountDetails) =>
    !paymentMethod.isAutomatic && isSameAccount(account, paymentAccount, fields);
  // An offer keeps its account, also when that was never saved.
  const isOther = !paymentMethod.isAutomatic && accountName(paymentAccount, fields) !== '' && !saved.some(isChosen);
  const accounts = isOther ? [paymentAccount, ...saved] : saved;
  return (
    <KitField
      label={translate('offer_payment_account')}
      error={touched.payment_details && errors.payment_details && translate('offer_payment_account_missing')}
    >
      {accounts.map(account => {
        const name = accountName(account, fields);
        // An unsaved account finds no record here, so its row gets no way to forget it.
        const record = known.find(one => isSameAccount(detailsIn(one, fields), account, fields));
        return (
          <AccountRow
            key={Object.values(account).join()}
            name={name}
            isChosen={isChosen(account)}
            onChoose={() => choose(account)}
            onForget={
              record &&
              (() => {
                // The form lets go of the account too, or it would count as isOther and return to
                // the top of the list.
                if (isChosen(account)) choose({});
                forget(record);
              })
            }
          />
        );
      })}
      {error && <LoadFailed isPart message={error} onReload={load} />}
      <Button
        testID="new-payment-account"
        type="light"
        size="small"
        title={`${translate('add_new')} +`}
        onPress={() => setAdding(true)}
      />
      <LinkedAccounts />
      <PaymentAccountDialog
        isOpen={isAdding}
        paymentMethod={method}
        countryCode={countryCode}
        fields={fields}
        onClose={() => setAdding(false)}
        onAdded={account => {
          choose(account);
          // Typing a saved account again chooses it without storing it twice.
          if (!saved.some(one => isSameAccount(one, account, fields))) keep(account);
          setAdding(false);
        }}
      />
    </KitField>
  );
}
