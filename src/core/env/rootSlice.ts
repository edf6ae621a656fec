import { defineSlice, type RootState } from '@/core/store';
import {
  clearDynamicKeywords,
  clearLocationHash,
  decreaseModalCountInStore,
  increaseModalCountInStore,
  setDynamicKeywords,
  setFpVisitorId,
  setLocationHash,
  updateServerEnvAction,
} from './actions';
import { SERVER_ENV } from './globals';
import type { ServerEnv } from './records';

/** What belongs to no feature: the page that is open, and the environment in which everything runs. */
interface PageState {
  locationHash: string;
  dynamicKeywords: string;
  /** How many dialogs are open. */
  modalCount: number;
  /** The same object as the global: whoever changes it in place puts `updateServerEnvAction` afterwards. */
  serverEnv: ServerEnv;
  /** Tells browsers apart; part of a registration. */
  fpVisitorId: string;
}

export const rootSlice = defineSlice<PageState>({
  key: 'root',
  initial: () => ({ locationHash: '', dynamicKeywords: '', modalCount: 0, serverEnv: SERVER_ENV, fpVisitorId: '' }),
  on: on => {
    on(setLocationHash, (state, locationHash) => ({ ...state, locationHash }));
    on(clearLocationHash, state => ({ ...state, locationHash: '' }));
    on(setDynamicKeywords, (state, { keywords }) => ({ ...state, dynamicKeywords: keywords }));
    on(clearDynamicKeywords, state => ({ ...state, dynamicKeywords: '' }));
    on(increaseModalCountInStore, state => ({ ...state, modalCount: state.modalCount + 1 }));
    on(decreaseModalCountInStore, state => ({ ...state, modalCount: Math.max(state.modalCount - 1, 0) }));
    on(updateServerEnvAction, (state, serverEnv) =>
      Object.keys(serverEnv ?? {}).length > 0 ? { ...state, serverEnv } : state,
    );
    on(setFpVisitorId, (state, fpVisitorId) => ({ ...state, fpVisitorId }));
  },
});

export const getLocationHash = (state: RootState) => rootSlice.select(state).locationHash;
export const selectModalCount = (state: RootState) => rootSlice.select(state).modalCount;
