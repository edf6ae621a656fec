import type { Amount } from '@/core/amounts';

/** What a shop's link says. */
export interface CheckoutLink {
  merchant_username?: string;
  coin_currency?: string;
  coin_amount?: Amount;
  /** Counts only when there is no price in coin. */
  fiat_currency?: string;
  fiat_amount?: Amount;
  description?: string;
  cancelled_or_completed_callback_url?: string;
  direct_to_payer?: string;
}

/** The same, as the servers take it. */
export interface MerchantCheckoutRequest {
  merchantUsername?: string;
  coinCurrency?: string;
  coinAmount?: Amount;
  fiatCurrency?: string;
  fiatAmount?: Amount;
  description?: string;
  cancelledOrCompletedCallbackUrl?: string;
  directToPayer?: string;
}
