/** Documents for level 2: they prove that an ID is in the hands of its owner. */
import type { PageModule } from '@/navigation';
import { withShareKycResult } from '../../share-kyc';
import { uploadDocumentFeature } from '../upload';
import { documentWizardFeature, withBannedWarningPage } from '../wizard';
import { DocLevel2 } from './DocLevel2';
import { advancedDocumentsFeature } from './feature';

export { subscribeUserDocStatusChanged, unsubscribeUserDocStatusChanged } from './actions';
export { advancedDocumentsFeature } from './feature';

/**
 * The warning about a ban wraps the screen itself, and sharing the result wraps both.
 */
export const VerifyAdvancedDocuments = withShareKycResult(withBannedWarningPage(DocLevel2));
export default VerifyAdvancedDocuments;

/**
 * The fields read the wizard's slice for their codes and draw the upload control, so the page
 * brings those two features along with its own.
 */
export const features: PageModule['features'] = [
  advancedDocumentsFeature,
  documentWizardFeature,
  uploadDocumentFeature,
];
export const words: PageModule['words'] = ['verification', 'coreStatuses'];
export const scrolls = true;
