/*
 * Draws the line above an article's title: source and age on one side, and the codes of its coins
 * on the other if they are given.
 */
import { StyleSheet, View } from 'react-native';
import { timeAgo } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { type ChangeCoin, CoinCurrenciesList } from './CoinCurrenciesList';

interface Props {
  source: string;
  /**
   * Unix seconds. 0 counts as unknown, just like undefined, and then no age is shown.
   */
  publishedAt?: number;
  /**
   * Left out where the codes are not wanted, as in the dialog; the line then ends after the age.
   */
  coinCurrencies?: string[];
  handleCoinChange?: ChangeCoin;
}

/** Null when nobody knows the time. */
export const formatToFromNowTime = (unixSeconds?: number) => (unixSeconds ? timeAgo(unixSeconds) : null);

/** Who published an article, how long ago, and about which coins. */
export const CoinArticleHeader = ({ source, publishedAt, coinCurrencies, handleCoinChange }: Props) => (
  <View style={styles.line}>
    <View style={styles.origin}>
      <VText>{source}</VText>
      <VText color="text500">{formatToFromNowTime(publishedAt)}</VText>
    </View>
    {coinCurrencies && <CoinCurrenciesList coinCurrencies={coinCurrencies} handleCoinChange={handleCoinChange} />}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  origin: { flexDirection: 'row', flexGrow: 1, gap: 8 },
});
