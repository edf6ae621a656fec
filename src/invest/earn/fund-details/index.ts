/** One fund, with what its reader has in it. */
import type { PageModule } from '@/navigation';
import { earnFundMoneyFeature } from '../fund-money';
import { loadEarnFundDetails } from './actions';
import { earnFundDetailsFeature } from './feature';

export { EarnFundDetailsPage as default } from './EarnFundDetailsPage';
/**
 * Both features belong to the page: one for the fund, one for moving money in and out.
 */
export const features = [earnFundDetailsFeature, earnFundMoneyFeature];
export const words: PageModule['words'] = ['invest', 'wallet'];
/**
 * Takes the fund's id from the route, so the fund on view is the one loaded again.
 */
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadEarnFundDetails({ id, refreshingScreen });
