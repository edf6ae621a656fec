/*
 * Sets up the user's own campaign from the same building blocks as the country's, but with a slice
 * that is reset at logout and a saga wrapped in untilLogout.
 */
import { call, select } from 'typed-redux-saga';
import { get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { untilLogout } from '@/core/store';
import { loadActions, updateActions } from './campaignActions';
import { campaignSlice } from './campaignSlice';
import type { CashbackCampaign } from './records';
import { watchCampaign } from './watchCampaign';

export const loadCampaign = loadActions('vantorix/campaign/rovuze-welcome-cashback/LOAD_CAMPAIGN');
export const updateCampaign = updateActions('vantorix/campaign/rovuze-welcome-cashback/UPDATE_CAMPAIGN');
const actions = { load: loadCampaign, update: updateCampaign };

/** The campaign for whoever is new: a pot of their own. */
export const campaignRovuzeCashbackCampaign = campaignSlice({
  key: 'campaignRovuzeCashbackCampaign',
  ...actions,
  isOwn: true,
});

export const watchCampaignRovuzeCashbackCampaign = untilLogout(
  watchCampaign({
    ...actions,
    *ask() {
      return yield* call(get<CashbackCampaign | null>, '/api/v1/lucky_trade_campaigns/rovuze_welcome_campaign_info');
    },
    *channelOf(id) {
      // The user's id is part of the name: user 5 with campaign 2 listens on
      // 5:rovuze_welcome_cashback_2. It is read when the box subscribes, so it has to be known by
      // then.
      return `${yield* select(selectUserId)}:rovuze_welcome_cashback_${id}`;
    },
  }),
);
