/*
 * Offers one button that leads on from a deposit whose money has come and, for a quick trade, a
 * line above it saying what can be done now. The line depends on the present balance of the
 * wallet; the button is there regardless.
 */
import { StyleSheet, View } from 'react-native';
import { useCoinAccount } from '@/core/accounts';
import { toLowerCase, toUpperCase } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { arrivingOf, type FiatDeposit } from '../records';
import { wayOn } from './wayOn';

/** The money has come: the way on to what it was for. Who has spent it since isn't told what they can do with it. */
export function BalanceStatus({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const stateGo = useStateGo();
  const { title, testID, route } = wayOn(fiatDeposit);
  const { source, source_data } = fiatDeposit;
  const currency = toUpperCase(source_data?.coin_currency);
  const balance = exactly(useCoinAccount(toLowerCase(fiatDeposit.currency))?.available_balance);
  // Without a balance this is undefined and the line stays away. Equal amounts are enough: with
  // 100 arriving, a balance of 100 shows the line and 99 doesn't.
  const isThere = balance?.gte(exactly(arrivingOf(fiatDeposit)) ?? 0);
  return (
    <View testID="swap-balance-status" style={styles.status}>
      {isThere && source === 'quick_trade' && source_data?.trade_type && (
        <VText align="center" title={translate(`you_can_${source_data.trade_type}_currency_now`, { currency })} />
      )}
      <Button fullWidth testID={testID} title={translate(title)} onPress={() => stateGo(route)} />
    </View>
  );
}

const styles = StyleSheet.create({ status: { gap: 12 } });
