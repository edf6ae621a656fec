/** What somebody has put into a fund, and what they have taken out. */
import type { PageModule } from '@/navigation';
import { earnFundDetailsFeature } from '../fund';
import { earnTransactionsFeature } from './feature';

export { EarnTransactionsPage as default } from './EarnTransactionsPage';
export const features = [earnTransactionsFeature, earnFundDetailsFeature];
export const words: PageModule['words'] = ['invest', 'coreStatuses'];
