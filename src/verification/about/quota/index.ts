/** What each level allows. */
import type { PageModule } from '@/navigation';

export { KycQuotaPage as default } from './KycQuotaPage';
export { YourVerifiedLevel } from './YourVerifiedLevel';

/**
 * Typed by PageModule, so a change of that contract shows up here.
 */
export const words: PageModule['words'] = ['identity'];
