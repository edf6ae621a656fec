/*
 * The search for a distributor in three steps: the field asks with a text, and the routine answers
 * with the names or with an error.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/mlm/ChatMessage/UserSearch/${name}`;

export const searchMlmUsers = action<{ searchString: string }>(type('SEARCH_MLM_USERS'));
export const searchMlmUsersSuccess = action<{ mlmUsernames: string[] }>(type('SEARCH_MLM_USERS_SUCCESS'));
export const searchMlmUsersError = action<{ error: ApiError }>(type('SEARCH_MLM_USERS_ERROR'));
