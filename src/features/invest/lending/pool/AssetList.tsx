/*
 * Shows the pool's coins under a choice of supply or borrow and a search box. The tab, search text
 * and sort order live in the store, so a change made in these controls comes back through the
 * selector, and filterAndSortCoinList works out the rows afresh. Failure, loading and the list
 * each have their own branch, and a failure can stand above coins that were loaded before.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { SearchInput } from '@/ui/classic/SearchInput';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadLendingReserves, updateFilterAndSort } from '../actions';
import { lendingAssetList } from '../slice';
import { filterAndSortCoinList } from './filterAndSortCoinList';
import { LendingTypeSelectionHeader } from './LendingTypeSelectionHeader';
import { ListHeader } from './ListHeader';
import { ListItem } from './ListItem';

/** The coins of the pool, with what each brings or costs. */
export function AssetList() {
  const dispatch = useDispatch();
  const { error, activeTab, ...list } = useSelector(lendingAssetList.select);
  const { lendingAssetListMap: reserves, filterCoin } = list;
  const isThere = Object.keys(reserves).length > 0;
  // The tab goes in as lendingType, which picks the rate to sort by.
  const found = filterAndSortCoinList({ ...list, lendingType: activeTab });
  return (
    <View style={{ gap: 12 }}>
      <LendingTypeSelectionHeader />
      <SearchInput
        sm
        controlledValue={filterCoin}
        onChangeText={text => void dispatch(updateFilterAndSort({ filterCoin: text }))}
      />
      {error && <LoadFailed message={error} isPart={isThere} onReload={() => void dispatch(loadLendingReserves())} />}
      {!isThere && !error && <Skeleton rows={4} rowHeight={64} />}
      {isThere && (
        <View>
          <ListHeader />
          {found.map(currency => {
            // Looked up by the code inside the record, so the map's key must equal the reserve's
            // currency, or the row is left out.
            const reserve = reserves[currency];
            return reserve && <ListItem key={currency} reserve={reserve} />;
          })}
          {found.length === 0 && <EmptyBox title={translate('generic_empty')} />}
        </View>
      )}
    </View>
  );
}
