/*
 * Sets up the campaign that a whole country shares: its actions, its slice and the saga that loads
 * and follows it. Slice and saga get the same actions, so what the saga puts is what the slice
 * stores.
 */
import { call, select } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { get } from '@/core/http';
import type { RootState } from '@/core/store';
import { loadActions, updateActions } from './campaignActions';
import { campaignSlice } from './campaignSlice';
import type { CashbackCampaign } from './records';
import { watchCampaign } from './watchCampaign';

export const loadCampaign = loadActions('vantorix/campaign/cashback-campaign/LOAD_CAMPAIGN');
export const campaignUpdate = updateActions('vantorix/campaign/cashback-campaign/CAMPAIGN_UPDATE');
const actions = { load: loadCampaign, update: campaignUpdate };

/** The country's campaign for large swaps: one pot for everybody. */
export const campaignCashbackCampaign = campaignSlice({ key: 'campaignCashbackCampaign', ...actions, isOwn: false });

export const watchCampaignCashbackCampaign = watchCampaign({
  ...actions,
  *ask() {
    // Read anew at each request, so a load after a change of country asks for the new one.
    const countryCode = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    return yield* call(get<CashbackCampaign | null>, '/api/v1/cashback_campaigns', { countryCode });
  },
  // biome-ignore lint/correctness/useYield: the other campaign looks for its user
  *channelOf(id) {
    // Campaign 7 is heard on big_trade_cashback_7, whoever the user is.
    return `big_trade_cashback_${id}`;
  },
});
