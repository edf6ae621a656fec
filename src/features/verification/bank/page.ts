/** The page that proves a bank account. */
import { fileUploadFeature } from '@/core/file-upload';
import { profileFeature } from '@/features/p2p/offers/profile/feature';
import type { PageModule } from '@/navigation';
import { bankVerificationFeature } from './feature';

export { BankVerificationPage as default } from './BankVerificationPage';

/**
 * Besides this folder's own feature, the page takes the profile of p2p offers and the file upload,
 * by which a proof gets the address sent with the account.
 */
export const features: PageModule['features'] = [bankVerificationFeature, profileFeature, fileUploadFeature];
export const words: PageModule['words'] = ['verification', 'coreStatuses', 'p2pTrading'];
export const scrolls = true;
