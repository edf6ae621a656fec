/*
 * Draws the accounts as one radio group, a card for each, and keeps no state of its own. A press
 * hands the whole account up, while a deletion starts in the card with only a callback and gets
 * its id and kind added here on the way to the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { FiatWithdrawalDetail } from '../records';
import type { AccountKind } from './actions';
import { BankCard } from './BankCard';

export interface AccountListProps extends AccountKind {
  accounts?: FiatWithdrawalDetail[];
  selectedAccount?: FiatWithdrawalDetail;
  /** By the bank's name, in words. */
  estimatedFiatWithdrawalDurations?: Record<string, string>;
  handleSelect(account: FiatWithdrawalDetail): void;
  handleDelete(what: AccountKind & { id: number; doneCallback(): void }): void;
}

export const AccountList = ({
  accounts = [],
  selectedAccount,
  currency,
  withdrawalType,
  ...props
}: AccountListProps) => (
  <View role="radiogroup" style={styles.list}>
    {accounts.map(account => {
      // The status is part of the key: an account that turns from unconfirmed to active gets a
      // fresh card, which drops whatever the old one held, such as an open question.
      const { id, status, details } = account;
      return (
        <BankCard
          key={`${id}-${status}`}
          id={id}
          active={selectedAccount?.id === id}
          bankName={details.bank_name}
          bankAccountName={details.bank_account_name}
          bankAccountNumber={details.bank_account_number}
          status={status}
          estimatedDuration={props.estimatedFiatWithdrawalDurations?.[details.bank_name ?? '']}
          onClick={() => props.handleSelect(account)}
          handleDelete={how => props.handleDelete({ ...how, id, currency, withdrawalType })}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 8 } });
