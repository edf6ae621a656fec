import { type Feature, untilLogout } from '@/core/store';
import { watchAccountVerifyDocumentWizard } from './routine';
import { verifyDocumentWizard } from './slice';

export const documentWizardFeature: Feature = {
  slices: [verifyDocumentWizard],
  routines: { watchAccountVerifyDocumentWizard: untilLogout(watchAccountVerifyDocumentWizard) },
};
