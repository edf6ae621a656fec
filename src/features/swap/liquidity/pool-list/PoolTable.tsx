/*
 * Decides between skeleton, nothing and the table, and draws the head and a row for each pool. The
 * screen width is read once here and given to the rows, so head and cells drop the same two
 * columns on a narrow screen. The APR heading only reports a press; the order itself is kept
 * further up and comes back in the filters.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { VTable } from '@/ui/classic/VTable';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { ListedPool } from '../records';
import { PoolRow } from './PoolRow';

interface Props extends LoadedList {
  ammPools: ListedPool[];
  filters: { sortField: string; sortOrder: 'asc' | 'desc'; searchText: string };
  onAprSort(): void;
}

/** The pools, page by page. A press on one begins a position in it. */
export const PoolTable = withLoading({ displayWhileLoading: true })(
  ({ ammPools, filters, loading, error, onAprSort }: Props) => {
    const isWide = useLgScreen();
    // Only an empty list gives way to the skeleton. On a new sort or search the slice keeps the
    // earlier pools, so their rows stay until the answer replaces them.
    if (ammPools.length === 0 && loading) return <Skeleton rows={8} rowHeight={64} />;
    // Nobody may believe that there are no pools only because the list did not come.
    if (ammPools.length === 0 && error) return null;
    return (
      <VTable fullWidth testID="pool-table">
        <VTable.Row>
          <VTable.Head flex={2}>{translate('pool')}</VTable.Head>
          {isWide && <VTable.Head align="right">{translate('pool_liquidity')}</VTable.Head>}
          {isWide && <VTable.Head align="right">{translate('pool_volume')}</VTable.Head>}
          <VTable.Head
            align="right"
            testID="sort-by-apr"
            sortable
            sorted={filters.sortOrder === 'desc' ? 'descending' : 'ascending'}
            onClick={onAprSort}
          >
            {translate('apr')}
          </VTable.Head>
        </VTable.Row>
        {ammPools.map(pool => (
          <PoolRow key={pool.id} pool={pool} isWide={isWide} />
        ))}
        {ammPools.length === 0 && <ListEmptyItem testID="no-pool-results" />}
      </VTable>
    );
  },
);
