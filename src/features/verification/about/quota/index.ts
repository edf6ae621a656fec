/** What each level allows. */
import type { PageModule } from '@/navigation';

export { BuyingLimits } from './BuyingLimits';
export { KycQuotaPage as default } from './KycQuotaPage';
export { YourVerifiedLevel } from './YourVerifiedLevel';

export const scrolls = true;
/**
 * The word group this page asks for, the same one the alerts load before they appear.
 */
export const words: PageModule['words'] = ['verification'];
