import type { ServerEnv } from '@/core/env/records';
import { byCountry, countries, countryCodes } from './countries';

/** A country's name in the reader's language. */
export function nameOf(country: string, locale: string) {
  const names = new Intl.DisplayNames([locale, 'en'], { type: 'region' });
  return names.of(country.toUpperCase()) ?? country;
}

/** What is different in each country. */
export function countrySettings(code: string, asked?: string): ServerEnv {
  const country = countries[code];
  if (!country) return {};
  const locale = asked && /^[a-z]{2}(-[A-Z]{2})?$/.test(asked) ? asked : country.locale;
  return {
    current_country: code,
    country: code,
    locale,
    countries: countryCodes,
    custom_countries: [],
    country_names: byCountry((_, one) => nameOf(one, locale)),
    country_locale: byCountry(one => one.locale),
    js_date_format: country.dateFormat,
    date_time_format: `${country.dateFormat} HH:mm`,
    current_currency: country.currency.toLowerCase(),
    fiat_token_name: country.fiatToken ?? '',
    fiat_token_pair_enabled: Boolean(country.fiatToken),
    // These markets have the newer pages about the company.
    about_us_v2_enabled: ['za', 'in'].includes(code),
    country_contact: {
      address: `Vantorix, ${nameOf(code, locale)}`,
      email: `support-${code}@vantorix.example`,
      phone_number: '+1 555 0100',
    },
  };
}
