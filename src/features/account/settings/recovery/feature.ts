import type { Feature } from '@/core/store';
import { uploadDocumentFeature } from '@/features/verification/documents/upload';
import { feedbackFeature } from '../../feedback';
import { watchRecovery } from './routine';
import { recovery } from './slice';

/** What the steps need of the store. */
export const recoveryFeatures: Feature[] = [
  { slices: [recovery], routines: { watchRecovery } },
  uploadDocumentFeature,
  feedbackFeature,
];
