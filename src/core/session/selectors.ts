/*
 * Answers questions about the session from its slice in the store. The presence of a user record
 * alone decides whether somebody is signed in. Single fields go through value, which gives
 * undefined for a visitor, or flag, where anything but true counts as false; the market views
 * differ, as a visitor gets the published feature's answer there.
 */
import { isPublishedFeature } from '@/core/env/published';
import type { RootState } from '@/core/store';
import { flag, value } from './fields';
import { currentUserSlice } from './slice';

export const selectCurrentUser = (state: RootState) => currentUserSlice.select(state).user;
export const selectIsLoggedIn = (state: RootState) => selectCurrentUser(state) !== undefined;
export const selectIsUserLoading = (state: RootState) => currentUserSlice.select(state).loading;
export const selectLastUpdated = (state: RootState) => currentUserSlice.select(state).lastUpdated;
export const selectInfoSubscribed = (state: RootState) => currentUserSlice.select(state).subscribed;

/** Whether somebody sees the newer views of the market. Visitors see them as soon as they are published. */
const marketViews = (field: 'p2p_v2_enabled' | 'p2p_offer_list_v2_1_enabled') => (state: RootState) =>
  selectCurrentUser(state) ? flag(field)(state) : isPublishedFeature('p2p_offer_list_v2_1');

export const selectUserId = value('id');
export const selectCurrentUserName = value('username');
/** Opens the user's own socket rooms. */
export const selectWebsocketToken = value('socket_token');
export const selectTestingFeatures = value('testing_features');
/**
 * Takes the key as a second argument, so useSelector needs a wrapping function around it.
 */
export const selectUserSettings = (state: RootState, key: string) => selectCurrentUser(state)?.settings?.[key];
export const selectIsAuthenticatorEnabled = flag('authenticator_enabled');
export const selectIsWithdrawalWhitelistEnabled = flag('withdrawal_whitelist_enabled');
/**
 * Zero covers a visitor and a record without the field alike.
 */
export const selectActiveTradesCount = (state: RootState) => selectCurrentUser(state)?.active_trades_count ?? 0;
export const selectUserP2PV2Enabled = marketViews('p2p_v2_enabled');
export const selectUserP2pOfferListV2Point1Enabled = marketViews('p2p_offer_list_v2_1_enabled');
