/** The swap page: one coin into another, at the market's price or at the user's own. */
import { marketFeature } from '@/core/market/feature';
import { cashbackCampaignsFeature } from '@/features/rewards/cashback-campaigns/feature';
import { vouchersFeature } from '@/features/rewards/vouchers/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '../create';
import { swapRateSlice } from '../swapRateSlice';
import { swapFormFeature } from './state';

export { SwapFormScreen as default } from './screen/SwapFormScreen';
export const features: PageModule['features'] = [
  marketFeature,
  swapFormFeature,
  swapCreateFeature,
  vouchersFeature,
  cashbackCampaignsFeature,
  { slices: [swapRateSlice] },
];
export const words: PageModule['words'] = ['swap', 'wallet', 'p2pTrading', 'coreStatuses'];
export const scrolls = true;
