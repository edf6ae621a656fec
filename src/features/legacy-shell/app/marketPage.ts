import { put, select } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { type setCountryCodeAction, type setLanguageCodeAction, setWebViewActiveSrefAction } from '../core/actions';
import { addHeadersAsQueryString, extractUrl } from '../core/addresses';
import { DEFAULT_COIN_CURRENCY } from '../core/constants';
import {
  selectCoinCurrency,
  selectCountryCode,
  selectCurrentWebViewUri,
  selectLanguageCode,
  selectMobileSites,
  selectSiteDomain,
} from '../core/selectors';
import { openAddress } from './openAddress';

/** Another country or language was chosen: the coin's market there. */
export function* handleCountryOrLangCode({
  payload: { reloadRequired },
}: ActionOf<typeof setCountryCodeAction | typeof setLanguageCodeAction>) {
  if (!reloadRequired) return;
  const address = yield* marketAddress();
  if (!address || address === (yield* select(selectCurrentWebViewUri))) return;
  yield* put(setWebViewActiveSrefAction(null));
  yield* openAddress(address);
}

function* marketAddress() {
  const coin = (yield* select(selectCoinCurrency)) || DEFAULT_COIN_CURRENCY;
  const country = yield* select(selectCountryCode);
  const language = yield* select(selectLanguageCode);
  const sites = yield* select(selectMobileSites);
  const site = sites?.[coin] ?? sites?.[DEFAULT_COIN_CURRENCY];
  const { protocol, hostname } = extractUrl(yield* select(selectSiteDomain));
  const market = site?.url ?? (hostname && `${protocol}${hostname}/${coin}`);
  // Without a language in its address the website goes on in the one that was chosen last.
  const segment = [country, language].filter(Boolean).join('-');
  return market && addHeadersAsQueryString(`${market}${country ? `/${segment}` : ''}`);
}

/** The front page, as for somebody who wants to sign in. */
export function* handleOpenRootUrl() {
  yield* openAddress(yield* select(selectSiteDomain));
}
