/*
 * Draws the ways to deposit as one column: the plain methods, then the bank accounts already
 * linked, then the entry for linking another. A press hands the whole record to onSelect, so the
 * parent gets the same object that the list holds. A newly linked account goes to the store
 * instead, and comes back through availableMethods as one more row that still has to be pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { addStitchLinkedAccount } from './actions';
import { generateDataTestId, getBankIconForMethod, getDepositValue, translatedDepositText } from './depositMethod';
import { useDrawing } from './drawing';
import { LinkBankAccount } from './LinkBankAccount';
import type { AvailableMethods, DepositOption, StitchLinkedAccount } from './records';
import type { DepositToLinkFor } from './stitch';

interface SelectDepositMethodsProps extends DepositToLinkFor {
  availableMethods: AvailableMethods;
  onSelect(method: DepositOption): void;
}

/** The ways to deposit, and the bank accounts from which the money can be fetched. */
export const SelectDepositMethods = withComponentMemo((props: SelectDepositMethodsProps) => {
  const { availableMethods, onSelect, fiatAmount, currency } = props;
  const { depositOptions, stitchLinkedAccounts, stitchSupportedBanks } = availableMethods;
  const { Choice, Words } = useDrawing();
  const dispatch = useDispatch();
  // Matched by object identity below. Adding an account to the store keeps the existing objects,
  // so the mark stays; a new answer from the server brings new objects, and no row is marked until
  // the next press.
  const [chosen, setChosen] = useState<StitchLinkedAccount>();
  // Only linked accounts go through here and carry a mark; a plain method calls onSelect directly.
  const choose = (account: StitchLinkedAccount) => {
    setChosen(account);
    onSelect(account);
  };
  return (
    <View style={styles.list}>
      {depositOptions.map(option => (
        <Choice
          key={getDepositValue(option)}
          testID={generateDataTestId(option)}
          icon={getBankIconForMethod(option)}
          title={translatedDepositText(option)}
          onPress={() => onSelect(option)}
        />
      ))}
      {stitchLinkedAccounts.length > 0 && <Words bold>{translate('deposit_linked_accounts')}</Words>}
      {stitchLinkedAccounts.map(account => (
        <Choice
          key={account.id}
          testID={`linked-account-${account.id}`}
          icon={getBankIconForMethod(account)}
          title={account.bank_name}
          note={`•••• ${account.account_number}`}
          isChosen={account === chosen}
          onPress={() => choose(account)}
        />
      ))}
      {stitchSupportedBanks.length > 0 && (
        <LinkBankAccount
          {...{ fiatAmount, currency }}
          banks={stitchSupportedBanks}
          onLinked={account => dispatch(addStitchLinkedAccount(account))}
        />
      )}
    </View>
  );
}, 'SelectDepositMethods');

const styles = StyleSheet.create({ list: { gap: 8 } });
