/*
 * Shows the list's title beside a search field whose text lives in the store. Each change is
 * dispatched and comes back as the field's value; HomeCoinList reads the same `filterCoin` and
 * lets `findCoins` narrow the coins.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { later } from '@/ui/shared/later';
import { updateFilterAndSort } from '../actions';
import { coinListSlice } from '../slice';

// Nobody searches before the first prices are there.
const SearchInput = later(async () => (await import('@/ui/classic/SearchInput')).SearchInput, null);

/** What the list is, and a field to find a coin in it. */
export function ListSearchInputHeader() {
  const dispatch = useDispatch();
  const wanted = useSelector((state: RootState) => coinListSlice.select(state).filterCoin);
  // Only `filterCoin` is sent, so typing leaves the chosen order alone.
  return (
    <View style={styles.row}>
      <VText heading={2} type="h6" size={useLgScreen() ? 24 : 16} bold style={styles.title}>
        {translate('swing_coin_list')}
      </VText>
      <View style={styles.field}>
        <SearchInput
          id="searchCoin"
          testID="search-coin"
          sm
          controlledValue={wanted}
          onChangeText={text => dispatch(updateFilterAndSort({ filterCoin: text }))}
        />
      </View>
    </View>
  );
}

/**
 * The row's 60 must match `heightOf` for SEARCH_HEADER. The field has a fixed size, so the title
 * does not move when the input's code arrives.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 60 },
  title: { flex: 1 },
  field: { width: 150, height: 44 },
});
