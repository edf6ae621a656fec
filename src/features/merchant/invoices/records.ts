import type { Amount } from '@/core/amounts';

/** An invoice becomes a charge, which its payer finds among their payments. */
export interface MerchantInvoiceRequest {
  coin_amount: Amount;
  description: string;
  payer_username_or_email: string;
}
