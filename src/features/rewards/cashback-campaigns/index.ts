/** What comes back of swaps, as long as a campaign lasts: a box for each, which the swap form shows. */
export { CashbackCampaigns } from './CashbackCampaigns';
