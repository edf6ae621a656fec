/*
 * Puts what trading between people needs into one ordered list.
 */
import { banks } from './banks';
import { p2pOffers } from './offers';
import { savedAccounts } from './savedAccounts';
import { trades } from './trades';

export const p2p = [p2pOffers, trades, banks, savedAccounts];
