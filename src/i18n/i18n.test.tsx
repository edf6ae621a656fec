/*
 * Checks the lookup of texts, the change of language and the small helpers that write percentages,
 * device languages and payment methods. The language in use is state shared by the whole module,
 * so each test leaves it to `afterEach` to bring English back. Texts follow `loadTranslation`,
 * while `inPercent` follows the locale in the server environment; a test has to set the one it is
 * about.
 */
import { render } from '@testing-library/react-native';
import { isValidElement } from 'react';
import { setEnvConfig } from '@/core/env/globals';
import { deviceLocale } from '@/platform/deviceLocale';
import {
  getCurrentDeviceLanguage,
  inPercent,
  isSupportedLanguage,
  loadTranslation,
  loadWords,
  pmTranslate,
  switchableLocales,
  TRANSLATIONS,
  translate,
} from '.';

jest.mock('@/platform/deviceLocale', () => ({ deviceLocale: jest.fn() }));
// The promise is returned, so Jest waits for English before the next test begins.
afterEach(() => loadTranslation('en'));

test('what a server sends as a key can always be shown', () => {
  // Every plain object inherits `constructor` and `toString`: a lookup that is not limited to own
  // keys would find functions here.
  for (const key of ['constructor', 'toString', 'Your bank is closed today.'])
    expect(translate(key as string)).toBe(key);
  // With the last argument set, an unknown key is made readable instead of being returned as it
  // is.
  expect(translate('bank_card_payout' as string, {}, TRANSLATIONS, true)).toBe('Bank card payout');
});

test('a text whose params are left out names the coin in use and never says "undefined"', () => {
  setEnvConfig({ serverEnv: { COIN_CURRENCY: 'BTC' } });
  expect(translate('coin_address_virus_warning')).toContain('your BTC address');
  expect(translate('trade_remind_username_via')).not.toContain('undefined');
});

test('the percent sign stands where the language has it, and a minus always first', () => {
  const written = (locale: string) => {
    setEnvConfig({ serverEnv: { locale } });
    return [inPercent(5), inPercent('-0.92')];
  };
  expect(written('tr')).toEqual(['%5', '-%0.92']);
  expect(written('en')).toEqual(['5%', '-0.92%']);
});

test('every text of every language can be drawn', async () => {
  for (const locale of switchableLocales()) {
    await loadTranslation(locale);
    // Read after the load, because the table changes with the language. No params are given, so
    // the entries must also bear missing ones.
    for (const key of Object.keys(TRANSLATIONS)) {
      const text: unknown = translate(key);
      expect(typeof text === 'string' || isValidElement(text)).toBe(true);
      if (isValidElement(text)) render(text);
    }
  }
});

test('of two languages chosen quickly the last one stays, for areas that come later too', async () => {
  // The calls run up to their first wait one after another, so "vi" is the last choice. The load
  // for "en" finds that out when it has its words, and starts over.
  await Promise.all([loadTranslation('vi'), loadTranslation('en'), loadTranslation('vi')]);
  expect(translate('close')).toBe('Đóng');
  // Only the area is named here: its words must come in the language chosen before.
  await loadWords('wallet');
  expect(translate('withdraw_to')).toBe('Đến');
});

test('a language that has no words yet shows English', async () => {
  await loadTranslation('de');
  expect(translate('close')).toBe('Close');
});

// The script or region decides between the two forms of Chinese, and a bare "zh" counts as
// simplified. "de" is recognised but has no entry in `LANGUAGE_NAMES`.
test.each([
  ['vi-VN', 'vi', true],
  ['zh-Hant-TW', 'zh-TW', true],
  ['zh-HK', 'zh-TW', true],
  ['zh', 'zh-CN', true],
  ['in-ID', 'id', true],
  ['de-DE', 'de', false],
])('a device set to %s speaks %s', (tag, code, supported) => {
  jest.mocked(deviceLocale).mockReturnValue({ tag });
  expect(getCurrentDeviceLanguage()).toBe(code);
  expect(isSupportedLanguage(code)).toBe(supported);
});

test('payment methods have names', () => {
  expect(pmTranslate({ method: 'fiat_wallet', currency: 'VND' })).toBe('VND wallet');
  // The currency is put in capitals for the brackets; the wallet's name above takes it as it is
  // given.
  expect(pmTranslate({ method: 'local_bank', currency: 'vnd' })).toBe('Bank transfer (VND)');
  expect(pmTranslate({ method: 'local_bank', currency: 'vnd', withoutCurrency: true })).toBe('Bank transfer');
  expect(pmTranslate({ method: 'Gift Cards', giftCardType: 'Amazon' })).toBe('Amazon');
  // There is no `payment_method_MoMo`, so the server's own name is shown.
  expect(pmTranslate({ method: 'MoMo' })).toBe('MoMo');
});
