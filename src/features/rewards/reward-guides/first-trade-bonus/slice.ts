/*
 * Keeps the loaded campaign and whether its guide is open. The routine's success and error actions
 * set the campaign, the toggle sets the flag, and neither touches the other's field.
 */
import { defineSlice, type RootState } from '@/core/store';
import { fetchFirstTradeBonusCampaign, toggleFirstTradeBonusGuide } from './actions';
import type { FirstTradeBonusCampaign } from './records';

interface BonusState {
  data: FirstTradeBonusCampaign | null;
  firstTradeBonusGuideVisible?: boolean;
}

export const firstTradeBonusSlice = defineSlice({
  key: 'firstTradeBonusCampaign',
  initial: { data: null } as BonusState,
  on: on => {
    // The answer can be null, which is stored as it came and looks the same to selectors as
    // nothing loaded.
    on(fetchFirstTradeBonusCampaign.requestSuccess, (state, { data }) => ({ ...state, data }));
    // Nothing is promised that may no longer hold.
    on(fetchFirstTradeBonusCampaign.requestError, state => ({ ...state, data: null }));
    on(toggleFirstTradeBonusGuide, (state, firstTradeBonusGuideVisible) => ({ ...state, firstTradeBonusGuideVisible }));
  },
  resetAtLogout: true,
});

export const selectFirstTradeBonusCampaign = (state: RootState) => firstTradeBonusSlice.select(state).data;
/**
 * Undefined until the guide is toggled for the first time, so it has to be read as closed.
 */
export const selectFirstTradeBonusGuideVisible = (state: RootState) =>
  firstTradeBonusSlice.select(state).firstTradeBonusGuideVisible;
