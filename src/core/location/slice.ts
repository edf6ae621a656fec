/*
 * Reduces every move and every choice of country or language into the one `Location` that the
 * selectors read. Country and `appLanguage` lie in the payload beside the page's own parameters,
 * so a move has to carry them over. A choice only raises `reloadCountryAndLocale`;
 * `renderCountryAndLocale` later writes the new values and lowers the flag.
 */
import { NativeAppActions } from '@/core/app-state/actions';
import { SERVER_ENV } from '@/core/env/globals';
import { locationChanged, requestUpdateLocation, selectCountry, setLocale } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { isNativeApp } from '@/platform/target';

const initial: Location = {
  type: '',
  payload: { mode: '', type: null },
  query: {},
  search: '',
  pathname: '',
  reloadCountryAndLocale: false,
};

/** Whether a chosen value means that texts and settings must be loaded anew. */
const differs = (chosen: string, current: unknown) => Boolean(current) && chosen !== current;

export const locationSlice = defineSlice<Location>({
  key: 'location',
  initial,
  on: on => {
    on([locationChanged, requestUpdateLocation], (state, next) => {
      const { country, appLanguage } = state.payload;
      // A link can show one page of another market. The phone app stays in the one that its user chose.
      const market = isNativeApp && country ? { country } : undefined;
      // The order of the spreads decides: the old country and language fill gaps, the new payload
      // overrides them, and `market` comes last. With "vn" chosen, a link for "ng" leaves the
      // phone app at "vn" but takes the web to "ng". Other old parameters are dropped.
      return { ...state, ...next, payload: { country, appLanguage, ...next.payload, ...market } };
    });

    on(NativeAppActions.renderCountryAndLocale, (state, { country, locale }) => ({
      ...state,
      payload: { ...state.payload, ...(country && { country }), ...(locale && { appLanguage: locale }) },
      reloadCountryAndLocale: false,
    }));
    on(NativeAppActions.setMode, (state, mode) => ({ ...state, payload: { ...state.payload, mode } }));
    // The payload keeps the old language here. With none set yet, `differs` gives false and
    // nothing is reloaded.
    on(setLocale, (state, locale) => ({
      ...state,
      reloadCountryAndLocale: differs(locale, state.payload.appLanguage),
    }));
    on(selectCountry, (state, country) => ({
      ...state,
      reloadCountryAndLocale: differs(country, state.payload.country),
    }));
    on(NativeAppActions.setCountryAndLocaleCode, (state, { country, locale }) => {
      const currentCountry = state.payload.country || SERVER_ENV.current_country || 'au';
      const currentLocale = state.payload.appLanguage || SERVER_ENV.locale || 'en';
      const changes = country !== currentCountry || locale !== currentLocale;
      // Both values must be given: from "vn" and "en", a locale "vi" without a country leaves the
      // flag false.
      return { ...state, reloadCountryAndLocale: Boolean(country && locale && changes) };
    });
  },
});
