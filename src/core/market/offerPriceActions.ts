import { action } from '@/core/store/action';
import type { CountryAdsRates } from './records';

const offerPrice = (name: string) => `vantorix/Shared/OfferPrice/${name}`;

export const setConvertToUsd = action<boolean>(offerPrice('SET_CONVERT_TO_USD'));
/** The ads rates of the current country; those of every other country are dropped. */
export const initAdsRates = action<CountryAdsRates>(offerPrice('INIT_ADS_RATES'));
/** The ads rates of the current country; other countries keep theirs. */
export const setAdsRates = action<CountryAdsRates>(offerPrice('SET_ADS_RATES'));
