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
