import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { addFlashMessage } from '@/core/flash/actions';
import { useCurrentUser } from '@/core/session';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { translate } from '@/i18n';
import { updatePreparedTrade } from '../../offers/prepared-trade/actions';
import type { OfferRecord } from '../../offers/records';
import type { PaymentDetails } from '../../trade-room/records';
import type { PreparedTrade } from '../records';
import { clearAmlRequireVerifiedDoc, createTrade } from './actions';
import { type OpeningStep, openingStep } from './openingStep';
import { selectTradeCreate } from './slice';

/** Leads through the steps that this offer and this user need, and then opens the trade. */
export function useOpeningSteps(offer: OfferRecord, trade: PreparedTrade) {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const { amlRequireVerifyDoc } = useSelector(selectTradeCreate);
  const slowCountries = useServerEnv('cross_bank_trading_warning_for_countries');
  const bankCountries = useServerEnv('ask_transfer_bank_when_create_p2p_trade');

  const [paymentDetails, setPaymentDetails] = useState<PaymentDetails>();
  const [slowTradeAccepted, setSlowTradeAccepted] = useState(false);
  const [transferBankConfirmed, setTransferBankConfirmed] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);

  const areDocumentsAccepted = isKycEligibleStatus(user?.doc_status);
  const needsDocuments = amlRequireVerifyDoc && !areDocumentsAccepted;
  const step = openingStep({
    offer,
    hasPaymentDetails: Boolean(paymentDetails || trade.skipPaymentDetailsInputStep),
    isPhoneVerified: user?.phone_number_status === 'verified',
    needsDocuments,
    slowTradeAccepted,
    transferBankConfirmed,
    isSubmitting,
    slowCountries,
    bankCountries,
  });

  useEffect(() => {
    if (needsDocuments) setSubmitting(false);
    else if (amlRequireVerifyDoc) dispatch(clearAmlRequireVerifiedDoc());
  }, [needsDocuments, amlRequireVerifyDoc, dispatch]);
  useObstacleNotice(step, offer);

  const update = (facts: Partial<PreparedTrade>) => void dispatch(updatePreparedTrade({ ...trade, ...facts }));
  return {
    step,
    onPaymentDetailsSubmitted: setPaymentDetails,
    acceptSlowTrade(buyer_sending_bank_name: string) {
      update({ buyer_sending_bank_name });
      setSlowTradeAccepted(true);
    },
    confirmTransferBank(transfer_bank: string) {
      update({ transfer_bank });
      setTransferBankConfirmed(true);
    },
    proceedCreateTrade() {
      setSubmitting(true);
      sendEventLog('OpenSuccess', { action: 'OpenTrade' });
      const known = trade.skipPaymentDetailsInputStep ? trade.paymentDetails : paymentDetails;
      dispatch(createTrade({ offerType: offer.offer_type, paymentDetails: known }));
    },
  };
}

/** Says once what stands in the way, when the user comes to it. */
function useObstacleNotice(step: OpeningStep, { offer_type: offerType }: OfferRecord) {
  const dispatch = useDispatch();
  const before = useRef<OpeningStep>(undefined);
  useEffect(() => {
    const wasSubmitting = before.current === 'submitting';
    before.current = step;
    const facts = { action: 'OpenTrade', offerType };
    sendEventLog('Open', facts);
    const warn = (message: string) => void dispatch(addFlashMessage({ type: 'warning', message }));
    // The step itself says that it is needed: a notice above it would still be there once the number is verified.
    if (step === 'verify_phone') sendEventLog('BlockVerifyPhone', facts);
    // Whoever was about to open the trade is told by the step itself.
    if (step === 'need_verify' && !wasSubmitting) {
      sendEventLog('open_kyclv2_button', { location: 'p2p' });
      sendEventLog('BlockVerifyDocument', facts);
      warn(translate('account_verification_is_required_to_buy'));
    }
  }, [step, offerType, dispatch]);
}
