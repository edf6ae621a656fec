/*
 * Holds the list of API keys, the progress of requests about them and the secret of a key just
 * confirmed. A request action raises a flag, and its success or error action lowers it; the list
 * itself changes only on success. A confirmed key is kept apart and joins the list with the next
 * fetch.
 */
import { defineSlice } from '@/core/store';
import {
  cancelGenerateKey,
  fetchApiKeys,
  fetchApiKeysError,
  fetchApiKeysSuccess,
  nameKey,
  nameKeyError,
  nameKeySuccess,
  resetGeneratingState,
  revokeKey,
  revokeKeyError,
  revokeKeySuccess,
  setJustGeneratedKey,
  submitGeneratingKey,
  submitGeneratingKeyError,
  submitGeneratingKeySuccess,
} from './actions';
import type { ApiKey, NewApiKey } from './records';

interface ApiKeysState {
  apiKeys: ApiKey[];
  loading: boolean;
  /**
   * Stays true once a list has come, so later fetches do not bring the skeleton back.
   */
  loaded: boolean;
  /** Why the last fetch failed. */
  fetchError: string;
  /** A new key was asked for, and the server has not answered yet. */
  generating: boolean;
  /** A key is being revoked or named. */
  submitting: boolean;
  /** With its secret, so only while it is shown. Nothing of this slice is ever written to the device. */
  justGeneratedKey: NewApiKey | null;
}

export const settingsApiKeys = defineSlice({
  key: 'settingsApiKeys',
  initial: {
    apiKeys: [],
    loading: false,
    loaded: false,
    fetchError: '',
    generating: false,
    submitting: false,
    justGeneratedKey: null,
  } as ApiKeysState,
  on: on => {
    on(fetchApiKeys, state => ({ ...state, loading: true, fetchError: '' }));
    on(fetchApiKeysSuccess, (state, { apiKeys }) => ({ ...state, apiKeys, loading: false, loaded: true }));
    on(fetchApiKeysError, (state, { error }) => ({ ...state, loading: false, fetchError: error }));

    on(revokeKey, state => ({ ...state, submitting: true }));
    // With keys 5 and 8 in the list and the secret of 8 on show, revoking 8 leaves [5] and removes
    // the secret, while revoking 5 leaves [8] and keeps it.
    on(revokeKeySuccess, ({ justGeneratedKey, ...state }, { apiKey: { id } }) => ({
      ...state,
      submitting: false,
      apiKeys: state.apiKeys.filter(one => one.id !== id),
      justGeneratedKey: justGeneratedKey?.id === id ? null : justGeneratedKey,
    }));
    on(nameKey, state => ({ ...state, submitting: true }));
    // The server's record takes the old one's place, so the order stays; an id that is not in the
    // list changes nothing.
    on(nameKeySuccess, (state, { apiKey }) => ({
      ...state,
      submitting: false,
      apiKeys: state.apiKeys.map(one => (one.id === apiKey.id ? apiKey : one)),
    }));
    // A failure has to lower the flag too, or the rows would stay disabled.
    on([revokeKeyError, nameKeyError], state => ({ ...state, submitting: false }));

    on(submitGeneratingKey, state => ({ ...state, generating: true }));
    on([submitGeneratingKeySuccess, submitGeneratingKeyError, resetGeneratingState], state => ({
      ...state,
      generating: false,
    }));
    on(setJustGeneratedKey, (state, justGeneratedKey) => ({ ...state, justGeneratedKey }));
    on(cancelGenerateKey, state => ({ ...state, justGeneratedKey: null }));
  },
  resetAtLogout: true,
});
