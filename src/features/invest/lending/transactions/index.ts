/** Everything that the user asked of the lending pool, and what the pool had to do. */
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { getTransactions } from './actions';
import { lendingTransactionsFeature } from './feature';
import { lendingTransactions } from './slice';

export { LendingTransactionsPage as default } from './LendingTransactionsPage';

export const features: PageModule['features'] = [lendingTransactionsFeature];
export const words: PageModule['words'] = ['invest', 'navigationPhone'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) =>
  getTransactions.request({ page: lendingTransactions.select(getState()).meta.current_page, refreshingScreen });
