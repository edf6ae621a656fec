/*
 * Gives the navigation what it needs for the pool page: the component, its features, its words and
 * a way to refresh. Refreshing depends on the group in the address and repeats the load with what
 * the slices remember.
 */
import { marketFeature } from '@/core/market/feature';
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { loadAmmPools, poolListFeature, poolListSlice } from '../pool-list';
import { liquidityHistory, liquidityHistoryFeature, loadAmmPositions } from '../position-history';
import { groupOf, PER_PAGE } from './groups';

export { PoolPage as default } from './PoolPage';
export const features: PageModule['features'] = [marketFeature, poolListFeature, liquidityHistoryFeature];
export const words: PageModule['words'] = ['swap', 'navigationPhone'];
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) => {
  if (groupOf(params) === 'amm-position-history') {
    // The tab and page in view are asked for again, so a refresh does not throw the user back to
    // the first page.
    const { tabStatus, ammPositionInfo } = liquidityHistory.select(getState());
    return loadAmmPositions({
      tabStatus,
      page: ammPositionInfo.meta.current_page,
      perPage: PER_PAGE,
      refreshingScreen,
    });
  }
  // The form for adding liquidity comes here too. What is remembered in `wanted` goes over the
  // default page size, and refreshingScreen over both.
  return loadAmmPools({ perPage: PER_PAGE, ...poolListSlice.select(getState()).wanted, refreshingScreen });
};
