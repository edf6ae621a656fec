import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { settings } from '@/platform/settings';

/** Where the operator's website stands. */
export const siteAddress = () => COIN_CURRENCY_CONFIG.domain ?? settings.API_URL;
