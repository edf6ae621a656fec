import type { PaymentMethod } from '../payment/records';

/** A shop as its customers know it. */
export interface MerchantProfile {
  username: string;
  name: string;
  logo_url: string | null;
  website_url: string | null;
  phone_number: string | null;
  country_code: string | null;
  /** All when it is empty. */
  preferred_payment_options: PaymentMethod[];
}

/** What its owner can change; what is absent stays as it is. */
export type ProfileChanges = Partial<Pick<MerchantProfile, 'logo_url' | 'preferred_payment_options'>>;
