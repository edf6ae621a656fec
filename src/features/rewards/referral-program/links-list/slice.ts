/*
 * Keeps the referral links, the state of their loading, and the id of the link being made the
 * default. Loading and changing are tracked apart, so a change can run while the list stays in
 * view.
 */
import { defineSlice } from '@/core/store';
import {
  fetchReferralLinks,
  fetchReferralLinksError,
  fetchReferralLinksSuccess,
  setDefaultReferralLink,
  setDefaultReferralLinkEnded,
} from './actions';
import type { UserReferralLink } from './records';

interface ReferralLinksState {
  referralLinks: UserReferralLink[];
  loading: boolean;
  error: string | null;
  /** The link that is about to become the default. */
  changingTo?: number;
}

const initial: ReferralLinksState = { referralLinks: [], loading: false, error: null };

export const referralLinksList = defineSlice({
  key: 'referralLinksList',
  initial,
  on: on => {
    on(fetchReferralLinks, () => ({ ...initial, loading: true }));
    // Spreading the state keeps changingTo, which must last until setDefaultReferralLinkEnded when
    // the list is reloaded as part of a change.
    on(fetchReferralLinksSuccess, (state, { data }) => ({
      ...state,
      loading: false,
      error: null,
      referralLinks: data,
    }));
    // Starts from initial, so a failed load leaves no old rows beside the error.
    on(fetchReferralLinksError, (_, { message }) => ({ ...initial, error: message }));
    on(setDefaultReferralLink, (state, { id }) => ({ ...state, changingTo: id }));
    on(setDefaultReferralLinkEnded, state => ({ ...state, changingTo: undefined }));
  },
  resetAtLogout: true,
});
