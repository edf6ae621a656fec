import type { BankVerificationValues, SupportedBank } from '../records';

/** What is filled in. An uploaded proof stays there under its name, whichever stage is open. */
export interface BankFormValues extends BankVerificationValues {
  proofName: string;
}

/** What both stages of the form get. */
export interface StageProps {
  supportedBanks: SupportedBank[];
  realName?: string;
  /** In some countries the name alone doesn't count. */
  needProof: boolean;
  submitting: boolean;
  onNext(): void;
  onBack(): void;
}
