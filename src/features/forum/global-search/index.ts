/** One field for everything: coins to trade, to swap and to buy, and what the forum says. */
import { marketFeature } from '@/core/market/feature';
import type { Feature } from '@/core/store';
import { coinListFeature } from '@/features/p2p/offers/coin-list';
import { swapFormSlice } from '@/features/swap/quote/form/state';
import type { PageModule } from '@/navigation';
import { globalSearchFeature } from './feature';

export { BackBtn } from './field/BackBtn';
export { GlobalSearchInput } from './field/GlobalSearchInput';
export { GlobalSearchContainer as default } from './GlobalSearchContainer';

export const features: Feature[] = [marketFeature, coinListFeature, { slices: [swapFormSlice] }, globalSearchFeature];
export const words: PageModule['words'] = ['forum'];
export const scrolls = true;
