/** The page that proves a bank account. */
import { fileUploadFeature } from '@/core/file-upload';
import type { PageModule } from '@/navigation';
import { profileFeature } from '@/p2p/offers/profile/feature';
import { bankVerificationFeature } from './feature';

export { BankVerificationPage as default } from './BankVerificationPage';

/**
 * Three features go with the page: its own, and those of the profile and of file uploads, which
 * are defined elsewhere and only imported here.
 */
export const features: PageModule['features'] = [bankVerificationFeature, profileFeature, fileUploadFeature];
export const words: PageModule['words'] = ['identity', 'statuses', 'trading'];
export const scrolls = true;
