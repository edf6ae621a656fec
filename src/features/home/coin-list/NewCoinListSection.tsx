/*
 * Puts together the home page's price list: tabs, header, rows, and what stands in for rows that
 * are missing or still folded. The open tab and its coins come from one hook, and a second hook
 * takes those coins and gives back the ones to show. The effect below folds the list again when
 * the coins become others.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fetchAmmPoolStates } from '@/core/market/actions';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { CoinList } from './CoinList';
import { CoinListHeader } from './CoinListHeader';
import { ROW_HEIGHT } from './columns';
import { SLICED_COIN_NUMBER } from './limits';
import { coinListSlice } from './slice';
import { useExpandableCoins } from './useExpandableCoins';
import { useFreshPrices } from './useFreshPrices';
import { useHomePageCoinList } from './useHomePageCoinList';

// The prices are what people came for; tabs and menu have their place and come a moment later.
const CoinListNav = later(async () => (await import('./CoinListNav')).CoinListNav, null);
const NoCoins = later(async () => (await import('./NoCoins')).NoCoins, null);

/** What coins cost today, on the home page. */
export function NewCoinListSection() {
  const dispatch = useDispatch();
  const { reload } = useFreshPrices();
  // Selects the error alone, so that other changes in the slice do not redraw the section through
  // this line.
  const error = useSelector((state: RootState) => coinListSlice.select(state).error);
  const [coins, tab, openTab] = useHomePageCoinList();
  const [isExpanded, setExpanded, shown, showAll] = useExpandableCoins(coins, SLICED_COIN_NUMBER);
  // False while the coins are still unknown. Exactly `SLICED_COIN_NUMBER` coins count as short,
  // because a button would have nothing more to show.
  const isShort = coins !== undefined && coins.length <= SLICED_COIN_NUMBER;
  // Prices change every minute: only other coins are another list.
  const names = coins?.map(({ coin }) => coin).join();
  // `names` is a string such as `BTC,ETH`, compared by its value: new prices for the same coins
  // leave an opened list open, while another tab, coin or order folds it. A short list counts as
  // expanded from the start.
  useEffect(() => setExpanded(isShort), [tab, names, isShort, setExpanded]);
  useEffect(() => void dispatch(fetchAmmPoolStates()), [dispatch]);
  // Without coins the skeleton shows until an error comes. `NoCoins` stands for two cases: a
  // failure before any coins, which passes the error on, and an empty list, which passes `null`.
  // An error beside loaded coins leaves the rows on the screen.
  return (
    <View style={styles.card}>
      <Container testID="new-coin-list-section">
        <View style={styles.nav}>
          <CoinListNav onTabChange={openTab} />
        </View>
        <CoinListHeader forLandingPage />
        <CoinList coins={shown} forLandingPage />
        {!coins && !error && <Skeleton rows={SLICED_COIN_NUMBER} rowHeight={ROW_HEIGHT} />}
        {!coins?.length && (error || coins) && <NoCoins error={coins ? null : error} onReload={reload} />}
        {shown && !isExpanded && !isShort && (
          <View style={styles.more}>
            <Button
              testID="view-all-coins"
              type="light"
              title={translate('coin_list_label_view_all_coins')}
              right={<Icon name="right-open-big" size={14} color="primaryA" />}
              onPress={showAll}
            />
          </View>
        )}
      </Container>
    </View>
  );
}

/**
 * In `nav` the negative margin and the equal padding cancel out for the content, while the border
 * below reaches 16 further on both sides.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 4, backgroundColor: COLORS.white, paddingBottom: 12 },
  nav: {
    height: 60,
    justifyContent: 'center',
    marginHorizontal: -16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray200,
  },
  more: { alignItems: 'center', paddingTop: 12 },
});
