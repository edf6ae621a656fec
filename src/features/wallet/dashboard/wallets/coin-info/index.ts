/*
 * Hands the navigation the page as default export, together with the feature and the words it
 * needs.
 */
import type { PageModule } from '@/navigation';
import { coinsListInfoFeature } from './feature';

export { CoinInfoView as default } from './CoinInfoView';
export const features: PageModule['features'] = [coinsListInfoFeature];
export const words: PageModule['words'] = ['wallet'];
