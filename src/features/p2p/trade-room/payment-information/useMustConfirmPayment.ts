import { useSelector } from 'react-redux';
import { selectUserRemittanceReadinessConfirmationEnabled } from '@/core/session';
import { isWaitingToBePicked } from '../now/situation';
import type { TradeWithRole } from '../records';
import { selectIsPaymentConfirmed } from '../state';
import { isAskedToPay } from './rules';

/** Some write down how much they will send, and with which message, before they see where to. */
export function useMustConfirmPayment(one: TradeWithRole) {
  const isCareful = useSelector(selectUserRemittanceReadinessConfirmationEnabled);
  const isConfirmed = useSelector(selectIsPaymentConfirmed(one.trade.ref));
  return isAskedToPay(one) && !isWaitingToBePicked(one) && Boolean(isCareful) && !isConfirmed;
}
