import { partnerPage } from './card/partnerPage';
import { cardPurchases } from './card/requests';
import { pastExpressOrders } from './express/pastOrders';
import { expressSettings } from './express/settings';
import { pastBuys } from './recurring/pastBuys';
import { recurringBuys } from './recurring/requests';

/** Buying and selling with the exchange itself. */
export const buy = [expressSettings, pastExpressOrders, recurringBuys, pastBuys, cardPurchases, partnerPage];
