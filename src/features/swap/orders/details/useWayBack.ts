import type { RouteAction } from '@/core/location/records';
import { useLocationQuery } from '@/navigation';
import { SWAP_BACK_PAGES } from '../../quote/rules';

/** The list that the order was opened from. */
export const useWayBack = (): RouteAction => ({
  type: useLocationQuery().backPage === SWAP_BACK_PAGES.wallet ? 'root.dashboard.wallets' : 'root.swapHistory',
});
