import { SERVER_ENV } from '@/core/env/globals';

/** The exchange's own name of a country, or the one that the device knows; a phone that knows none shows the code. */
export const countryName = (code: string): string =>
  SERVER_ENV.country_names?.[code.toLowerCase()] ??
  (typeof Intl.DisplayNames === 'function'
    ? new Intl.DisplayNames([SERVER_ENV.locale ?? 'en'], { type: 'region' }).of(code)
    : undefined) ??
  code;
