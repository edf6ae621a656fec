/** The funds that coins can earn in. */
import type { PageModule } from '@/navigation';
import { earnFundMoneyFeature } from '../fund-money';
import { loadEarnFunds } from './actions';
import { earnFundsFeature } from './feature';

export { EarnLanding as default } from './EarnLanding';
export const features = [earnFundsFeature, earnFundMoneyFeature];
export const words: PageModule['words'] = ['invest', 'wallet'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadEarnFunds({ refreshingScreen });
