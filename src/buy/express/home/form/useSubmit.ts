/*
 * Gives the express form its submit function and the fault to show. Submit needs a valid amount
 * and a quote, then a login, then a verified phone number, before it dispatches lookAtOrder.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { useServerEnv } from '@/core/env';
import { promptForLogin, selectIsPhoneNumberVerified, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { lookAtOrder } from '../../actions';
import type { Trade } from '../useTrade';
import { useExpressTrade } from '../VantorixExpressContext';

/** The way from the amount to the order: whoever is not ready for it is led to what they need first. */
export function useSubmit() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const trade = useExpressTrade();
  const isLoggedIn = useIsLoggedIn();
  const isPhoneVerified = useSelector(selectIsPhoneNumberVerified);
  const fault = useFault(trade);
  /** Nobody is told what is wrong while they still type. */
  const [tried, setTried] = useState<string>();

  function submit() {
    // The amount is kept, not a flag: after a try with "5" the fault shows, and typing "50" hides
    // it until the next try.
    setTried(trade.amount);
    if (fault || !trade.quote) return;
    if (!isLoggedIn) {
      setAfterLoginState({
        type: 'root.vantorixExpress.home',
        payload: { mode: 'quick-buy-sell', currency: trade.coin },
      });
      promptForLogin();
    } else if (isPhoneVerified) dispatch(lookAtOrder(true));
    else stateGo({ type: 'root.vantorixExpress.surePhoneNumberVerification', query: { currency: trade.coin } });
  }
  return { submit, fault: tried === trade.amount ? fault : undefined };
}

function useFault({ amount, worth }: Trade) {
  const minimum = Number(useServerEnv('swap_min_usdt_value', 0));
  // Written as a negation so that NaN, from text that is no number, is caught as well as zero and
  // less.
  if (!(Number(amount) > 0)) return translate('amount_greater_than_minimum_amount', { minimum: 0 });
  // An unknown worth is no fault here; submit still stops while there is no quote.
  if (worth === undefined || worth >= minimum) return undefined;
  const currentValue = worth.toFixed(2);
  return translate('amount_value_greater_than_min_currency_amount', { minimum, currentValue, currency: 'USDT' });
}
