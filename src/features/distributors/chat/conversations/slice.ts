/*
 * Keeps the loaded conversations, one for each id, along with the state of the last fetch. Pages
 * go to the end of the list and a single refreshed conversation goes to the front. The unread mark
 * is taken away by an action of the messages, so both slices hear of the same reading.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { markAsReadSuccess } from '../messages/actions';
import type { Conversation } from '../records';
import { loadConversations, loadConversationsError, loadConversationsSuccess, refreshConversations } from './actions';

interface State {
  conversations?: Conversation[];
  /** Of the last page that came. */
  meta?: PagingMeta;
  fetchLoading?: boolean;
  fetchError?: { message: string } | null;
}

/**
 * For the ids 1, 2, 1 the last one stands at 2 but is first found at 0, so it is dropped and the
 * order stays.
 */
const firstOfEach = (conversations: Conversation[]) =>
  conversations.filter(({ id }, at) => conversations.findIndex(one => one.id === id) === at);

/** With whom the user writes, the newest message first. */
export const conversations = defineSlice({
  key: 'conversations',
  initial: {} as State,
  on: on => {
    on(loadConversations, state => ({
      ...state,
      conversations: state.conversations ?? [],
      fetchLoading: true,
      fetchError: null,
    }));
    // What the list holds already comes first and wins, so a page that brings the same id again
    // neither changes nor moves it. A page without meta keeps the former one.
    on(loadConversationsSuccess, (state, { conversations: page, meta = state.meta }) => ({
      conversations: firstOfEach([...(state.conversations ?? []), ...page]),
      meta,
      fetchLoading: false,
      fetchError: null,
    }));
    on(loadConversationsError, (state, { error }) => ({ ...state, fetchLoading: false, fetchError: error }));
    // The new facts stand in front, so the older entry with that id is the one that goes.
    on(refreshConversations, (state, { conversation }) => ({
      ...state,
      conversations: firstOfEach([conversation, ...(state.conversations ?? [])]),
    }));
    on(markAsReadSuccess, (state, { mlmUsername }) => ({
      ...state,
      conversations: state.conversations?.map(one =>
        one.friend_name === mlmUsername ? { ...one, unread: false } : one,
      ),
    }));
  },
  resetAtLogout: true,
});
