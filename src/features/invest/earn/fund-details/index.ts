/** One fund, with what its reader has in it. */
import type { PageModule } from '@/navigation';
import { earnFundDetailsFeature } from '../fund';
import { loadEarnFundDetails } from '../fund/actions';
import { earnFundMoneyFeature } from '../fund-money';

export { EarnFundDetailsPage as default } from './EarnFundDetailsPage';
/**
 * Both are needed: the money feature announces that holdings changed, and the details feature
 * answers by loading the fund again.
 */
export const features = [earnFundDetailsFeature, earnFundMoneyFeature];
export const words: PageModule['words'] = ['invest', 'wallet'];
/**
 * Refreshing uses the ordinary load, with the screen's name added.
 */
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadEarnFundDetails({ id, refreshingScreen });
