import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { isFiatCurrency } from '@/core/amounts';
import { useFreshBalances, useLiveQuotes } from '@/features/swap/live-market';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { enterAmount, switchOfferType } from '../actions';
import { ExpressHomeNativeLayout } from './layout/ExpressHomeNativeLayout';
import { ExpressHomeWebLayout } from './layout/ExpressHomeWebLayout';
import { NextStep } from './steps/NextStep';
import { VantorixExpressContextProvider } from './VantorixExpressContext';

/** Coins for the country's money and back, for people who want no market. */
export function VantorixExpressHome() {
  useLiveQuotes();
  useFreshBalances();
  useNamedOrder();
  return (
    <VantorixExpressContextProvider>
      <Container testID="vantorix-express-home">
        {isNativeApp ? <ExpressHomeNativeLayout /> : <ExpressHomeWebLayout />}
      </Container>
      <NextStep />
    </VantorixExpressContextProvider>
  );
}

/** The address can say what is wanted: whoever pressed "sell" elsewhere, or had to log in first, finds it entered. */
function useNamedOrder() {
  const dispatch = useDispatch();
  const location = useRouteLocation();
  const { type, amount, currency, amountCurrency = currency } = location.query;
  useEffect(() => {
    // An amount without a side is one to buy for, as in the market.
    const side = type === 'sell' ? 'sell' : 'buy';
    if (type || amount) dispatch(switchOfferType({ type: side }));
    // What was counted in money is no amount of coins to sell.
    const isGiven = !amountCurrency || isFiatCurrency(String(amountCurrency)) === (side === 'buy');
    if (isGiven && Number(amount) > 0) dispatch(enterAmount(String(amount)));
    // Whoever comes back here after the order doesn't find it entered once more.
    if (amount !== undefined) updateUrlQuery(location, 'amount', undefined);
  }, [dispatch, type, amount, amountCurrency]);
}
