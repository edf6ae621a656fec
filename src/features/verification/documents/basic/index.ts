/** The first papers that people prove themselves with: an ID, a photo of their face, and what stands on the ID. */
import type { PageModule } from '@/navigation';
import { livenessFeature } from '../../liveness';
import { withShareKycResult } from '../../share-kyc';
import { uploadDocumentFeature } from '../upload';
import { documentWizardFeature, withBannedWarningPage } from '../wizard';
import { BasicDocumentWizard } from './BasicDocumentWizard';
import { basicDocumentsFeature } from './feature';

export { subscribeUserBasicDocStatusVerified, unsubscribeUserBasicDocStatusVerified } from './actions';
export { KycFlowSteps } from './KycFlowSteps';

export const VerifyBasicDocuments = withShareKycResult(withBannedWarningPage(BasicDocumentWizard));
export default VerifyBasicDocuments;

export const features: PageModule['features'] = [
  basicDocumentsFeature,
  documentWizardFeature,
  uploadDocumentFeature,
  livenessFeature,
];
export const words: PageModule['words'] = ['verification', 'coreStatuses', 'p2pTrading'];
export const scrolls = true;
