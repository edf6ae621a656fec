/*
 * Turns a country code and a wished language into the settings that differ by market.
 * `settings.ts` lays the result over what the features bring and under the operator's changes. A
 * code that is no market, such as the '' used at startup, adds nothing.
 */
import type { ServerEnv } from '@/core/env/records';
import { namesIn } from '../core/languages';
import { byCountry, countries, countryCodes } from './countries';

export const nameOf = (country: string, locale: string) => namesIn(locale)(country);

/** What is different in each country. */
export function countrySettings(code: string, asked?: string): ServerEnv {
  const country = countries[code];
  if (!country) return {};
  // Only the form is checked: 'vi' and 'pt-BR' pass, while 'EN' or a quotation mark gives way to
  // the country's own language. The environment route writes this value into a cookie.
  const locale = asked && /^[a-z]{2}(-[A-Z]{2})?$/.test(asked) ? asked : country.locale;
  const nameHere = namesIn(locale);
  return {
    current_country: code,
    country: code,
    locale,
    countries: countryCodes,
    custom_countries: [],
    country_names: byCountry((_, one) => nameHere(one)),
    country_locale: byCountry(one => one.locale),
    js_date_format: country.dateFormat,
    date_time_format: `${country.dateFormat} HH:mm`,
    current_currency: country.currency.toLowerCase(),
    fiat_token_name: country.fiatToken ?? '',
    fiat_token_pair_enabled: Boolean(country.fiatToken),
    // These markets have the newer pages about the company.
    about_us_v2_enabled: ['za', 'in'].includes(code),
    country_contact: {
      address: `Vantorix, ${nameHere(code)}`,
      email: `support-${code}@vantorix.example`,
      phone_number: '+1 555 0100',
    },
  };
}
