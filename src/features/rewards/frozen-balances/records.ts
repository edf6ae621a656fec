import type { Amount } from '@/core/amounts';

/** For what money is set aside. */
export type HeldFor =
  'trade' | 'withdrawal' | 'order' | 'investment' | 'mission' | 'payment' | 'gift' | 'other' | (string & {});

/** Why part of a balance can't be used now. What is absent waits for nothing. */
export interface FrozenBalances {
  coin_balances?: {
    /** Coins of the exchange's own chain that are locked there. */
    locked_on_blockchain?: Amount;
    /** What the user set aside, for each reason. */
    held?: { reason: HeldFor; amount: Amount }[];
  };
  /** Coins that are paid out once friends have verified who they are. */
  giveAwayOperations?: { amount?: Amount; referred_count?: number };
  /** In the user's own money. */
  fiat_frozen_balances?: { pending_withdrawal_amount?: Amount; locked_fiat_deposit_amount?: Amount };
  /** "VND" */
  fiat_currency?: string;
}
