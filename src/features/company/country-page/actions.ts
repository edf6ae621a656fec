/*
 * The start, success and failure of one page request. Each carries the country code, so that a
 * late answer can still be filed under its own country.
 */
import { action } from '@/core/store/action';
import type { CountryPageAnswer } from './records';

const type = (name: string) => `vantorix/sub-landing/${name}`;

interface OfCountry {
  countryCode: string;
}

export const loadSubPageByCountryCode = action<OfCountry>(type('LOAD_SUB_PAGE_BY_COUNTRY_CODE'));
export const loadSubPageByCountryCodeSuccess = action<OfCountry & CountryPageAnswer>(
  type('LOAD_SUB_PAGE_BY_COUNTRY_CODE_SUCCESS'),
);
export const loadSubPageByCountryCodeError = action<OfCountry & { error: string }>(
  type('LOAD_SUB_PAGE_BY_COUNTRY_CODE_ERROR'),
);
