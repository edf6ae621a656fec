/*
 * Joins the slices of the distributor chat with the routines that work for them, for the store to
 * take in as one feature. Every routine is wrapped in untilLogout, and each slice resets at logout
 * too.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchConversations } from './conversations/routine';
import { conversations } from './conversations/slice';
import { watchChatMessages } from './messages/routine';
import { chatMessages } from './messages/slice';
import { watchMlmUsers } from './user-search/routine';
import { mlmUsers } from './user-search/slice';

/**
 * The messages routine also changes the conversations slice, through markAsReadSuccess, so these
 * two belong together.
 */
export const distributorChatFeature: Feature = {
  slices: [mlmUsers, conversations, chatMessages],
  routines: {
    watchMlmUsers: untilLogout(watchMlmUsers),
    watchConversations: untilLogout(watchConversations),
    watchChatMessages: untilLogout(watchChatMessages),
  },
};
