/*
 * Gathers the features around rewards in one list; a new one has to be added here to belong to it.
 */
import { cashbackCampaigns } from './cashbackCampaigns';
import { firstTradeBonus } from './firstTradeBonus';
import { frozenBalances } from './frozenBalances';
import { productBanners } from './productBanners';
import { referral } from './referral/requests';
import { voucherRequests } from './voucherRequests';

export const rewards = [voucherRequests, cashbackCampaigns, referral, frozenBalances, firstTradeBonus, productBanners];
