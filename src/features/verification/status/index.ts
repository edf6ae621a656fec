/** The page that tells how far somebody has come with proving who they are. */
import type { PageModule } from '@/navigation';
import { bankVerificationFeature } from '../bank/feature';
import { watchKycRating } from './rating';

export { KycStatusPage as default } from './KycStatusPage';

export const features: PageModule['features'] = [bankVerificationFeature, { routines: { watchKycRating } }];
export const words: PageModule['words'] = ['verification', 'coreStatuses'];
export const scrolls = true;
