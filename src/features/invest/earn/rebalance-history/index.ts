/** What a fund held each time that it was brought back into balance. */
import type { PageModule } from '@/navigation';
import { earnFundDetailsFeature } from '../fund';
import { loadEarnRebalanceRecords } from './actions';
import { earnRebalanceFeature } from './feature';

export { EarnRebalanceHistoryPage as default } from './EarnRebalanceHistoryPage';
export const features = [earnRebalanceFeature, earnFundDetailsFeature];
export const words: PageModule['words'] = ['invest'];
export const refresh: PageModule['refresh'] = ({ params: { fundId } }, refreshingScreen) =>
  loadEarnRebalanceRecords({ fundId, refreshingScreen });
