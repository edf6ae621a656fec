import { call, put, select, takeLatest } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import type { CountryAndLocale } from '@/core/app-state/records';
import { loadServerEnv, updateEnvFromMode, updateServerEnvAction } from '@/core/env';
import { selectStateParams } from '@/core/location';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { noticeError } from '@/ui/toast';
import { selectCountry, setLocale } from '../actions';

const { renderCountryAndLocale, requestRenderCountryAndLocale, setCountryAndLocaleCode } = NativeAppActions;

/** Another country or language, chosen by the user or named by a link. */
export function* watchCountryAndLocale() {
  yield* takeLatest(setLocale, ({ payload: locale }) => change({ locale }));
  yield* takeLatest(selectCountry, ({ payload: country }) => change({ country }));
  yield* takeLatest(setCountryAndLocaleCode, ({ payload }) => change(payload));
  yield* takeLatest(requestRenderCountryAndLocale, render);
}

function* change({ country, locale }: CountryAndLocale) {
  try {
    const { serverEnv } = yield* call(loadServerEnv, country, locale);
    // A link can name a language that does not exist: what counts is the one that was loaded.
    yield* put(requestRenderCountryAndLocale({ country, locale: locale && serverEnv.locale }));
    yield* put(updateServerEnvAction(serverEnv));
  } catch {
    // Links wait for the end of a change. This one ends without changing anything.
    yield* put(renderCountryAndLocale({}));
    noticeError(translate('country_or_language_not_changed'));
  }
}

function* render({ payload }: ActionOf<typeof requestRenderCountryAndLocale>) {
  const { mode } = yield* select(selectStateParams);
  updateEnvFromMode(mode as string | undefined);
  yield* put(renderCountryAndLocale(payload));
}
