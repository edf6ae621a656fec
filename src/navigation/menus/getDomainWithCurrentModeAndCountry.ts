import { getCurrentCoin } from '@/core/amounts';
import { getCurrentCountryCode } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { settings } from '@/platform/settings';

/** Where the website's pages about the current coin and market begin: the base of links that people share. */
export const getDomainWithCurrentModeAndCountry = () =>
  `${COIN_CURRENCY_CONFIG.domain ?? settings.API_URL}/${getCurrentCoin()}/${getCurrentCountryCode()}`;
