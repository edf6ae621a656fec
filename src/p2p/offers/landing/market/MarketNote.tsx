/*
 * Draws one line with the number of offers on the left and the worth of one coin on the right. The
 * two halves find their own figures and may each be empty, independently of the other.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount, multiply } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useExchangeRate } from '@/core/market';
import { VText } from '@/ui/kit/VText';
import type { BoardProps } from './board';
import { OffersCount } from './OffersCount';

/** How many offers there are, and what the coin is worth elsewhere, to compare with. */
export const MarketNote = ({ market }: Pick<BoardProps, 'market'>) => (
  <View style={styles.row}>
    <OffersCount market={market} />
    <Worth coin={market.coin} />
  </View>
);

function Worth({ coin }: { coin: string }) {
  const dollars = useExchangeRate(coin);
  const currency = useServerEnv('current_currency', '');
  const dollarWorth = useServerEnv('currency_rates')?.[currency];
  // A missing or zero rate hides the worth, so no line with a worth of zero appears.
  if (!dollars || !dollarWorth) return null;
  const worth = formatFiatAmount(multiply(dollars, dollarWorth), currency, {
    coinCurrency: coin,
    unitFormat: 'symbol',
  });
  return (
    <VText type="l4" color="text500" style={styles.worth}>
      {`1 ${displayCurrency(coin)} ≈ ${worth}`}
    </VText>
  );
}

/**
 * The automatic left margin keeps the worth at the right edge even when OffersCount draws nothing;
 * space-between alone would move a single child to the left.
 */
const styles = StyleSheet.create({
  // Keeps its height while the figures are on their way.
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, minHeight: 18, marginTop: 4 },
  worth: { marginLeft: 'auto', fontVariant: ['tabular-nums'] },
});
