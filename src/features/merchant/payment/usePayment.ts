import { useContext, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchAllCoinAccounts, fetchFiatAccountIfApplicable } from '@/core/accounts/actions';
import { useIsLoggedIn } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { hasKeptCoins, isLateComing } from '../received';
import {
  loadMerchantPayment,
  setShowingRedirectButton,
  subscribeMerchantPaymentStatusChange,
  unsubscribeMerchantPaymentStatusChange,
} from './actions';
import type { MerchantCharge } from './records';
import { merchantPaymentDetails } from './slice';
import { isOver } from './steps';

/** The charge that the page's address names, live for as long as the page is in front. */
export function usePayment(ref: string) {
  const dispatch = useDispatch();
  const { merchantPayment, failed } = useSelector(merchantPaymentDetails.select);
  // The store may still hold the one that was open before.
  const charge = merchantPayment?.ref === ref ? merchantPayment : undefined;
  const load = () => void dispatch(loadMerchantPayment({ ref }));

  const isInFront = useContext(FocusedContext);
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (!isInFront || !isLoggedIn) return;
    load();
    dispatch(fetchAllCoinAccounts());
    dispatch(fetchFiatAccountIfApplicable());
    dispatch(subscribeMerchantPaymentStatusChange(ref));
    return () => {
      dispatch(unsubscribeMerchantPaymentStatusChange(ref));
      dispatch(setShowingRedirectButton({ redirectCountdownRunning: false }));
    };
  }, [ref, isInFront, isLoggedIn]);
  useWayBack(charge);
  return { charge, failed: failed?.ref === ref ? failed : undefined, load };
}

/**
 * Who sees the charge end is taken back to the merchant. Who opens it later has been there, and who has coins left over,
 * or on their way, reads that first.
 */
function useWayBack(charge?: MerchantCharge) {
  const dispatch = useDispatch();
  const isEnded = charge && isOver(charge);
  const before = useRef<{ ref?: string; isEnded?: boolean }>({});
  useEffect(() => {
    const { ref } = charge ?? {};
    const sawItOpen = before.current.ref === ref && before.current.isEnded === false;
    before.current = { ref, isEnded };
    if (isEnded && sawItOpen && !hasKeptCoins(charge) && !isLateComing(charge))
      dispatch(setShowingRedirectButton({ redirectCountdownRunning: true }));
  }, [charge?.ref, isEnded]);
}
