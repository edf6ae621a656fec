/*
 * Joins the payment filters in the store with the server's settings for the country, and hands out
 * setters that dispatch changes back to the store. The currency follows from the chosen country,
 * and from both follows whether wallets can be used. useInstantTrade puts that condition on top of
 * the switch kept in the quick trade context, while useSettingWithCountryDefault works on its own
 * and resolves one named setting.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { countryCodeToCurrency } from '@/core/amounts';
import { getServerEnvFromStore, useServerEnv } from '@/core/env';
import { selectUserSettings } from '@/core/session';
import type { RootState } from '@/core/store';
import { setFiatCountryCode, setGiftCardTypes, setPaymentMethods } from '../offers-list/actions';
import {
  DEFAULT_ALL_PAYMENT_METHODS,
  selectFiatCountryCode,
  selectGiftCardTypes,
  selectPaymentMethods,
} from '../offers-list/slice';
import { useQuickTradeContext } from './QuickTradeContext';

/** How, and in which country, the user wants to pay or be paid. The offers follow it. */
export function usePaymentSettings() {
  const dispatch = useDispatch();
  const here = useServerEnv('current_country', '');
  const selectedFiatCountryCode = useSelector(selectFiatCountryCode) ?? here;
  const selectedPaymentMethods = useSelector(selectPaymentMethods);
  const currencyHere = useServerEnv('current_currency', '').toUpperCase();
  // A country code that yields no currency falls back to the currency of the server's settings,
  // put in upper case above.
  const fiatCurrency = countryCodeToCurrency(selectedFiatCountryCode) ?? currencyHere;
  // These are compared in lower case: 'EUR' is looked up as 'eur'.
  const wallets = useServerEnv('fiat_wallet_currencies', []);
  return {
    fiatCurrency,
    selectedFiatCountryCode,
    selectedPaymentMethods,
    giftCardTypes: useSelector(selectGiftCardTypes),
    /** Offers can be paid from money that lies here: the country has wallets, and nothing else was chosen. */
    isFiatWalletAllowed:
      wallets.includes(fiatCurrency.toLowerCase()) &&
      [DEFAULT_ALL_PAYMENT_METHODS, 'fiat_wallet'].some(method => selectedPaymentMethods.includes(method)),
    setSelectedPaymentMethods: useCallback(
      (paymentMethods: string[]) => void dispatch(setPaymentMethods({ paymentMethods })),
      [dispatch],
    ),
    setSelectedFiatCountryCode: useCallback(
      (fiatCountryCode: string) => void dispatch(setFiatCountryCode({ fiatCountryCode })),
      [dispatch],
    ),
    setGiftCardTypes: useCallback((types: string[]) => void dispatch(setGiftCardTypes(types)), [dispatch]),
  };
}

/**
 * A truthy `forced` turns on the switch in the shared context, after the render; false or
 * undefined leaves it as it is.
 */
export function useInstantTrade(forced?: boolean) {
  const { isInstantTrade, setIsInstantTrade } = useQuickTradeContext();
  const { isFiatWalletAllowed } = usePaymentSettings();
  useEffect(() => {
    if (forced) setIsInstantTrade(forced, false);
  }, [forced, setIsInstantTrade]);
  // Only the value read is narrowed. Where wallets are not allowed it is false, but the context
  // keeps its own, which shows again once they are.
  return { isInstantTrade: isFiatWalletAllowed && isInstantTrade, setIsInstantTrade };
}

/** A choice of the user's; without one, that of their country, or everybody's. */
export function useSettingWithCountryDefault<Value>(name: string) {
  const own = useSelector((state: RootState) => selectUserSettings(state, name)) as Value | undefined;
  const country = useServerEnv('current_country', '');
  return (
    own ||
    getServerEnvFromStore<Record<string, Value>>(`site_countries_${name}`)?.[country] ||
    getServerEnvFromStore<Value>(name)
  );
}
