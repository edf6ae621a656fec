import type { Amount } from '@/core/amounts';

/** What every confirmation is given. The amounts are those of the quote that the user saw. */
export interface SwapConfirmProps {
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  destinationAmount: Amount;
  /** The voucher that the swap uses, and what it gives back in USDT. */
  voucherCode?: string;
  cashBackAmount?: number;
  /** The user's own price is the market's. */
  isAtMarket?: boolean;
  onClose(): void;
}

/** What becomes of an order once it was asked for. */
export interface Callbacks {
  afterSuccess?(created: { swapRef: string }): void;
  afterFailure?(failure: { error: string }): void;
}
