/*
 * Draws one coin of the phone's list, with its name, chart and price, and dispatches its code when
 * pressed. The coin comes in as a prop, while the currency and the ask price are looked up here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { later } from '@/ui/shared/later';
import { coinListItemClick } from '../actions';
import { CoinPrice } from '../CoinPrice';
import { useAskPriceCoinPair } from '../prices';
import type { ListedCoin } from '../records';
import { selectSelectedFiat } from '../slice';
import { columns } from './columns';

/**
 * The chart's code is imported apart from the row's. Its column takes its width from
 * `columns.chart`, so name and price keep their places when the chart appears.
 */
const CoinChart7Days = later(async () => (await import('../CoinChart7Days')).CoinChart7Days, null);

/** A coin with its last seven days and its price. */
export const ListItem = withComponentMemo(({ coin: { coin, coinPair, priceChange } }: { coin: ListedCoin }) => {
  const dispatch = useDispatch();
  // Read from the store, so a change of currency redraws the row even though its coin is the same.
  const fiatCurrency = useSelector(selectSelectedFiat);
  // Prices are kept under the currency's code in capitals, as the lookup in HomeCoinList shows;
  // the chart and CoinPrice get the code as the store has it.
  const askPrice = useAskPriceCoinPair(coinPair, fiatCurrency.toUpperCase());
  return (
    <Pressable
      testID={`coin-list-item-${coin}`}
      role="link"
      onPress={() => dispatch(coinListItemClick(coin))}
      style={[columns.row, styles.line]}
    >
      <View style={columns.coin}>
        <CoinIconWithText icon={coin} size={28} spacing="md">
          <View style={styles.words}>
            <VText type="l3" bold>
              {displayCurrency(coin)}
            </VText>
            <VText type="l5" color="text500" numberOfLines={1}>
              {displayCurrencyName(coin)}
            </VText>
          </View>
        </CoinIconWithText>
      </View>
      <View style={columns.chart}>
        <CoinChart7Days coinPair={coinPair} fiatCurrency={fiatCurrency} />
      </View>
      <View style={columns.price}>
        <CoinPrice coin={coin} askPrice={askPrice} fiatCurrency={fiatCurrency} priceChange={priceChange} />
      </View>
    </Pressable>
  );
}, 'ListItem');

/**
 * The height of a line must stay equal to what `heightOf` gives for COIN_ITEM, or the height
 * reserved in HomeCoinListView no longer fits.
 */
const styles = StyleSheet.create({
  line: { height: 56, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  words: { flexShrink: 1 },
});
