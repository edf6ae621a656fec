/*
 * Offers the way back to a refused payment once the given level meets the one stored with the
 * refusal. Reaching it on a focused page loads the charge anew, and the dialog shows only when
 * that charge is still pending and was heard of after the asking.
 */
import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { loadMerchantPayment, resetPaymentFailResponse } from '../actions';
import { merchantPaymentDetails } from '../slice';

/** Once the level is reached that a payment was refused for, it can go on; unless its time ran out meanwhile. */
export function PendingChargeResumingDialog({ currentLevel }: { currentLevel: number }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { merchantPayment: charge, merchantPaymentFailResponse: refusal } = useSelector(merchantPaymentDetails.select);
  const { ref, required_level: level } = refusal ?? {};
  const isReached = useContext(FocusedContext) && !!level && currentLevel >= level;
  const [askedAt, setAskedAt] = useState<number>();
  const [isClosed, setClosed] = useState(false);
  // Losing and regaining focus turns isReached off and on, so the charge is asked for again. The
  // time is taken before the request, so its answer cannot seem older.
  useEffect(() => {
    if (!isReached || !ref) return;
    setAskedAt(Date.now());
    dispatch(loadMerchantPayment({ ref }));
  }, [isReached, ref]);

  // Asked at 5000, a charge known at 4200 keeps the dialog hidden; one known at 5300 may show it.
  const isFresh = askedAt !== undefined && (charge?.known_at ?? 0) >= askedAt;
  if (!isReached || !ref || charge?.ref !== ref || charge.status !== 'pending' || !isFresh) return null;
  const resume = () => {
    setClosed(true);
    dispatch(resetPaymentFailResponse());
    stateGo({ type: 'root.merchantPaymentPay', payload: { ref } });
  };
  return (
    <ConfirmDialog
      isOpened={!isClosed}
      title={translate('pending_payment_resume_title')}
      body={translate('pending_payment_resume_message', { pendingChargeRef: ref })}
      hideCancelButton
      confirmText={translate('continue')}
      onConfirm={resume}
      onClose={() => setClosed(true)}
    />
  );
}
