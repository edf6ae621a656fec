/*
 * Checks how a country's settings are read and changed, both in the global `SERVER_ENV` and in the
 * root slice of the store. Before each test a fresh record goes into the globals and then into a
 * new store. Mode changes write to the global in place, so those tests look at `SERVER_ENV`
 * itself, while the selectors are asked about the store's state.
 */
import { type AppStore, assignStore, createAppStore, reinitializeReducers } from '@/core/store';
import {
  decreaseModalCountInStore,
  getServerEnvFromStore,
  increaseModalCountInStore,
  isHomeMode,
  isPublishedFeature,
  isSameCurrentMode,
  rootSlice,
  selectModalCount,
  selectReferralChatEnabled,
  updateEnvFromMode,
  updateServerEnvAction,
} from '.';
import { SERVER_ENV, setEnvConfig } from './globals';

let store: AppStore;
beforeEach(() => {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      currency_to_fiat_token: { VND: 'vndk' },
      fiat_token_name: 'vndk',
      fiat_token_pair_enabled: true,
      original_trading_fee: 0.01,
      invest_counter_coin: 'usdt',
      reference_exchanges: { btc: [['binance_BTCUSD', 'Binance']] },
      referral_chat_enabled_country_codes: ['vn'],
      published_features: { earn: true, amm: ['linh'], lending: false },
    },
    coinCurrencyConfig: {
      coin_currencies: ['btc', 'eth'],
      coin_names: { btc: 'Bitcoin', eth: 'Ethereum' },
      not_coin_modes: ['home', 'swap'],
    },
  });
  // The globals must be filled first: the slice takes `SERVER_ENV` as its initial environment.
  store = createAppStore({ features: [{ slices: [rootSlice] }], report: console.error }).appStore;
  assignStore(store);
  store.dispatch(updateServerEnvAction(SERVER_ENV));
});

test('settings are read by key, by path, or by their default', () => {
  expect(getServerEnvFromStore('currency_to_fiat_token.VND')).toBe('vndk');
  // `USD` is missing from the map, so the step to `of` starts from undefined and must not throw.
  expect(getServerEnvFromStore('currency_to_fiat_token.USD.of')).toBeUndefined();
  expect(getServerEnvFromStore('countries', ['vn'])).toEqual(['vn']);
});

test('the mode of a page sets its coin and its fee', () => {
  updateEnvFromMode('btc');
  expect(SERVER_ENV).toMatchObject({
    coin_currency: 'btc',
    COIN_CURRENCY: 'BTC',
    coin_currency_name: 'Bitcoin',
    exchanges: [{ code: 'binance_BTCUSD', name: 'Binance' }],
    trading_fee: 0.01,
  });

  // The mode equals `fiat_token_name`, which brings the fee from 0.01 down to 0.
  updateEnvFromMode('vndk');
  expect(SERVER_ENV).toMatchObject({ coin_currency_name: 'VNDK', trading_fee: 0, is_in_fiat_token_mode: true });

  // `home` is listed in `not_coin_modes`, so it changes the mode and leaves `eth` as the coin. The
  // fee is worked out again for either kind.
  updateEnvFromMode('eth');
  updateEnvFromMode('home');
  expect(SERVER_ENV).toMatchObject({ mode: 'home', coin_currency: 'eth', trading_fee: 0.01 });

  // `invest` is not in that list; its own branch comes first and keeps it from being taken for a
  // coin.
  updateEnvFromMode('invest');
  expect(SERVER_ENV).toMatchObject({ mode: 'invest', coin_currency: 'eth', COUNTER_COIN: 'USDT' });
});

test('a page without a mode is home', () => {
  // No page is open, so the current mode is undefined. `isHomeMode` counts that as home, but
  // `isSameCurrentMode` compares strictly.
  expect([isHomeMode(), isHomeMode('btc'), isSameCurrentMode('home')]).toEqual([true, false, false]);
});

test('a feature is there for everyone, for some by name, or for those who test it', () => {
  expect(isPublishedFeature('earn')).toBe(true);
  expect([isPublishedFeature('amm'), isPublishedFeature('amm', { username: 'linh' })]).toEqual([false, true]);
  // A name alone doesn't open a feature that is set to false; the user's own testing flag does.
  expect([
    isPublishedFeature('lending', { username: 'linh' }),
    isPublishedFeature('lending', { testing_features: { lending: true } }),
  ]).toEqual([false, true]);
});

test('only a country that is listed for a product has it', () => {
  expect(selectReferralChatEnabled(store.getState())).toBe(true);
  // The reducer replaces the record and doesn't merge it, so the store now holds another object
  // than `SERVER_ENV`.
  store.dispatch(updateServerEnvAction({ current_country: 'ng' }));
  expect(selectReferralChatEnabled(store.getState())).toBe(false);
});

test('the environment outlives a logout and an empty update', () => {
  store.dispatch(updateServerEnvAction({}));
  store.dispatch(reinitializeReducers());
  expect(getServerEnvFromStore('current_country')).toBe('vn');
});

test('there are never fewer than no dialogs open', () => {
  // The count stops at 0, so one increase gives 1; without that limit, -1 + 1 would give 0.
  store.dispatch(decreaseModalCountInStore());
  store.dispatch(increaseModalCountInStore());
  expect(selectModalCount(store.getState())).toBe(1);
});
