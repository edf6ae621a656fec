/*
 * Defines the actions by which the chat list and its saga talk: loading a page, its outcome, and
 * following live changes.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { Conversation, ConversationsPage } from '../records';

const type = (name: string) => `vantorix/mlm/ChatDashboard/${name}`;

/**
 * Page 1 is the start; the saga also refreshes the list's order after it.
 */
export const loadConversations = action<{ page: number }>(type('LOAD_CONVERSATIONS'));
export const loadConversationsSuccess = action<ConversationsPage>(type('LOAD_CONVERSATIONS_SUCCESS'));
export const loadConversationsError = action<{ error: ApiError }>(type('LOAD_CONVERSATIONS_ERROR'));
/**
 * The saga turns this id into the name of the socket channel.
 */
export const subscribeToConversations = action<{ userId: number }>(type('SUBSCRIBE_TO_CONVERSATIONS'));
export const unsubscribeFromConversations = action(type('UNSUBSCRIBE_FROM_CONVERSATIONS'));
/** The servers tell how a conversation stands now. */
export const refreshConversations = action<{ conversation: Conversation }>(type('REFRESH_CONVERSATIONS'));
