import { StyleSheet, View } from 'react-native';
import { formatUniAmount, getCoinRatePrecision, toLowerCase } from '@/core/amounts';
import { type ExchangeReference, useExchangeRateByExchange } from '@/core/market';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';

interface Props {
  coin: string;
  /** Under which the market has its price. */
  coinExchange: ExchangeReference;
  oneDayChange?: number;
}

/** What a coin costs now, in USDT. Where there is no room for a column of its own, with its change. */
export function PriceView({ coin, coinExchange, oneDayChange }: Props) {
  const rate = useExchangeRateByExchange(coinExchange);
  const isLgScreen = useLgScreen();
  const precision = getCoinRatePrecision({ sourceCoin: toLowerCase(coin), destinationCoin: 'usdt' });
  return (
    <View testID="coin-price" style={styles.price}>
      <VText type={isLgScreen ? 'l2' : 'l3'} bold align="right" style={styles.figures}>
        {rate === undefined ? '--' : formatUniAmount(rate, 'usdt', { precision, stripInsignificantZeros: true })}
      </VText>
      {!isLgScreen && oneDayChange !== undefined && (
        <PriceChangeDisplayer percentageOfChange={oneDayChange} textSize={14} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { alignItems: 'flex-end' },
  figures: { fontVariant: ['tabular-nums'] },
});
