/** Lends a coin to the pool, borrows from it, takes a coin back or repays. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { lendingAssetListFeature } from '../feature';
import { myAssetListFeature } from '../my-assets/feature';
import { lendingFormFeature } from './feature';

export { LendingFormPage as default } from './LendingFormPage';

export const features: PageModule['features'] = [
  marketFeature,
  lendingAssetListFeature,
  myAssetListFeature,
  lendingFormFeature,
];
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
