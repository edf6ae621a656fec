/*
 * Puts the offer's subject and its payment choices into two sections, passing the form's country
 * and time limit to the fields that take them as props.
 */
import { accountFieldsIn } from '../../../saved-accounts';
import { Section } from '../../classic/sections/Section';
import { PaymentTimeLimit } from '../fields/PaymentTimeLimit';
import { useCreateEditOffer } from '../form';
import { PaymentAccount } from '../payment/PaymentAccount';
import { PaymentMethodSelection } from '../payment/PaymentMethodSelection';
import { OfferSubject } from './OfferSubject';

/** What the offer is about, and how it is paid. */
export function Step1() {
  const { offer, countryCode, paymentTime, updateKey } = useCreateEditOffer();
  // The account part is mounted only while the current offer has at least one account field, so a
  // change of the offer can make it come or go.
  const hasAccount = accountFieldsIn(offer).length > 0;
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
