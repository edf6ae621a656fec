import type { Amount } from '@/core/market/records';
import type { PaymentDetails } from '../trade-room/records';

/** A trade that somebody wants to open, as far as it is described by now. Fields are added on the way. */
export interface PreparedTrade {
  coin_amount: Amount;
  fiat_amount: Amount;
  /** The owner's price for one coin, by which the amounts were worked out: the market may have moved on. */
  price?: number;
  /** Where the person is paid who sells; known already when the step that asks for it is skipped. */
  paymentDetails?: PaymentDetails;
  skipPaymentDetailsInputStep?: boolean;
  /** The investment that the coin is bought for. */
  investment_id?: number | string;
  /** The merchant's charge that the coin is bought for. */
  tradable_type?: 'MerchantCharge';
  tradable_ref?: string;
  /** The bank from which the buyer sends the money. */
  buyer_sending_bank_name?: string;
  /** The same where the exchange finds a matching account of the seller; "Other" for one that is not in the list. */
  transfer_bank?: string;
}

/** What opens a trade, by the server's names. */
export interface OpenTradeRequest {
  offer_id: number;
  coin_amount: Amount;
  fiat_amount: Amount;
  payment_details?: PaymentDetails;
  investment_id?: number | string;
  tradable_type?: 'MerchantCharge';
  tradable_ref?: string;
  buyer_sending_bank_name?: string;
  transfer_bank?: string;
}
