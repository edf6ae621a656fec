/*
 * Shows a coin's ask and bid from useMarketRates as two small right-aligned lines, both written by
 * one local helper so that they keep the same format.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount, isFiatToken } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useMarketRates } from '../useMarketRates';

/** What a coin costs and brings here, where there is no room for more. */
export function BothRates({ coin }: { coin: string }) {
  const { ask, bid, currency } = useMarketRates(coin);
  // One missing rate hides both lines, and so does a fiat token. The return comes after the hook,
  // which must run on every render.
  if (isFiatToken(coin) || !ask || !bid) return null;
  const line = (label: string, rate: typeof ask) => (
    <VText type="l5" color="text500" align="right" style={styles.figures}>
      {`${beforeValue(label)}${formatFiatAmount(rate, currency, { coinCurrency: coin, unitFormat: 'unit' })}`}
    </VText>
  );
  return (
    <View>
      {line(translate('info_ask'), ask)}
      {line(translate('info_bid'), bid)}
    </View>
  );
}

const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
