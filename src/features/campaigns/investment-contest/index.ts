/** The investment contest: what it is, who leads, and the way to sign up. */
import type { PageModule } from '@/navigation';
import { investmentContestFeature } from './feature';

export { InvestmentContestPage as default } from './InvestmentContestPage';
export const features = [investmentContestFeature];
export const words: PageModule['words'] = ['campaigns'];
