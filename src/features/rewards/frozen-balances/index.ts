/*
 * Gives the navigation the page as default export, along with the features it runs on and the
 * groups of words it uses.
 */
import type { PageModule } from '@/navigation';
import { firstTradeBonusFeature } from '../reward-guides/first-trade-bonus/feature';
import { frozenBalancesFeature } from './feature';

export { FrozenBalancesPage as default } from './FrozenBalancesPage';
export const features: PageModule['features'] = [frozenBalancesFeature, firstTradeBonusFeature];
export const words: PageModule['words'] = ['rewards', 'rewardsGifts', 'verification'];
