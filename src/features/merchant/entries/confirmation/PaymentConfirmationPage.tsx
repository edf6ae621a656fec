import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { sendEventLog } from '@/core/analytics';
import type { PageProps } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Loading } from '@/ui/classic/Loading';
import { loadMerchantPayment } from './actions';
import { PaymentConfirmation } from './PaymentConfirmation';
import { merchantPaymentInfoConfirmation } from './slice';

export function PaymentConfirmationPage({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const reader = useCurrentUserId();
  const ref: string = match.params.ref;
  const { merchantPayment } = useSelector(merchantPaymentInfoConfirmation.select);
  const load = () => void dispatch(loadMerchantPayment({ ref }));
  useEffect(() => sendEventLog('zorv_pay_view_payment_information_confirmation'), [ref]);
  // On the phone the payment is made above this page, which is open all the while.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) load();
  }, [ref, reader, isInFront]);
  // The store may still hold another one, of an earlier visit.
  if (merchantPayment?.ref !== ref) return <Loading />;
  return <PaymentConfirmation merchantPayment={merchantPayment} onTimeUp={load} />;
}
