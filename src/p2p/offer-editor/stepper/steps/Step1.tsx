/*
 * Lays out the first step in two sections, the subject of the offer and its payment. The values
 * come from the shared form, and the time limit is written back to it through `updateKey`.
 */
import { Section } from '../../classic/sections/Section';
import { detailsOf } from '../../rules';
import { PaymentTimeLimit } from '../fields/PaymentTimeLimit';
import { useCreateEditOffer } from '../form';
import { PaymentAccount } from '../payment/PaymentAccount';
import { PaymentMethodSelection } from '../payment/PaymentMethodSelection';
import { OfferSubject } from './OfferSubject';

/** What the offer is about, and how it is paid. */
export function Step1() {
  const { offer, offerType, countryCode, paymentTime, updateKey } = useCreateEditOffer();
  const asked = detailsOf(offer.payment_method ?? '', countryCode, offerType);
  // A buyer is not asked for an account. A seller is, unless the method asks for no details or for
  // `gift_card_type` alone.
  const hasAccount = offerType === 'sell' && asked.some(field => field !== 'gift_card_type');
  return (
    <>
      <Section testID="offer-subject">
        <OfferSubject />
      </Section>
      <Section testID="offer-payment">
        <PaymentMethodSelection countryCode={countryCode} />
        {hasAccount && <PaymentAccount />}
        <PaymentTimeLimit value={paymentTime} onSelect={minutes => updateKey('paymentTime', minutes)} />
      </Section>
    </>
  );
}
