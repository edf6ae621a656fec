import { pastExpressOrders } from './express/pastOrders';
import { expressSettings } from './express/settings';

/** Buying and selling with the exchange itself. */
export const buy = [expressSettings, pastExpressOrders];
