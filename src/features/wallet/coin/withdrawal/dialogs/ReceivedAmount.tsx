/*
 * Shows the amount in its own coin, and below it roughly what that is in USDT. Nothing is kept
 * here; both lines follow from the two props.
 */
import { StyleSheet, View } from 'react-native';
import { convertCoinAmountToUsdtAmount } from '@/core/accounts';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  amount: string;
  coinCurrency: string;
}

/** What arrives. */
export function ReceivedAmount({ amount, coinCurrency }: Props) {
  // NaN hides the second line but leaves the amount standing, while a worth of zero is still
  // shown. For 'usdt' the line would only repeat the amount.
  const worth = convertCoinAmountToUsdtAmount(amount, coinCurrency);
  return (
    <View style={styles.block}>
      <VText color="text600">{translate('withdrawal_you_receive')}</VText>
      <VText bold size={28} color="primaryA" align="center">
        {`${formatCoinAmount(amount, coinCurrency)} ${displayCurrency(coinCurrency)}`}
      </VText>
      {coinCurrency !== 'usdt' && !Number.isNaN(worth) && (
        <VText color="text600">{`≈ ${formatCoinAmount(worth, 'usdt', { unitFormat: 'unit' })}`}</VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: 4 } });
