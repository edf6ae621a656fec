import type { Feature } from '@/core/store';
import { uploadDocumentFeature } from '@/features/verification/documents/upload';
import type { PageModule } from '@/navigation';
import { unblockRequestFeature } from './feature';

/** For whose balance is blocked: a selfie shows the support team that it is their own. */
export { CreateUnblockBalanceRequest as default } from './CreateUnblockBalanceRequest';
export const features: Feature[] = [unblockRequestFeature, uploadDocumentFeature];
export const words: PageModule['words'] = ['wallet', 'verification'];
