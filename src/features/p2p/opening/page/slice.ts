/*
 * Remembers whether a trade is being opened and whether documents stand in its way. The two flags
 * move independently, because a refusal over documents first ends `creating` and then raises the
 * other.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  clearAmlRequireVerifiedDoc,
  createTrade,
  createTradeError,
  createTradeSuccess,
  setAmlRequireVerifiedDoc,
} from './actions';

export const tradeCreateSlice = defineSlice({
  key: 'tradeCreate',
  initial: {
    creating: false,
    /** The trade opens only once the user's documents are verified; stays so until they are. */
    amlRequireVerifyDoc: false,
  },
  on: on => {
    on(createTrade, state => ({ ...state, creating: true }));
    on(createTradeSuccess, state => ({ ...state, creating: false }));
    on(createTradeError, state => ({ ...state, creating: false }));
    on(setAmlRequireVerifiedDoc, state => ({ ...state, amlRequireVerifyDoc: true }));
    // `VerificationStep` sends this once the check is passed; the trade can then be tried again,
    // and a new refusal raises the flag once more.
    on(clearAmlRequireVerifiedDoc, state => ({ ...state, amlRequireVerifyDoc: false }));
  },
  resetAtLogout: true,
});

export const selectTradeCreate = (state: RootState) => tradeCreateSlice.select(state);
