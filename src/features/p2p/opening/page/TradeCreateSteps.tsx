import { useSelector } from 'react-redux';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import type { OfferRecord } from '../../offers/records';
import { TradePaymentDetailsForm } from '../../trade-room/payment-details';
import type { PreparedTrade } from '../records';
import { StepFrame } from '../step-frame';
import { AcceptSlowTradeForm, AskTransferBank, isPaidFromWallet, PreTradeWarnings } from '../warnings';
import { PhoneStep } from './PhoneStep';
import { useOpeningSteps } from './useOpeningSteps';
import { VerificationStep } from './VerificationStep';

interface TradeCreateStepsProps {
  offer: OfferRecord;
  trade: PreparedTrade;
}

/** Who sells has nothing to pay, and who pays from the wallet has just said yes to it. */
const paysOutside = (offer: OfferRecord) => offer.offer_type === 'sell' && !isPaidFromWallet(offer);

/** Whatever has to be said or asked before this trade opens, one thing at a time. */
export function TradeCreateSteps({ offer, trade }: TradeCreateStepsProps) {
  const steps = useOpeningSteps(offer, trade);
  const user = useCurrentUser();
  const isLoading = useSelector(selectIsUserLoading);
  // The user is loaded anew whenever the app comes back to the front. What was typed or photographed is still there then.
  if (isLoading && (!user || steps.step === 'warning')) return <Spin size="large" style={{ padding: 48 }} />;
  switch (steps.step) {
    case 'input_payment_details':
      return <TradePaymentDetailsForm offer={offer} onSubmitted={steps.onPaymentDetailsSubmitted} />;
    case 'verify_phone':
      return <PhoneStep country={offer.country_code} />;
    case 'need_verify':
      return <VerificationStep />;
    case 'need_to_accept_slow_trade_on_different_bank':
      return <AcceptSlowTradeForm offer={offer} onSubmit={steps.acceptSlowTrade} />;
    case 'confirm_transfer_bank':
      return (
        <AskTransferBank
          countryCode={offer.country_code}
          knownBank={trade.buyer_sending_bank_name}
          onConfirmTransferBank={steps.confirmTransferBank}
        />
      );
    case 'warning':
      return <PreTradeWarnings offer={offer} onDismiss={steps.proceedCreateTrade} />;
    case 'submitting':
      return (
        <StepFrame
          testID="opening-trade"
          title={translate('trade_opening')}
          description={paysOutside(offer) && translate('trade_opening_description')}
          nextStep={<Spin size="large" />}
        />
      );
  }
}
