/*
 * Declares the actions by which the API key components, saga and slice talk to each other. A
 * component dispatches a request, the saga calls the server, and a success or error action tells
 * the slice how it ended.
 */
import { action } from '@/core/store/action';
import type { ApiKey, NewApiKey } from './records';

const type = (name: string) => `vantorix/account/settings/api-key/${name}`;

/**
 * The payload is left out on a plain load and names the refreshing screen on a refresh.
 */
export const fetchApiKeys = action<{ refreshingScreen?: string } | undefined>(type('FETCH_API_KEYS'));
export const fetchApiKeysSuccess = action<{ apiKeys: ApiKey[] }>(type('FETCH_API_KEYS_SUCCESS'));
export const fetchApiKeysError = action<{ error: string }>(type('FETCH_API_KEYS_ERROR'));

export const revokeKey = action<{ keyId: ApiKey['id'] }>(type('REVOKE_KEY'));
export const revokeKeySuccess = action<{ apiKey: ApiKey }>(type('REVOKE_KEY_SUCCESS'));
export const revokeKeyError = action(type('REVOKE_KEY_ERROR'));

export const nameKey = action<{ keyId: ApiKey['id']; name: string }>(type('NAME_KEY'));
/**
 * Must carry the whole record, because the slice puts it in place of the old one.
 */
export const nameKeySuccess = action<{ apiKey: ApiKey }>(type('NAME_KEY_SUCCESS'));
export const nameKeyError = action(type('NAME_KEY_ERROR'));

/** Asks for a new key. It comes once the user has confirmed it. */
export const submitGeneratingKey = action(type('SUBMIT_GENERATING_KEY'));
export const submitGeneratingKeySuccess = action(type('SUBMIT_GENERATING_KEY_SUCCESS'));
export const submitGeneratingKeyError = action(type('SUBMIT_GENERATING_KEY_ERROR'));
/**
 * Clears the waiting flag only; a request already under way goes on.
 */
export const resetGeneratingState = action(type('RESET_GENERATING_STATE'));

export const setJustGeneratedKey = action<NewApiKey>(type('SET_JUST_GENERATED_KEY'));
/** The new key has been seen: its secret is forgotten. */
export const cancelGenerateKey = action(type('CANCEL_GENERATE_KEY'));
