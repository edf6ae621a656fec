import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, divide, multiply } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { promptForLogin, selectIsPhoneNumberVerified, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { maxSourcePrecision } from '@/features/swap/quote/engines';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { lookAtOrder } from '../../actions';
import { inFull } from '../../amounts';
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
  /** Somebody may be quicker than the market. */
  const [isWaiting, setWaiting] = useState(false);

  function submit() {
    setTried(trade.amount);
    if (fault) return;
    if (!trade.quote) return setWaiting(trade.isQuoteComing);
    if (!isLoggedIn) {
      setAfterLoginState({
        type: 'root.vantorixExpress.home',
        payload: { mode: 'quick-buy-sell', currency: trade.coin },
        query: { type: trade.offerType, amount: trade.amount },
      });
      promptForLogin();
    } else if (isPhoneVerified) dispatch(lookAtOrder(true));
    else stateGo({ type: 'root.vantorixExpress.surePhoneNumberVerification', query: { currency: trade.coin } });
  }
  useEffect(() => {
    if (!isWaiting || trade.isQuoteComing) return;
    setWaiting(false);
    submit();
  }, [isWaiting, trade.isQuoteComing]);
  return { submit, isWaiting, fault: tried === trade.amount ? fault : undefined };
}

/** The least is a sum in USDT: the user reads it in what they typed. */
function useFault({ amount, missing, worth, sourceCoin, destinationCoin }: Trade) {
  const minimum = Number(useServerEnv('swap_min_usdt_value', 0));
  if (!(Number(amount) > 0)) return translate('amount_greater_than_minimum_amount', { minimum: 0 });
  // What can't be paid in now has to be there.
  if (Number(missing) > 0 && !isOpenForDeposit(sourceCoin))
    return translate('pool_not_enough', { coin: displayCurrency(sourceCoin) });
  if (worth === undefined || worth >= minimum) return undefined;
  const least = exactly(multiply(minimum, divide(amount, worth)))?.round(
    maxSourcePrecision({ sourceCoin, destinationCoin }),
    3,
  );
  return translate('amount_greater_equal_minimum_amount', { minimum: inFull(least?.toFixed(), sourceCoin) });
}
