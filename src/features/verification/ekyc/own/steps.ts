import { translate } from '@/i18n';
import { isStillNeeded } from '../../neededDocuments';
import type { DocumentStatuses } from '../../records';

/** What the flow goes through: two things to be photographed, and how it may end. */
export const EKYC_STEP_DEFINITIONS = {
  identity: 'id',
  liveness: 'liveness_detection_face',
  awaiting: 'awaiting',
  failed: 'failed',
} as const;

const { identity, liveness, failed } = EKYC_STEP_DEFINITIONS;
const TAKEN: string[] = [identity, liveness];

interface StepGuide {
  label: string;
  icon: string;
}

export const mappingStepGuideDefinitions = (): Record<string, StepGuide> & { miss_step: StepGuide } => ({
  [identity]: { label: translate('verify_document'), icon: 'ekyc-document' },
  [liveness]: { label: translate('ekyc_face_verification'), icon: 'ekyc-selfie' },
  miss_step: { label: translate('ekyc_step_not_support_on_current_version'), icon: 'ekyc-document' },
});

export const mappingEkycTitleDefinitions = (): Record<string, string> & { default: string } => ({
  default: translate('ekyc_identity_verification'),
  [identity]: translate('verify_document'),
  [liveness]: translate('ekyc_face_verification'),
  [failed]: translate('ekyc_result'),
});

/** What is still to be handed in: what this version can photograph, in its order, and what it doesn't know. */
export function stepsToDo(statuses: DocumentStatuses | null) {
  const needed = Object.entries(statuses ?? {}).flatMap(([type, status]) => (isStillNeeded(status) ? [type] : []));
  const unknown = needed.filter(type => !TAKEN.includes(type));
  const known = TAKEN.filter(type => needed.includes(type));
  // Who has nothing left wouldn't be here.
  return { known: needed.length > 0 ? known : TAKEN, unknown };
}
