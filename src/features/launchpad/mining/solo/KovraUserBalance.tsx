/*
 * Shows the user's balance next to the switch that hides balances. Until the figures are analysed
 * the text is '--', and after that it is whatever renderHideBalance makes of the number.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { renderHideBalance } from '@/core/accounts/hiding';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';
import { miningKovraSlice, selectIsAnalysed } from '../slice';

export function KovraUserBalance() {
  const { kovraUserBalance = 0 } = useSelector(miningKovraSlice.select);
  // Without this, a balance that is still missing would be drawn from the default of 0 and look
  // like an empty account.
  const isKnown = useSelector(selectIsAnalysed);
  const balance = renderHideBalance(kovraUserBalance, 'kovra', { unitFormat: 'unit' });
  return (
    <View testID="kovra-user-balance">
      <View style={styles.line}>
        <VText color="text600">{translate('kovra_balance')}</VText>
        <HideBalancesSwitch color="text600" />
      </View>
      <VText type="d4">{isKnown ? balance : '--'}</VText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
