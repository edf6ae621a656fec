import type { ServerEnv } from '@/core/env';
import { asPaid, namesIn } from '../../offers/offer-price';
import type { OfferRecord } from '../../offers/records';

/** What somebody goes through before a trade opens, in this order. */
export type OpeningStep =
  | 'input_payment_details'
  | 'verify_phone'
  | 'need_verify'
  | 'need_to_accept_slow_trade_on_different_bank'
  | 'confirm_transfer_bank'
  | 'warning'
  | 'submitting';

interface Facts {
  offer: OfferRecord;
  /** Where the person is paid is known; of somebody who pays, with which card or service. */
  hasPaymentDetails: boolean;
  isPhoneVerified: boolean;
  /** The servers open this trade only for somebody whose documents are verified, and they are not. */
  needsDocuments: boolean;
  slowTradeAccepted: boolean;
  transferBankConfirmed: boolean;
  isSubmitting: boolean;
  /** Where money between two banks can take long, and where the exchange looks for a matching account. */
  slowCountries?: ServerEnv['cross_bank_trading_warning_for_countries'];
  bankCountries?: ServerEnv['ask_transfer_bank_when_create_p2p_trade'];
}

/** The step that is due. Whoever has to prove who they are does so first, and all of it: without it nothing else helps. */
export function openingStep(facts: Facts): OpeningStep {
  const { offer_type, payment_method, country_code } = facts.offer;
  const country = country_code.toLowerCase();
  const isPaidByBank = offer_type === 'sell' && asPaid(payment_method) === 'local_bank';

  if (facts.needsDocuments) return facts.isPhoneVerified ? 'need_verify' : 'verify_phone';
  if (facts.isSubmitting) return 'submitting';
  // Who buys chooses between several cards or services, who sells says where to be paid.
  const ways = namesIn(payment_method === 'Gift Cards' ? facts.offer.gift_card_type : payment_method);
  const asksForDetails = offer_type === 'buy' ? payment_method !== 'fiat_wallet' : ways.length > 1;
  if (asksForDetails && !facts.hasPaymentDetails) return 'input_payment_details';
  if (!facts.isPhoneVerified) return 'verify_phone';
  if (isPaidByBank && !facts.slowTradeAccepted && facts.slowCountries?.includes(country))
    return 'need_to_accept_slow_trade_on_different_bank';
  if (isPaidByBank && !facts.transferBankConfirmed && facts.bankCountries?.[country]) return 'confirm_transfer_bank';
  return 'warning';
}
