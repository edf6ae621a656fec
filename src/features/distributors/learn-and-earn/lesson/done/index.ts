/*
 * Offers the congratulation page as a page module, along with the features and words it names.
 */
import type { PageModule } from '@/navigation';
import { learnAndEarnFeature } from '../../feature';

export { CongratulationPage as default } from './CongratulationPage';
export const features: PageModule['features'] = [learnAndEarnFeature];
export const words: PageModule['words'] = ['distributors', 'coreStatuses'];
