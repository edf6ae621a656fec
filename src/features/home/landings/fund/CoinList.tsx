/*
 * Asks for the coins when it appears and shows them as cards, grouped for the width of the screen.
 * The request only fills the store; the map read from there brings the coins in with a later
 * render, and the groups are made anew from its keys.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAltcoinListMap } from '@/features/invest/investments/coins';
import { fetchAltcoinListData } from '@/features/invest/investments/coins/actions';
import { useLgScreen } from '@/ui/kit/config/screens';
import { FundCoinCard } from './FundCoinCard';
import { groupCoins } from './groupCoins';

/** Some of the coins that one can save in. */
export function CoinList() {
  const dispatch = useDispatch();
  // An effect may return only a cleanup function, so void drops what dispatch returns.
  useEffect(() => void dispatch(fetchAltcoinListData()), [dispatch]);
  const altcoins = useAltcoinListMap();
  const groups = useMemo(() => groupCoins(Object.keys(altcoins)), [altcoins]);
  return <FundCoinListView {...groups} />;
}

/** Two columns of lines where there is room; else cards, two in a row. */
const FundCoinListView = ({ mirrorEightCoins, mirrorTwoCoins }: ReturnType<typeof groupCoins>) =>
  useLgScreen() ? (
    <View style={styles.row}>
      {mirrorEightCoins.map((coins, at) => (
        <View key={at} style={styles.column}>
          {coins.map(coin => (
            <FundCoinCard key={coin} coin={coin} layout="horizontal" />
          ))}
        </View>
      ))}
    </View>
  ) : (
    <View style={styles.rows}>
      {mirrorTwoCoins.map(coins => (
        <View key={coins[0]} style={styles.row}>
          {coins.map((coin, at) => (
            <View key={at} style={styles.column}>
              {coin && <FundCoinCard coin={coin} layout="vertical" />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );

/**
 * Columns share the width equally. A row whose second place is empty still has two of them, so its
 * single card stays half as wide.
 */
const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 12 },
});
