import type { Amount } from '@/core/market/records';
import type { OfferRecord } from '../offers/records';

/** An offer while its owner writes it. The fields go by the server's names; amounts are texts as they were typed. */
export interface OfferFormValues extends Partial<OfferRecord> {
  offer_type: OfferRecord['offer_type'];
  coin_price_type?: 'fixed' | 'dynamic';
  payment_details?: Record<string, string>;
  /** What was left when the form was opened: what others take meanwhile stays sold, whatever is saved. */
  known_total_amount?: Amount;
  /** The least level of people who may trade with the owner; 0 is everybody. */
  allow_user_level_from?: 0 | 1 | 2 | 3;
}

/** An account at which the user is paid, as the server sends it. */
export interface MyPaymentMethod {
  id: number;
  payment_method?: string;
  bank_name?: string;
  bank_account_number?: string;
  bank_account_name?: string;
  [detail: string]: unknown;
}

/** What the server answers to an offer that was saved or published. */
export interface SavedOffer {
  /** Of the offer, or of the confirmation that is needed first. */
  id: number;
  is_action_confirmation?: boolean;
  canonical_name?: string;
  aml_adjustment?: 'amount_reduced' | 'offer_disabled';
}
