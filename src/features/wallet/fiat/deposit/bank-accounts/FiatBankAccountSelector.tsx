/*
 * Loads the user's accounts at one bank into the shared slice and offers them in a dropdown, next
 * to a button that opens the dialog for a new one. Picking an account and creating one both end in
 * the same function, so the parent hears of either in the same way. An empty answer from the
 * server goes to submitEmptyData instead.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { maskBankNumber } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { Button } from '@/ui/kit/Button';
import type { BankAccount } from '../records';
import { fetchBankAccounts, openCreateDialog } from './actions';
import { CreateAccountDialog } from './CreateAccountDialog';
import { fiatBankAccountSlice } from './slice';

interface FiatBankAccountSelectorProps {
  fromBankName: string;
  currency: string;
  onSelectBankAccount(id: number): void;
  /** Somebody without an account there has nothing to choose. */
  submitEmptyData(): void;
}

/** The user's accounts at a bank, and the way to add one. */
export function FiatBankAccountSelector({
  fromBankName,
  currency,
  onSelectBankAccount,
  submitEmptyData,
}: FiatBankAccountSelectorProps) {
  const dispatch = useDispatch();
  // The ids carry the order and the record carries the data; an id without a record is passed
  // over.
  const { bankAccounts, bankAccountIds } = useSelector(fiatBankAccountSlice.select);
  // Until those of this bank are there, the store may hold others.
  const accounts = bankAccountIds.flatMap(id => bankAccounts[id] ?? []).filter(one => one.bank_name === fromBankName);
  const [chosen, setChosen] = useState<number>();
  // Keeps the id for the dropdown and tells the parent. The dialog calls it too, after the new
  // account was stored, so the id can already be found in the list.
  const choose = (id: number) => {
    setChosen(id);
    onSelectBankAccount(id);
  };
  // Runs again when the bank changes. Each run has its own isHere, so an answer for the former
  // bank cannot submit anything for the present one.
  useEffect(() => {
    let isHere = true;
    // It orders the deposit. Whoever went back before the answer came wants none.
    const handleEmptyBankAccount = () => {
      if (isHere) submitEmptyData();
    };
    dispatch(fetchBankAccounts({ bankName: fromBankName, handleEmptyBankAccount }));
    // React calls this on leaving the screen and before the effect runs for another bank. The
    // request itself goes on; only its empty-answer callback is silenced.
    return () => {
      isHere = false;
    };
  }, [fromBankName]);
  return (
    <View style={styles.selector}>
      <SelectDropdownButton
        block
        size="lg"
        testID="from-bank-account"
        name="bank_account_id"
        label={translate('fiat_deposit_from_account', { bankName: fromBankName })}
        placeholder={translate('fiat_deposit_choose_account')}
        items={accounts.map(account => ({ value: account.id, label: nameOf(account) }))}
        value={chosen}
        onSelect={choose}
      />
      <Button
        type="text"
        size="small"
        testID="btn-add-bank-account"
        title={translate('fiat_withdrawal_add_new_account')}
        onPress={() => dispatch(openCreateDialog())}
      />
      <CreateAccountDialog currency={currency} bankName={fromBankName} onCreated={choose} />
    </View>
  );
}

/**
 * Joins the masked number and the owner with a dot, and leaves the dot out when one of them is
 * empty.
 */
const nameOf = ({ bank_account_number, bank_account_name }: BankAccount) =>
  [maskBankNumber(bank_account_number), bank_account_name].filter(Boolean).join(' · ');

const styles = StyleSheet.create({ selector: { gap: 8 } });
