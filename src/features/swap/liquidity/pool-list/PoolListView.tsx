/*
 * Lays out the search field, the pool table and the questions below it. What somebody types
 * reaches the container's state only after a pause; the new text, or a turned sort order, then
 * gives new filters, which go down to the table together with onLoad.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsScreenRefreshing } from '@/core/app-state';
import { useDebounce } from '@/core/hooks';
import type { LoadedList } from '@/navigation';
import { SearchInput } from '@/ui/classic/SearchInput';
import { Card } from '@/ui/kit/Card';
import type { ListedPool } from '../records';
import { PoolFaq } from './PoolFaq';
import { PoolTable } from './PoolTable';

interface Props extends Pick<LoadedList, 'meta' | 'error' | 'onLoad'> {
  ammPools: ListedPool[];
  loading: boolean;
  sortOrder: 'asc' | 'desc';
  setSortOrder(order: 'asc' | 'desc'): void;
  searchText: string;
  setSearchText(text: string): void;
}

/** In ms: a search begins when somebody pauses. */
const PAUSE = 500;

export const PoolListView = memo(function PoolListView(props: Props) {
  const { ammPools, meta, loading, error, onLoad, sortOrder, setSortOrder, searchText, setSearchText } = props;
  // During a refresh the table is told that nothing loads, so an empty list does not turn into a
  // skeleton meanwhile.
  const isRefreshing = useIsScreenRefreshing('AMM_POOL_SCREEN');
  const search = useDebounce(setSearchText, PAUSE);
  // Memoised so that the object changes only with the order or the text; otherwise each render
  // would hand down filters that look new by identity.
  const filters = useMemo(() => ({ sortField: 'apr', sortOrder, searchText }), [sortOrder, searchText]);
  return (
    <View testID="amm-pools" style={styles.page}>
      <Card size="lg" style={styles.card}>
        <View style={styles.search}>
          <SearchInput sm testID="search-amm-pools" controlledValue={searchText} onChangeText={search} />
        </View>
        <PoolTable
          {...{ ammPools, meta, error, filters, onLoad }}
          loading={loading && !isRefreshing}
          onAprSort={() => setSortOrder(sortOrder === 'desc' ? 'asc' : 'desc')}
        />
      </Card>
      <PoolFaq />
    </View>
  );
});

const styles = StyleSheet.create({ page: { gap: 4 }, card: { gap: 12 }, search: { width: '100%', maxWidth: 360 } });
