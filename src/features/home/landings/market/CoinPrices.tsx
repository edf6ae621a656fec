/*
 * Draws a wrapping, centred row of coins, each with its name above its current ask price. The list
 * only hands out coin and colour; every Price looks up its own rate.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrencyName, getDisplayPrice } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { VText } from '@/ui/kit/VText';

/** What people here pay for a coin now, in their own money. */
export const CoinPrices = ({ coins, color = 'white' }: { coins: string[]; color?: 'white' | 'text900' }) => (
  <View style={styles.list}>
    {coins.map(coin => (
      <Price key={coin} coin={coin} color={color} />
    ))}
  </View>
);

/**
 * A component of its own because it calls hooks: called inside the `map`, their number would
 * change with the length of `coins`, which React forbids. Two dashes stand in while there is no
 * price text.
 */
function Price({ coin, color }: { coin: string; color: 'white' | 'text900' }) {
  const { ask } = useBidAskAdsRate(undefined, coin);
  const money = useServerEnv('current_currency', '');
  return (
    <View testID={`price-${coin}`}>
      <VText type="l4" color={color}>
        {displayCurrencyName(coin)}
      </VText>
      <VText type="h5" color={color} style={styles.figures}>
        {getDisplayPrice(ask, coin, money) || '--'}
      </VText>
    </View>
  );
}

/**
 * Tabular figures are equally wide, so a price does not jitter as its digits change.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 40, rowGap: 16 },
  figures: { fontVariant: ['tabular-nums'] },
});
