/*
 * Shows the user's KOVRA below a switch for hiding balances. The amount goes through
 * `renderHideBalance` instead of being printed directly; a plain number here would ignore the
 * switch.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { renderHideBalance } from '@/core/accounts/hiding';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';
import { miningKovraSlice } from '../slice';

export function KovraUserBalance() {
  // As long as the slice has no balance, undefined becomes 0, so a zero stands there instead of a
  // gap. The default does not replace null.
  const { kovraUserBalance = 0 } = useSelector(miningKovraSlice.select);
  return (
    <View testID="kovra-user-balance">
      <View style={styles.line}>
        <VText color="text600">{translate('kovra_balance')}</VText>
        <HideBalancesSwitch color="text600" />
      </View>
      <VText type="d4">{renderHideBalance(kovraUserBalance, 'kovra', { unitFormat: 'unit' })}</VText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
