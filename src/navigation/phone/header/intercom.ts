/*
 * Keeps the support messenger's unread count in the store, set by the action and read through the
 * selector.
 */
import { action, defineSlice, type RootState } from '@/core/store';

/** The support messenger counted its unread answers. */
export const setUnreadMessageCount = action<number>('vantorix/Intercom/SET_UNREAD_MESSAGE_COUNT');

export const intercomSlice = defineSlice({
  key: 'intercom',
  initial: { unreadMessageCount: 0 },
  on: on => {
    // The new count replaces the old one: 3 and then 1 leaves 1.
    on(setUnreadMessageCount, (state, unreadMessageCount) => ({ ...state, unreadMessageCount }));
  },
});
export const unreadMessageCount = (state: RootState) => intercomSlice.select(state).unreadMessageCount;
