import { amplitude, appsFlyer, firebaseAnalytics } from '@/platform/analytics';
import { settings } from '@/platform/settings';

/** Builds that are not from a store are our own people's: they would spoil what the product is judged by. */
const countsProductUse = settings.DISTRIBUTION_TYPE === 'store';

/** Everyone who hears of every event. */
export const services = [...(countsProductUse ? [amplitude] : []), appsFlyer, firebaseAnalytics];
