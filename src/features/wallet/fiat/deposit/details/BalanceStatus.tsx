import { StyleSheet, View } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { FiatDeposit } from '../records';
import { wayOn } from './wayOn';

/** The money is there: the way on to what it was for. */
export function BalanceStatus({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const stateGo = useStateGo();
  const { title, testID, route } = wayOn(fiatDeposit);
  const { source, source_data } = fiatDeposit;
  const currency = toUpperCase(source_data?.coin_currency);
  return (
    <View testID="swap-balance-status" style={styles.status}>
      {source === 'quick_trade' && source_data?.trade_type && (
        <VText align="center" title={translate(`you_can_${source_data.trade_type}_currency_now`, { currency })} />
      )}
      <Button fullWidth testID={testID} title={translate(title)} onPress={() => stateGo(route)} />
    </View>
  );
}

const styles = StyleSheet.create({ status: { gap: 12 } });
