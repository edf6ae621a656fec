import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { currencyToFiatToken, isFiatToken, toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import {
  fetchAmmPoolStates,
  subscribeAmmPoolStateChanges,
  unsubscribeAmmPoolStateChanges,
} from '@/core/market/actions';
import { quotePools, usePoolStates } from '@/features/swap/quote';
import type { QuickTradeProps } from '../records';

/** What the exchange's own pools take or give now for the amount; nothing where they are not offered or don't trade it. */
export function usePoolQuote({
  type,
  mode,
  coinAmount,
  fiatAmount,
  amountCurrency,
  hideAmmSwapOption,
}: QuickTradeProps) {
  const isPublished = useServerEnv('amm_swap_quick_trade_published', false);
  const fiatCurrency = useServerEnv('current_currency', '').toUpperCase();
  // Pools trade the money that lies in wallets, and only that of the reader's own is at hand.
  const hasWallet = currencyToFiatToken(fiatCurrency) !== undefined;
  const isComparable = !fiatAmount || amountCurrency?.toUpperCase() === fiatCurrency;
  const isOffered = isPublished && !hideAmmSwapOption && hasWallet && isComparable && !isFiatToken(mode);
  usePoolsNow(isOffered);

  const pools = Object.values(usePoolStates());
  const isPatient = useIsPatient();
  if (!isOffered) return undefined;
  if (pools.length === 0) return isPatient ? 'arriving' : undefined;
  const [coin, money] = [toLowerCase(mode), toLowerCase(fiatCurrency)];
  const [sourceCoin, destinationCoin] = type === 'buy' ? [money, coin] : [coin, money];
  const isSource = (type === 'buy') === Boolean(fiatAmount);
  const amount = fiatAmount || coinAmount;
  const quote = quotePools({
    sourceCoin,
    destinationCoin,
    [isSource ? 'sourceAmount' : 'destinationAmount']: amount,
  });
  if (!quote) return undefined;
  const [paid, coins] =
    type === 'buy' ? [quote.sourceAmount, quote.destinationAmount] : [quote.destinationAmount, quote.sourceAmount];
  return { quote, fiatCurrency, fiatAmount: paid, coinAmount: coins };
}

export type OfferedQuote = Exclude<ReturnType<typeof usePoolQuote>, 'arriving' | undefined>;

/** In ms. */
const LONG_ENOUGH = 3000;

/** Offers must not move under the finger of somebody who presses one. A place that stays empty is no use either. */
function useIsPatient() {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), LONG_ENOUGH);
    return () => clearTimeout(timer);
  }, []);
  return isPatient;
}

/** Follows the pools while somebody sees their price. */
function usePoolsNow(isNeeded: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isNeeded) return;
    dispatch(subscribeAmmPoolStateChanges());
    dispatch(fetchAmmPoolStates());
    return () => void dispatch(unsubscribeAmmPoolStateChanges());
  }, [isNeeded, dispatch]);
}
