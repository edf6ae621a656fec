import { translate } from '@/i18n';
import { isStillNeeded, needDobDocument, needIdDocument } from '../../neededDocuments';
import type { DocumentStatuses, UserDocument } from '../../records';
import type { BasicDocumentValues } from './records';

const BASE = [
  { stepName: 'select_country_step', paramKeys: ['proposed_country_code'] },
  { stepName: 'upload_pan_card_image_step', paramKeys: ['pan_card_document_url'] },
  { stepName: 'select_id_type_step', paramKeys: ['id_type'] },
  { stepName: 'upload_id_image_step', paramKeys: ['id_document_url'] },
  { stepName: 'upload_face_image_step', paramKeys: ['face_document_url'] },
  { stepName: 'enter_personal_info_step', paramKeys: ['first_name', 'last_name', 'date_of_birth', 'id_number'] },
  { stepName: 'liveness_detection_step', paramKeys: [] },
  { stepName: 'upload_dob_proof_step', paramKeys: ['dob_proof_document_url'] },
] as const satisfies { stepName: string; paramKeys: (keyof BasicDocumentValues)[] }[];

export type StepName = (typeof BASE)[number]['stepName'];

export interface KycFlowStep {
  stepName: StepName;
  /** The values that the step provides. */
  paramKeys: readonly (keyof BasicDocumentValues)[];
  /** Its place in the list, from 0. */
  activeValue: number;
  /** Its place on the whole way, from 1: what was handed in before still counts. */
  number: number;
  /** How much of that way is behind them, in percent. */
  progress: number;
  translatedStepName: string;
}

interface Known {
  documentStatuses?: DocumentStatuses | null;
  /** Lower case. */
  docCountry?: string;
  idType?: string;
  documents?: UserDocument['documents'];
  /** What there was to do when they began. */
  way?: StepName[];
}

/** What this user still has to do. Whatever was accepted, or is being looked at, has no step any more. */
export function stepList({ way = [], ...known }: Known): KycFlowStep[] {
  const { documentStatuses: statuses, docCountry, idType, documents } = known;
  const needsId = !statuses || needIdDocument(statuses);
  const isLeft: Record<StepName, boolean> = {
    select_country_step: docCountry !== 'in' && needsId,
    upload_pan_card_image_step: !docCountry || isStillNeeded(statuses?.pan_card),
    select_id_type_step: needsId,
    upload_id_image_step: needsId,
    upload_face_image_step: !statuses || isStillNeeded(statuses.face),
    enter_personal_info_step: needsId,
    liveness_detection_step: !statuses || isStillNeeded(statuses.liveness_detection_face),
    upload_dob_proof_step: !statuses || needDobDocument(statuses, idType, documents),
  };
  const wholeWay = BASE.filter(({ stepName }) => isLeft[stepName] || way.includes(stepName));
  return BASE.filter(({ stepName }) => isLeft[stepName]).map((step, activeValue) => {
    const before = wholeWay.indexOf(step);
    return {
      ...step,
      activeValue,
      number: before + 1,
      progress: (before / wholeWay.length) * 100,
      translatedStepName: translate(step.stepName, { number: before + 1 }),
    };
  });
}

/** The exchange takes these together. */
const TOGETHER: StepName[] = [
  'select_country_step',
  'select_id_type_step',
  'upload_id_image_step',
  'upload_face_image_step',
  'enter_personal_info_step',
];

export const isFilled = ({ paramKeys }: KycFlowStep, values: BasicDocumentValues) =>
  paramKeys.length > 0 && paramKeys.every(key => values[key]);

/**
 * Whether this step hands in what was collected. Of what belongs together it is the last one; but whoever comes back with
 * a new picture, and has told all the rest before, hands it in from there.
 */
export function isSubmitStep({ stepName }: KycFlowStep, steps: KycFlowStep[], values: BasicDocumentValues): boolean {
  if (stepName === 'upload_pan_card_image_step' || stepName === 'upload_dob_proof_step') return true;
  if (!stepName.endsWith('_image_step') && stepName !== 'enter_personal_info_step') return false;
  const later = TOGETHER.slice(TOGETHER.indexOf(stepName) + 1);
  return steps.filter(step => later.includes(step.stepName)).every(step => isFilled(step, values));
}

/** Where somebody begins, or begins again: at the first thing that they haven't told or shown yet. */
export function firstOpenStep(steps: KycFlowStep[], values: BasicDocumentValues): KycFlowStep | undefined {
  const collecting = steps.filter(({ paramKeys }) => paramKeys.length > 0);
  return collecting.find(step => !isFilled(step, values)) ?? collecting.at(-1) ?? steps[0];
}
