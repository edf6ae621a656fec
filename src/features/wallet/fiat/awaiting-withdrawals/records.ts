import type { Amount } from '@/core/amounts';

/** Somebody wants their money out of the wallet and waits for a person who sends it to their bank. */
export interface AwaitingFiatWithdrawal {
  id: number;
  /** What has to be sent. */
  fiat_amount: Amount;
  /** What comes on top of it into the sender's wallet. */
  bonus_amount?: Amount;
  /** Where it has to be sent. */
  bank_name: string;
}

/** The withdrawal that somebody pays out, as the server is told. */
export interface PickedFiatWithdrawal {
  id: number;
  currency: string;
}
