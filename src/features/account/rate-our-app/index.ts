/** Sends whoever wants to review the app to its store. */
import type { PageModule } from '@/navigation';
import { watchRateOurApp } from './routine';

export { RateOurAppPage as default } from './RateOurAppPage';

export const features = [{ routines: { rateOurApp: watchRateOurApp } }];
export const words: PageModule['words'] = ['account'];
