/*
 * Shows the choice of withdrawal type, the accounts for that type and, below them, a problem if
 * there is one. It keeps no state: what is chosen comes in as props and changes through the
 * callbacks. The list is keyed by the type, so a switch mounts it anew.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { WithdrawalAccounts } from '../accounts/WithdrawalAccounts';
import { BANK_TRANSFER, SwitchWithdrawalTypeView } from './SwitchWithdrawalTypeView';

/**
 * A type has to be listed here to be offered.
 */
const withdrawalTypes = [BANK_TRANSFER];

/**
 * Whatever `WithdrawalAccounts` requires is required here too, and is passed on as it is.
 */
interface AccountsSelectionProps extends ComponentProps<typeof WithdrawalAccounts> {
  switchWithdrawalType(type: string): void;
  /** Nothing is sent before an account is chosen. */
  problem?: string;
}

/** How and where the user is paid. */
export const AccountsSelection = ({ switchWithdrawalType, problem, ...accounts }: AccountsSelectionProps) => (
  <Card style={styles.card}>
    <SwitchWithdrawalTypeView
      withdrawalTypes={withdrawalTypes}
      selectedWithdrawalType={accounts.withdrawalType}
      switchWithdrawalType={switchWithdrawalType}
    />
    <VText bold>{translate('fiat_withdrawal_to_account')}</VText>
    <WithdrawalAccounts key={accounts.withdrawalType} {...accounts} />
    {problem && (
      <View role="alert">
        <VText color="red500">{problem}</VText>
      </View>
    )}
  </Card>
);

const styles = StyleSheet.create({ card: { gap: 12 } });
