/*
 * Holds the text of the amount field and whether it counts coins or money, and passes each change
 * on as a debounced search. Typing, switching the currency and changing the market all end in the
 * same search function. The last currency used is read from storage when the field appears and
 * written back when the reader switches.
 */
import { useEffect, useState } from 'react';
import { isFiatCurrency } from '@/core/amounts';
import { reportError, sendEventLog } from '@/core/analytics';
import { useUpdate } from '@/core/app-state';
import { p2pSelectionStorage } from './selectionStorage';
import type { QuickTrade } from './useQuickTrade';

/** The amount that is typed into a quick trade, in the coin or in money. The offers for it follow. */
export function useAmountInput(quickTrade: QuickTrade) {
  const { type, mode, fiatCurrency, selectedFiatCountryCode, selectedPaymentMethods, giftCardTypes } = quickTrade;
  const [amount, setText] = useState('');
  const [isInCoins, setInCoins] = useState(false);
  // Derived, not stored, so a change of coin or country carries over to the field at once.
  const amountCurrency = isInCoins ? mode : fiatCurrency;

  useEffect(() => {
    // With nothing remembered the field stays in money. A remembered 'btc' switches to coins,
    // though not to that coin: amountCurrency then follows the current mode.
    const takeOver = (last?: string) => setInCoins(last !== undefined && !isFiatCurrency(last));
    p2pSelectionStorage.getUserSelectedCurrency().then(({ amountCurrency: last }) => takeOver(last), reportError);
  }, []);

  // Text and currency are arguments because the state set in the same event still has its old
  // value until the next render.
  const search = (text: string, currency: string) =>
    quickTrade.debouncedInput({
      amount: text,
      amountCurrency: currency,
      filteringCountryCode: selectedFiatCountryCode,
      filteringPaymentMethods: selectedPaymentMethods,
      filterGiftCardTypes: giftCardTypes,
    });
  // The same amount in another market is another question.
  useUpdate(() => {
    if (amount) search(amount, amountCurrency);
  }, [type, mode, fiatCurrency, selectedFiatCountryCode, selectedPaymentMethods, giftCardTypes]);

  return {
    amount,
    amountCurrency,
    isInCoins,
    setAmount(next: string | number) {
      setText(String(next));
      search(String(next), amountCurrency);
    },
    setSelectedInputCurrency(next: string) {
      // Choosing the same currency again would otherwise store it, search and count an event for
      // nothing.
      if (next === amountCurrency) return;
      setInCoins(next === mode);
      quickTrade.rememberAmountInputCurrency(next);
      // The number is kept and not converted: 100 in money becomes a search for 100 in the coin.
      search(amount, next);
      if (quickTrade.quickTradeFailed) quickTrade.setChangeCoinInputAfterFailed(true);
      sendEventLog('p2p_taker_view_coin_fiat_select_popup');
    },
  };
}

export type AmountInput = ReturnType<typeof useAmountInput>;
