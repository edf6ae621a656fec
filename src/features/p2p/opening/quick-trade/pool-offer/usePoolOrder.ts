import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount, fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { parseFloatAmount, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { useRouteLocation } from '@/navigation';
import { selectQuickTrade } from '../../../offers/best-offers';
import { createQuickTradeAmmSwap } from '../../../offers/best-offers/actions';
import { amountQuery } from '../amountQuery';
import type { QuickTradeProps } from '../records';
import { paidFor } from './paidFor';
import type { OfferedQuote } from './usePoolQuote';

type Step = 'confirm' | 'askToDeposit' | 'bank';

/** How much less may arrive than was shown before the order is refused. */
const TOLERANCE = 0.005;

/** Trading with the exchange itself: what is on screen when somebody says yes is what is ordered. */
export function usePoolOrder(props: QuickTradeProps, { quote, fiatCurrency }: OfferedQuote) {
  const { type, mode } = props;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const isLoggedIn = useIsLoggedIn();
  const here = useRouteLocation();
  const [step, setStep] = useState<Step>();
  const coin = toLowerCase(mode);
  const currency = toLowerCase(fiatCurrency);
  const buys = type === 'buy';
  const balance = useCoinAccount(buys ? currency : coin)?.available_balance;
  useEffect(() => {
    if (!isLoggedIn) return;
    dispatch(buys ? fetchFiatAccountByCurrency({ currency }) : fetchCoinAccount({ coinCurrency: coin }));
  }, [isLoggedIn, buys, currency, coin, dispatch]);

  /** What is missing comes first; a balance that isn't known is no reason to stop somebody. */
  function leadIfShort() {
    if (balance === undefined || parseFloatAmount(balance) >= parseFloatAmount(quote.sourceAmount)) return false;
    if (buys) setStep('askToDeposit');
    else stateGo({ type: 'root.dashboard.wallets', payload: { currency: coin, action: 'deposit' } });
    return true;
  }

  return {
    step,
    /** A sheet tells of its closing after the next one has opened: that one stays. */
    close: (closed: Step) => setStep(open => (open === closed ? undefined : open)),
    isOrdering: useSelector(selectQuickTrade).ordering,
    choose() {
      if (!isLoggedIn) {
        // The address may still name the money of another amount, which is no unit for one in the coin.
        const query = { ...here.query, currency: undefined, amountCurrency: undefined, ...amountQuery(props) };
        setAfterLoginState({ type: here.type, payload: here.payload, query });
        return promptForLogin();
      }
      if (!leadIfShort()) setStep('confirm');
    },
    confirm() {
      setStep(undefined);
      // The balance may have come, or the price risen, while somebody was reading.
      if (leadIfShort()) return;
      const params = {
        source_coin: quote.sourceCoin,
        destination_coin: quote.destinationCoin,
        source_amount: quote.sourceAmount,
        estimated_destination_amount: quote.destinationAmount,
        estimated_swap_route: quote.route,
        estimated_price_impact: quote.priceImpact,
        slippage_tolerance: TOLERANCE,
        ...paidFor(props),
      };
      dispatch(createQuickTradeAmmSwap({ params, tradeType: type, coinCurrency: coin }));
    },
    acceptDeposit: () => setStep('bank'),
  };
}
