/*
 * Keeps the answers a user gives while opening a trade and turns them, with the user's
 * verification state and the offer's demands, into one current step. Each render passes the
 * collected facts to `openingStep`, so no step is stored: a callback changes a fact, and the next
 * render works out the step again. Bank names go to the prepared trade in the store, while entered
 * payment details and the accepted warnings stay in local state. A second hook watches the
 * resulting step and sends analytics events when it changes.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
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

  // No proof helps somebody who is barred: the answer to their trade says so.
  const asksForProof = !isBarred(user);
  const areDocumentsAccepted = isKycEligibleStatus(user?.doc_status);
  // An offer that says so asks before anything else is filled in.
  const asksForDocuments = amlRequireVerifyDoc || (offer.verified_documents_required === true && asksForProof);
  // `amlRequireVerifyDoc` asks for documents even from a barred user, whereas the offer's own
  // demand counts only where `asksForProof` holds. Accepted documents settle both.
  const needsDocuments = asksForDocuments && !areDocumentsAccepted;
  const step = openingStep({
    offer,
    hasPaymentDetails: Boolean(paymentDetails || trade.skipPaymentDetailsInputStep),
    isPhoneVerified: !asksForProof || user?.phone_number_status === 'verified',
    needsDocuments,
    slowTradeAccepted,
    transferBankConfirmed,
    isSubmitting,
    slowCountries,
    bankCountries,
  });

  useEffect(() => {
    // A demand for documents can turn up after submitting, so the submitting flag is dropped to
    // let the step move on. Once the documents are accepted, `needsDocuments` turns false and the
    // store's flag is cleared, or it would ask again if the status changed later.
    if (needsDocuments) setSubmitting(false);
    else if (amlRequireVerifyDoc) dispatch(clearAmlRequireVerifiedDoc());
  }, [needsDocuments, amlRequireVerifyDoc, dispatch]);
  useObstacleEvents(step, offer);

  // Spreads the `trade` of the current render, so two calls from the same render would each start
  // from the same old values and the later one would undo the earlier.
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
      // When the input step is skipped, the local state was never filled, so the details come from
      // the prepared trade.
      const known = trade.skipPaymentDetailsInputStep ? trade.paymentDetails : paymentDetails;
      dispatch(createTrade({ offerType: offer.offer_type, paymentDetails: known }));
    },
  };
}

/** Notes what stands in the way. The step itself says it: a notice above it would outlive its reason. */
function useObstacleEvents(step: OpeningStep, { offer_type: offerType }: OfferRecord) {
  // A ref, since remembering the previous step must not cause another render.
  const before = useRef<OpeningStep>(undefined);
  useEffect(() => {
    // Read before the next line overwrites it. Going from 'submitting' to 'need_verify' therefore
    // sends only 'Open', while reaching 'need_verify' from another step sends the two document
    // events as well.
    const wasSubmitting = before.current === 'submitting';
    before.current = step;
    const facts = { action: 'OpenTrade', offerType };
    sendEventLog('Open', facts);
    if (step === 'verify_phone') sendEventLog('BlockVerifyPhone', facts);
    if (step === 'need_verify' && !wasSubmitting) {
      sendEventLog('open_kyclv2_button', { location: 'p2p' });
      sendEventLog('BlockVerifyDocument', facts);
    }
  }, [step, offerType]);
}
