/*
 * Gathers the home page's features into one list, `home`; a new feature has to be added here to
 * belong to it.
 */
import { banners } from './banners';
import { chainSite } from './chainSite';
import { coinPrices } from './coinPrices';
import { landingPictures } from './landingPictures';
import { priceAlerts } from './priceAlerts';
import { productWidgets } from './productWidgets';
import { socialAccounts } from './socialAccounts';

export const home = [coinPrices, banners, productWidgets, priceAlerts, socialAccounts, landingPictures, chainSite];
