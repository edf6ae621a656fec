import type { ComponentType } from 'react';
import type { BasicDocumentValues } from '../records';

/** What every step of the flow is given. */
export interface StepProps {
  /** "Step 2: Kind of ID" */
  title: string;
  /** How much of the way is behind the user, in percent. */
  progress: number;
  formInitialValues: BasicDocumentValues;
  onSubmitted(values: BasicDocumentValues): void;
  /** Told each change, so that nothing is lost on the way to another page. */
  onChange(values: BasicDocumentValues): void;
  onBack(): void;
  submitting: boolean;
  /** Whether pressing on hands in the documents. */
  isSubmitStep(values: BasicDocumentValues): boolean;
}

export interface IdDetectionCaptureProps {
  idType: string;
  onBtnClick(): void;
  onIdDetectionSuccess(): void;
  onCancelIdDetection(): void;
}

/** Takes the picture of an ID with a service that finds it in front of the camera. */
export type IdDetectionCapture = ComponentType<IdDetectionCaptureProps>;
