/** Questions and answers about proving who one is. */
import { frequentlyAskedQuestionsFeature } from '@/features/company/questions';
import type { PageModule } from '@/navigation';

export { KycFaqPage as default } from './KycFaqPage';

export const features: PageModule['features'] = [frequentlyAskedQuestionsFeature];
export const scrolls = true;
export const words: PageModule['words'] = ['verification'];
