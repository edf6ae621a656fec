import { action } from '@/core/store/action';
import type { ServerEnv } from './records';

const type = (name: string) => `vantorix/Root/${name}`;

/** The anchor to which the page that opens next scrolls. */
export const setLocationHash = action<string>(type('SET_LOCATION_HASH'));
export const clearLocationHash = action(type('CLEAR_LOCATION_HASH'));
export const setDynamicKeywords = action<{ keywords: string }>(type('SET_DYNAMIC_KEYWORDS'));
export const clearDynamicKeywords = action(type('CLEAR_DYNAMIC_KEYWORDS'));
/** What the open page calls itself and says about itself, in the reader's language. */
export const setDynamicTitle = action<string>(type('SET_DYNAMIC_TITLE'));
export const setDynamicDescription = action<string>(type('SET_DYNAMIC_DESCRIPTION'));
export const increaseModalCountInStore = action(type('INCREASE_MODAL_COUNT'));
export const decreaseModalCountInStore = action(type('DECREASE_MODAL_COUNT'));
/** Everyone who reads the server environment looks again. */
export const updateServerEnvAction = action<ServerEnv>(type('UPDATE_SERVER_ENV'));
export const setFpVisitorId = action<string>(type('SET_FP_VISITOR_ID'));
