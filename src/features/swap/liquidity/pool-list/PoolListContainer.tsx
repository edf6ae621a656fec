/*
 * Joins the pool list in the store to its view. Sort order and search text live here as local
 * state, while pools, loading and error come from the slice. The view asks for pools through
 * onLoad, which adds the page size and dispatches the load.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { loadAmmPools, type PoolFilters } from './actions';
import { PoolListView } from './PoolListView';
import { poolListSlice } from './slice';

/** Every pool of the exchange, to find the one that is worth most to somebody. */
export function PoolListContainer({ perPage }: { perPage: number }) {
  const dispatch = useDispatch();
  const [sortOrder, setSortOrder] = useState<'asc' | 'desc'>('desc');
  const [searchText, setSearchText] = useState('');
  const { ammPools, meta, loading, error } = useSelector(poolListSlice.select);
  // The empty dependency list logs a visit per mount, not per render.
  useEffect(() => sendEventLog('pool_visit_pool_page'), []);
  return (
    <PoolListView
      {...{ ammPools, meta, loading, error, sortOrder, setSortOrder, searchText, setSearchText }}
      onLoad={(parameters: PoolFilters & { page?: number } = {}) =>
        void dispatch(loadAmmPools({ ...parameters, perPage }))
      }
    />
  );
}
