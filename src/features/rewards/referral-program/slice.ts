/*
 * Keeps the referral account, the running campaign and the state of the reward guide, with
 * selectors for the pages. A request empties the part it is about, success fills it and an error
 * leaves it empty with a message. A null campaign alone does not say whether none runs or the
 * answer is still due; `isCampaignKnown` tells the two apart. On reinitializing, all but the
 * campaign and that flag goes back to the start.
 */
import { defineSlice, type RootState, reinitializeReducers } from '@/core/store';
import type { UserRole } from '../reward-guides/records';
import { fetchReferralAccountInfo, fetchReferralProgramCampaign, toggleReferralRewardGuideVisible } from './actions';
import type { ReferralAccount, ReferralProgramCampaign } from './records';

interface ReferralProgramState {
  /** Empty until it is there. */
  referralAccount: Partial<ReferralAccount>;
  /** What runs in the user's country; for strangers, in the current one. */
  referralProgramCampaign: ReferralProgramCampaign | null;
  /** The server has said which one runs, or that none does. */
  isCampaignKnown: boolean;
  /** Absent until somebody opens it for the first time. */
  referralRewardGuideVisible?: UserRole | false;
  /**
   * Shared by the account and the campaign requests, as is `error`, so neither tells which of the
   * two it belongs to.
   */
  loading: boolean;
  error: string | null;
}

const initial: ReferralProgramState = {
  referralAccount: {},
  referralProgramCampaign: null,
  isCampaignKnown: false,
  loading: false,
  error: null,
};
/**
 * Spread after the old state in the handlers, since the later values win.
 */
const begun = { loading: true, error: null };
const done = { loading: false, error: null };

export const referralProgram = defineSlice({
  key: 'referralProgram',
  initial,
  on: on => {
    // Figures of before are not shown while new ones load. A renewal skips this action and so
    // keeps them on the page.
    on(fetchReferralAccountInfo.request, state => ({ ...state, ...begun, referralAccount: {} }));
    on(fetchReferralAccountInfo.requestSuccess, (state, { data }) => ({ ...state, ...done, referralAccount: data }));
    on(fetchReferralAccountInfo.requestError, (state, { message }) => ({
      ...state,
      error: message,
      loading: false,
      referralAccount: {},
    }));
    on(fetchReferralProgramCampaign.request, state => ({
      ...state,
      ...begun,
      referralProgramCampaign: null,
      isCampaignKnown: false,
    }));
    on(fetchReferralProgramCampaign.requestSuccess, (state, { data }) => ({
      ...state,
      ...done,
      referralProgramCampaign: data,
      isCampaignKnown: true,
    }));
    // `isCampaignKnown` stays false from the request before: after a failure nobody may conclude
    // that no campaign runs.
    on(fetchReferralProgramCampaign.requestError, (state, { message }) => ({
      ...state,
      error: message,
      loading: false,
      referralProgramCampaign: null,
    }));
    // The payload is the role whose guide is open, or false once it is closed.
    on(toggleReferralRewardGuideVisible, (state, role) => ({ ...state, referralRewardGuideVisible: role }));
    // The campaign is the country's and stays.
    on(reinitializeReducers, ({ referralProgramCampaign, isCampaignKnown }) => ({
      ...initial,
      referralProgramCampaign,
      isCampaignKnown,
    }));
  },
});

export const selectReferralProgramLoading = (state: RootState) => referralProgram.select(state).loading;
/**
 * An empty object before the first answer, during a request and after a failure, so each field has
 * to be read as possibly absent.
 */
export const selectReferralAccount = (state: RootState) => referralProgram.select(state).referralAccount;
/** What the user's own invitation promised them: since then another campaign may have begun. */
export const selectOwnPromise = (state: RootState) =>
  selectReferralAccount(state).waiting_rewards?.find(({ role }) => role === 'referee');
/**
 * Null has two meanings here; read it together with selectIsCampaignKnown where the difference
 * matters.
 */
export const selectReferralProgramCampaign = (state: RootState) =>
  referralProgram.select(state).referralProgramCampaign;
export const selectIsCampaignKnown = (state: RootState) => referralProgram.select(state).isCampaignKnown;
export const selectReferralRewardGuideVisible = (state: RootState) =>
  referralProgram.select(state).referralRewardGuideVisible;
