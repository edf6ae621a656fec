import { call, put, select, takeLatest } from 'typed-redux-saga';
import { loadServerEnv, updateServerEnvAction } from '@/core/env';
import { selectLocation } from '@/core/location';
import { selectCountry, setLocale, stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { listenNetworkAccess } from '@/platform/network';

/** Another language or another market, chosen on the website. */
export function* watchMarketChoice() {
  yield* takeLatest(setLocale, speak);
  yield* takeLatest(selectCountry, goToMarket);
}

function* speak({ payload: locale }: ActionOf<typeof setLocale>) {
  try {
    const { serverEnv } = yield* call(loadServerEnv, undefined, locale);
    yield* put(updateServerEnvAction(serverEnv));
  } catch {
    noticeError(translate('fetching_data_error'));
  }
}

/** The website starts anew in another market: without a line that would end on the browser's own error page. */
function* goToMarket({ payload: country }: ActionOf<typeof selectCountry>) {
  if (!isConnected()) return noticeError(translate('exchange_not_reached'));
  const { mode } = (yield* select(selectLocation)).payload;
  yield* put(stateGo({ type: 'root.landing', payload: { mode, country } }));
}

function isConnected() {
  let isNow = true;
  listenNetworkAccess(is => {
    isNow = is;
  })();
  return isNow;
}
