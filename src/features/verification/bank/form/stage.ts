import type { SupportedBank } from '../records';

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
