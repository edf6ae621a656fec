/*
 * Turns a chosen market or coin into store actions and brings the language in line when the
 * country list arrives. A market path is first resolved against that list, which may mean waiting
 * for it; then the welcome screen, country and language follow, with at most one of the last two
 * asked to reload the page.
 */
import { put, select, take } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { crashReports } from '@/platform/crashReports';
import {
  type changeCoinCurrency,
  type changeCountry,
  closeWelcome,
  openWelcome,
  setCoinCurrencyAction,
  setCountries,
  setCountryCodeAction,
  setLanguageCodeAction,
  setTitle,
  updateStatusBarColorAction,
} from '../core/actions';
import { localizeCoinCurrency } from '../core/coins';
import { APP_NAME } from '../core/constants';
import { CHANGE_COIN_EVENT } from '../core/events';
import {
  selectCoinCurrency,
  selectCountries,
  selectCountryCode,
  selectIsWelcomeOpen,
  selectLanguageCode,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';

export function* handleChangeCountry({ payload: { countryPath, reloadRequired } }: ActionOf<typeof changeCountry>) {
  try {
    const chosen = countryPath && (yield* extractCountryCodeAndLangCode(countryPath));
    // An empty path and a country that is not in the list both end here, with the state untouched.
    if (!chosen) return;
    const { countryCode, langCode } = chosen;
    const isWelcomeOpen = yield* select(selectIsWelcomeOpen);
    // The two are equal just when something must change: the screen is open though a country is
    // chosen, or closed though there is none.
    if (isWelcomeOpen === !!countryCode) yield* put(isWelcomeOpen ? closeWelcome() : openWelcome());
    const isNewLanguage = langCode !== (yield* select(selectLanguageCode));
    if (countryCode && countryCode !== (yield* select(selectCountryCode)))
      yield* put(setCountryCodeAction(countryCode, reloadRequired && !isNewLanguage)); // the page loads once for both
    if (isNewLanguage) yield* put(setLanguageCodeAction(langCode, reloadRequired));
    yield* put(setTitle(APP_NAME));
  } catch (error) {
    crashReports.exception(error);
  }
}

/** "vn-en" is Vietnam in English; any other language in the path means the country's own. */
function* extractCountryCodeAndLangCode(countryPath: string) {
  // The reducers have handled `setCountries` before the saga resumes, so the select below sees the
  // new list.
  if (!(yield* select(selectCountries))?.length) yield* take(setCountries);
  // "vn" has no second part, so `language` becomes empty and the country's locale is used.
  const [countryCode = '', language = ''] = countryPath.split('-').map(part => part.trim());
  const country = (yield* select(selectCountries))?.find(({ country_code }) => country_code === countryCode);
  return country && { countryCode, langCode: language === 'en' ? 'en' : country.locale };
}

/** Whoever reads English goes on doing so; the others read what the country speaks. */
export function* handleSetCountries({ payload: countries }: ActionOf<typeof setCountries>) {
  const language = yield* select(selectLanguageCode);
  const countryCode = yield* select(selectCountryCode);
  if (language === 'en' || !countryCode) return;
  // A country missing from the new list gives an empty locale, which then replaces the language.
  const locale = countries.find(({ country_code }) => country_code === countryCode)?.locale ?? '';
  if (locale !== language) yield* put(setLanguageCodeAction(locale));
}

export function* handleChangeCoinCurrency({ payload }: ActionOf<typeof changeCoinCurrency>) {
  const coin = localizeCoinCurrency(payload.coinCurrency);
  // Choosing the same coin again neither resets the title nor logs an event.
  if (!coin || coin === (yield* select(selectCoinCurrency))) return;
  yield* put(setTitle(APP_NAME));
  yield* put(setCoinCurrencyAction(coin));
  ShellNativeServices.sendLogEvent(CHANGE_COIN_EVENT, { coin });
  yield* put(updateStatusBarColorAction());
}
