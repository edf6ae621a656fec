/*
 * Joins the page with the features its steps rely on; the slice and routine that open the trade
 * are not listed separately.
 */
import type { Feature } from '@/core/store';
import { localBankFeature } from '@/features/wallet/bank-accounts/local-bank';
import { savedAccountsFeature } from '../../saved-accounts';
import { tradeFeature } from '../../trade-room/feature';

/** The page on which a trade opens. */
export { TradeCreatePage as default } from './TradeCreatePage';
export const features: Feature[] = [tradeFeature, localBankFeature, savedAccountsFeature];
export const scrolls = true;
