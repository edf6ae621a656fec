import { call, put, select } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import type { CountryAndLocale } from '@/core/app-state/records';
import { loadServerEnv, updateEnvFromMode, updateServerEnvAction } from '@/core/env';
import { selectStateParams } from '@/core/location';
import type { selectCountry, setLocale } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { fetchReferralProgramCampaign } from '@/features/rewards/referral-program/actions';
import { translate } from '@/i18n';

const { renderCountryAndLocale, requestRenderCountryAndLocale, setCountryAndLocaleCode } = NativeAppActions;

/** A login link names both. */
export function* handleSetCountryAndLocaleCode({ payload }: ActionOf<typeof setCountryAndLocaleCode>) {
  yield* change(payload);
}

export function* handleRefreshCountry({ payload: country }: ActionOf<typeof selectCountry>) {
  if (yield* change({ country })) yield* put(fetchReferralProgramCampaign.request());
}

export function* handleRefreshLanguage({ payload: locale }: ActionOf<typeof setLocale>) {
  yield* change({ locale });
}

/** Whoever chose hears of a failure only when it is final: no other domain is tried meanwhile. In ms. */
const PATIENCE = 30_000;

function* change({ country, locale }: CountryAndLocale) {
  try {
    const { serverEnv } = yield* call(loadServerEnv, country, locale, undefined, PATIENCE);
    // A link can name a language that does not exist: what counts is the one that was loaded.
    yield* put(requestRenderCountryAndLocale({ country, locale: locale && serverEnv.locale }));
    yield* put(updateServerEnvAction(serverEnv));
    return true;
  } catch {
    // Links wait for the end of a change. This one ends without changing anything.
    yield* put(renderCountryAndLocale({}));
    noticeError(translate('country_or_language_not_changed'));
    return false;
  }
}

/** The new settings are there: they are made to speak of the open page's area, and the app shows them. */
export function* handleRequestRenderCountryAndLocale({ payload }: ActionOf<typeof requestRenderCountryAndLocale>) {
  const { mode } = yield* select(selectStateParams);
  updateEnvFromMode(mode as string | undefined);
  yield* put(renderCountryAndLocale(payload));
}
