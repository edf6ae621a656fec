import { getServerEnvFromStore } from '@/core/env';
import type { AdsRates, CountryAdsRates } from '@/core/market/records';

/** What the market pays and asks, as it was last asked for: kept for every country that an offer was written for. */
const known: AdsRates = { global: {} };

export const selectAdsRatesFromAPI = () => known;

/** Takes an answer in, and gives what counts in the country: its own rates go before the world's. */
export function handleOfferAdsRates(
  answer: AdsRates | undefined,
  country = getServerEnvFromStore('current_country', ''),
): CountryAdsRates | undefined {
  if (!answer) return undefined;
  known.global = { ...known.global, ...answer.global };
  known[country] = { ...known[country], ...answer[country] };
  return { ...known.global, ...known[country] };
}
