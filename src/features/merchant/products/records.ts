import type { Amount } from '@/core/amounts';

/** What a merchant sells at a fixed price. Customers order it on a page of its own. */
export interface MerchantProduct {
  id: number;
  /** Stands in the address of its page. */
  ref: string;
  name: string;
  description?: string | null;
  /** Of one unit. */
  price: Amount;
  coin_currency: string;
  merchant_name: string;
  merchant_logo_url?: string | null;
  created_at_timestamp: number;
}

/** What the merchant says about it. */
export type ProductFields = Pick<MerchantProduct, 'name' | 'price'> & { description: string };
