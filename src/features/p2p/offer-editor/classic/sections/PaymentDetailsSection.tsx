/*
 * Groups the fields that say how an offer is paid and who may take it; a token's offer shows no
 * payment time.
 */
import { translate } from '@/i18n';
import { AllowUserLevelFrom, PaymentMethodSelection, PaymentTimeSelection, TemporaryPaymentDetails } from '../fields';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { Section } from './Section';

/**
 * The hook stands first in its condition, so it runs on each render.
 */
export const PaymentDetailsSection = () => (
  <Section testID="offer-payment" title={translate('trade_payment_details')}>
    <PaymentMethodSelection />
    <TemporaryPaymentDetails />
    {!useOfferCreateEdit().isFiatToken && <PaymentTimeSelection />}
    <AllowUserLevelFrom />
  </Section>
);
