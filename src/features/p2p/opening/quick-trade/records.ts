import type { Amount } from '@/core/market/records';
import type { OfferType } from '../../offers/records';

/** What somebody wants to trade. One amount is typed; the other follows from each offer's price. */
export interface QuickTradeProps {
  /** The reader's side. */
  type: OfferType;
  /** The coin. */
  mode: string;
  coinAmount?: Amount;
  fiatAmount?: Amount;
  /** The currency in which the amount was typed. */
  amountCurrency?: string;
  /** The investment that lacks the coin. */
  investmentId?: number | string;
  /** What else is paid with the coin. */
  payable?: { payableId?: number | string; payableType?: string };
  /** "MerchantCharge" when a bill is paid with the coin. */
  tradableType?: 'MerchantCharge';
  tradableRef?: string;
  /** Only people's offers, not the exchange's own. */
  hideAmmSwapOption?: boolean;
}
