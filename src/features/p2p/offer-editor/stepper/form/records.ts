import type { Amount } from '@/core/market/records';
import type { OfferType } from '../../../offers/records';
import type { AccountDetails } from '../../../saved-accounts';

export type PaymentMethodGroup = 'gift_card' | 'local_bank' | 'payment_service' | 'vantorix_wallet';

/** How an offer is paid: one kind of payment, and which of its cards, banks or services. */
export interface ChosenPayment {
  group: PaymentMethodGroup;
  options: string[];
  /** Paid to an account that its owner has linked: the exchange sees the payment by itself. */
  isAutomatic?: boolean;
}

/** What somebody has chosen and typed. Amounts are texts: not a digit gets lost. */
export interface CreateAdsValues {
  offerType: OfferType;
  assetValue: string;
  /** The money of the price: "VND". */
  withFiatValue: string;
  priceType: 'fixed' | 'dynamic';
  unitPrice: string;
  /** How a price that moves relates to the market's; 1 is the same. */
  margin: Amount;
  /** Instead of a margin, the price in an offer that was written on one page. It stays until its owner chooses a margin. */
  price: string;
  quantity: string;
  orderLimitMin: string;
  orderLimitMax: string;
  paymentMethod: ChosenPayment;
  paymentAccount: AccountDetails;
  /** In minutes. */
  paymentTime: number;
  selectedOfferTags: string[];
  terms: string;
  autoReplyMessage: string;
  /** The fields whose faults are shown, by the names of the offer. */
  touched: Record<string, boolean | undefined>;
}
