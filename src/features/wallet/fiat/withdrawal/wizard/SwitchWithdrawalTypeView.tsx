/*
 * Shows the payout types as a translated choice; the parent holds the selected one and learns of a
 * change through `switchWithdrawalType`.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { VText } from '@/ui/kit/VText';

/**
 * Also the type that the withdrawal form starts with when the location names none.
 */
export const BANK_TRANSFER = 'bank_transfer';

interface SwitchWithdrawalTypeViewProps {
  withdrawalTypes: string[];
  /**
   * Undefined or an empty string shows `BANK_TRANSFER` as the value.
   */
  selectedWithdrawalType?: string;
  switchWithdrawalType(type: string): void;
}

/** The ways to be paid out. */
export const SwitchWithdrawalTypeView = (props: SwitchWithdrawalTypeViewProps) => (
  <View style={styles.types}>
    <VText bold>{translate('select_withdrawal_type')}</VText>
    <InlineSelect
      testID="withdrawal-type"
      items={props.withdrawalTypes.map(type => ({ value: type, label: translate(type) }))}
      value={props.selectedWithdrawalType || BANK_TRANSFER}
      onChange={props.switchWithdrawalType}
    />
  </View>
);

const styles = StyleSheet.create({ types: { gap: 8 } });
