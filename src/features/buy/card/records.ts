import type { Amount } from '@/core/amounts';

/** What somebody would like to buy: one of the two amounts, the other is the answer. */
export interface SimplexQuoteRequest {
  /** Lower case. */
  coin_currency: string;
  fiat_currency: string;
  coin_amount?: Amount;
  fiat_amount?: Amount;
}

/** A price that holds for a minute. */
export interface SimplexQuote {
  quote_id: string;
  coin_amount: Amount;
  fiat_amount: Amount;
}

export interface SimplexPaymentRequest extends SimplexQuote {
  coin_currency: string;
  fiat_currency: string;
}

interface Money {
  amount: Amount;
  currency: string;
}

/** What the card partner has to be told. Only the server makes it. */
export interface SimplexPaymentData {
  quote_id: string;
  payment_id: string;
  /** The partner's page. */
  payment_post_url: string;
  version: string;
  partner: string;
  payment_flow_type: string;
  user_id: string;
  /** Where the partner sends people back to. */
  return_url: string;
  email: string;
  destination_wallet: { address: string; currency: string };
  fiat_total_amount: Money;
  digital_total_amount: Money;
}
