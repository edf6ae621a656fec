import { countryCodeToCurrency, getCountryCodeByFiatToken, toUpperCase } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';

/**
 * The country of an offer in this money. Many share one: the offer's own goes first, then the reader's, and any other
 * only when neither has it.
 */
export function countryOfMoney(currency: string, ownCountry?: string): string {
  const here = getServerEnvFromStore('current_country', '');
  const fits = (country?: string) => toUpperCase(countryCodeToCurrency(country)) === toUpperCase(currency);
  const known = [ownCountry, here].find(fits);
  return known ?? getCountryCodeByFiatToken(getServerEnvFromStore('country_currencies', {}), currency) ?? here;
}
