import { useMemo } from 'react';
import { getServerEnvFromStore, useServerEnv } from '@/core/env';
import { appAsyncStorage } from '@/platform/storage';

/** Prices are said in it where the country has no token of its own money. */
export const DEFAULT_SELECTED_FIAT_CURRENCY = 'usdt';
export const LOCAL_STORAGE_SELECTED_FIAT_CURRENCY = 'LOCAL_STORAGE_SELECTED_FIAT_CURRENCY_ON_COIN_LIST';

const offered = (fiatToken = '', currency = '') =>
  fiatToken && currency ? [currency.toLowerCase(), DEFAULT_SELECTED_FIAT_CURRENCY] : [DEFAULT_SELECTED_FIAT_CURRENCY];

/** The currencies in which prices can be read here. */
export function useAvailableFiats() {
  const token = useServerEnv('fiat_token_name');
  const currency = useServerEnv('current_currency');
  return useMemo(() => offered(token, currency), [token, currency]);
}

export const getAvailableFiats = () =>
  offered(getServerEnvFromStore('fiat_token_name'), getServerEnvFromStore('current_currency'));

/** The next currency of those; behind the last one comes the first. */
export const nextFiat = (fiats: string[], chosen: string) =>
  fiats[(fiats.indexOf(chosen) + 1) % fiats.length] ?? DEFAULT_SELECTED_FIAT_CURRENCY;

export const getSelectedCurrency = async () =>
  (await appAsyncStorage.getItem(LOCAL_STORAGE_SELECTED_FIAT_CURRENCY)) || null;
export const setSelectedCurrency = (currency: string) =>
  appAsyncStorage.setItem(LOCAL_STORAGE_SELECTED_FIAT_CURRENCY, currency);

/** What a list opens with: the currency that the user chose last, while it is offered, else the country's. */
export async function openingCurrency() {
  const fiats = getAvailableFiats();
  const stored = await getSelectedCurrency().catch(() => null);
  return stored && fiats.includes(stored) ? stored : (fiats[0] as string);
}
