/*
 * Puts the notices about a deposit above the rows that say where to pay. The chosen method is
 * state inside useDepositMethods; its switcher goes into stuffDepositData, so a new choice builds
 * the rows anew. The notices come from the deposit alone and stay the same whichever method is
 * chosen.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import type { FiatDeposit } from '../records';
import { stuffDepositData } from '../rows/stuffDepositData';
import { EmbeddedView } from './EmbeddedView';
import { isToStanbic } from './slowTransfer';
import { useDepositMethods } from './useDepositMethods';

/** Where the money has to go, how much it is and which message goes with it. */
export function FullDepositInfo({ deposit }: { deposit: FiatDeposit }) {
  const isP2pV2Published = useSelector(selectUserP2PV2Enabled);
  // Starts with pago_movil for a VES deposit that has a phone number; otherwise bank_transfer is
  // the only method.
  const depositMethodSwitcher = useDepositMethods(deposit);
  const rows = stuffDepositData({ deposit, depositMethodSwitcher, isP2pV2Published });
  return (
    <View testID="fiat-deposit-info" role="group" aria-label={translate('fiat_deposit_details')}>
      <View style={styles.notices}>
        {noticesOf(deposit).map(words => (
          <AlertSection key={words} type="warning" hideIcon hideCloseBtn content={words} />
        ))}
      </View>
      <EmbeddedView rows={rows} />
    </View>
  );
}

/**
 * Gives one to three notices, the general instruction last. From KCB to Stanbic Bank there are
 * three, from Stanbic Bank to itself two. The words serve as keys, so no two may be equal.
 */
function noticesOf(deposit: FiatDeposit) {
  const { from_bank_name: bank_name, fiat_deposit_details } = deposit;
  const suggested_bank_name = fiat_deposit_details?.bank_name;
  // Both names must be known for a difference to count, and they are compared exactly, case
  // included.
  const isOther = bank_name && suggested_bank_name && bank_name !== suggested_bank_name;
  return [
    // The bank that the user chose takes no money now.
    ...(isOther ? [translate('mesh_bank_name_failed_auto_suggestion', { bank_name, suggested_bank_name })] : []),
    ...(isToStanbic(deposit) ? [translate('deposit_stanbic_notice_message')] : []),
    translate('fiat_deposit_instruction'),
  ];
}

const styles = StyleSheet.create({ notices: { gap: 8, padding: 12 } });
