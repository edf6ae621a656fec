import { SERVER_ENV } from './globals';

/** The market in which the app trades now, by its lower-case country code. */
export const getCurrentCountryCode = () => SERVER_ENV.current_country ?? '';
const nameOf = (code: string) => SERVER_ENV.country_names?.[code] ?? code.toUpperCase();
export const getCurrentCountryName = () => nameOf(getCurrentCountryCode());

/** The markets that can be chosen. */
export const getAvailableCountries = () => SERVER_ENV.countries ?? Object.keys(SERVER_ENV.country_names ?? {});
/** Markets as items of a choice: the given ones, or all. */
export const getCountryOptions = (codes = getAvailableCountries()) =>
  codes.map(value => ({ value, label: nameOf(value) }));
