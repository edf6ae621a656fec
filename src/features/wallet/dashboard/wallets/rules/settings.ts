/*
 * Reads wallet settings from the store, so that components follow their changes. The two coin
 * lists fall back on SERVER_ENV while the store has none; an empty list in the store counts as an
 * answer and is kept.
 */
import { selectServerEnv } from '@/core/env';
import { SERVER_ENV } from '@/core/env/globals';
import type { RootState } from '@/core/store';

export const selectEnvSettingsMlmEnabled = (state: RootState) => selectServerEnv(state, 'mlm_enabled');
export const selectIsArtuvotokenid2EnabledFromServerEnv = (state: RootState) =>
  Boolean(selectServerEnv(state, 'artuvotokenid2_enabled'));
export const selectAltcoinCurrenciesFromServerEnv = (state: RootState) =>
  selectServerEnv(state, 'altcoin_currencies') ?? SERVER_ENV.altcoin_currencies;
export const selectDepositableAndWithdrawableCoinsFromServerEnv = (state: RootState) =>
  selectServerEnv(state, 'depositable_and_withdrawable_coins') ?? SERVER_ENV.depositable_and_withdrawable_coins;
