/** One request to the lending pool. */
import type { PageModule } from '@/navigation';
import { lendingAssetListFeature } from '../feature';
import { lendingTransactionDetailFeature } from './feature';

export { TransactionDetailContainer as default } from './TransactionDetailContainer';

/**
 * The asset list comes along because `TransactionDetailView` looks up the loan-to-value ratio of
 * the request's currency there.
 */
export const features: PageModule['features'] = [lendingAssetListFeature, lendingTransactionDetailFeature];
export const words: PageModule['words'] = ['invest', 'navigationPhone', 'wallet'];
