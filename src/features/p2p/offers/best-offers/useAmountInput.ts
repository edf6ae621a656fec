import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { isFiatCurrency, normalizeAmountString, parseFloatAmount, toUpperCase } from '@/core/amounts';
import { reportError, sendEventLog } from '@/core/analytics';
import { usePrevious, useUpdate } from '@/core/hooks';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import { useRouteLocation } from '@/navigation';
import { useOnlyOnline } from '../filters/useOnlyOnline';
import { p2pSelectionStorage } from './selectionStorage';
import { selectQuickTrade } from './slice';
import type { QuickTrade } from './useQuickTrade';

interface AmountQuery {
  amount?: string;
  currency?: string;
  /** What links from trades say instead: a currency or a coin, in lower case. */
  amountCurrency?: string;
}

function readQuery({ amount, amountCurrency, currency = amountCurrency }: AmountQuery = {}, coinCurrency: string) {
  if (!(parseFloatAmount(amount) > 0)) return undefined;
  const money = isFiatCurrency(currency) ? toUpperCase(currency) : undefined;
  return { amount: normalizeAmountString(amount), currency: money, coinCurrency };
}

/** The amount that is typed into a quick trade, in the coin or in money. The offers for it follow. */
export function useAmountInput(quickTrade: QuickTrade) {
  const { type, mode, fiatCurrency, selectedFiatCountryCode, selectedPaymentMethods, giftCardTypes } = quickTrade;
  const store = useStore<RootState>();
  const { query, prev } = useRouteLocation();
  // A link names the amount that it is about. Whoever comes back from an offer goes on comparing instead.
  const [last] = useState(() => {
    const { criteria, findingCount } = selectQuickTrade(store.getState());
    const searched = findingCount > 0 ? criteria : undefined;
    const linked = readQuery(query, mode);
    const wanted = prev?.type === 'root.offerDetails' ? (searched ?? linked) : (linked ?? searched);
    const isHere = wanted?.currency ? wanted.currency === fiatCurrency : wanted?.coinCurrency === mode;
    return isHere ? wanted : undefined;
  });
  const [amount, setText] = useState(String(last?.amount ?? ''));
  const [isInCoins, setInCoins] = useState(last !== undefined && !last.currency);
  const { isOnlyOnline } = useOnlyOnline();
  const amountCurrency = isInCoins ? mode : fiatCurrency;

  useEffect(() => {
    if (last) return search(amount, amountCurrency);
    const takeOver = (currency?: string) => setInCoins(currency !== undefined && !isFiatCurrency(currency));
    p2pSelectionStorage.getUserSelectedCurrency().then(one => takeOver(one.amountCurrency), reportError);
  }, []);

  const search = (text: string, currency: string) =>
    quickTrade.debouncedInput({
      amount: text,
      amountCurrency: currency,
      filteringCountryCode: selectedFiatCountryCode,
      filteringPaymentMethods: selectedPaymentMethods,
      filterGiftCardTypes: giftCardTypes,
      filterOffline: isOnlyOnline ? false : undefined,
    });
  // The same amount in another market is another question.
  useUpdate(() => {
    if (amount) search(amount, amountCurrency);
  }, [type, mode, fiatCurrency, selectedFiatCountryCode, selectedPaymentMethods, giftCardTypes, isOnlyOnline]);

  // On phones the market lies ready, with another amount in it, when a link leads there.
  useUpdate(() => {
    const linked = readQuery(query, mode);
    if (!linked || (linked.currency ?? fiatCurrency) !== fiatCurrency) return;
    setText(linked.amount);
    setInCoins(!linked.currency);
    search(linked.amount, linked.currency ?? mode);
  }, [query]);

  // An open tab goes from one person to the next, and their amounts don't.
  const userId = useSelector(selectUserId);
  const userBefore = usePrevious(userId);
  useUpdate(() => {
    if (!userBefore) return;
    setText('');
    search('', amountCurrency);
  }, [userId]);

  return {
    amount,
    amountCurrency,
    isInCoins,
    setAmount(next: string | number) {
      setText(String(next));
      search(String(next), amountCurrency);
    },
    /** An amount of the coin, whatever the field counts in. */
    setCoins(next: string) {
      setInCoins(true);
      setText(next);
      search(next, mode);
    },
    setSelectedInputCurrency(next: string) {
      if (next === amountCurrency) return;
      setInCoins(next === mode);
      quickTrade.rememberAmountInputCurrency(next);
      search(amount, next);
      if (quickTrade.quickTradeFailed) quickTrade.setChangeCoinInputAfterFailed(true);
      sendEventLog('p2p_taker_view_coin_fiat_select_popup');
    },
  };
}

export type AmountInput = ReturnType<typeof useAmountInput>;
