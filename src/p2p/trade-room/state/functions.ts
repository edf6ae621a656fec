import { defineSlice, type RootState } from '@/core/store';
import {
  cancelTrade,
  changeStatusError,
  disputeTrade,
  markTradeAsPaid,
  pickTrade,
  releaseTrade,
  remindTrader,
  remindTraderError,
  remindTraderSuccess,
  reopenTrade,
  requestChangeStatusSuccess,
  startTrade,
  unpickTrade,
} from '../actions';

interface RunningFunctions {
  /** A command of this trade is on its way: until its end is known no other may be given. */
  processing?: boolean;
  reminding?: boolean;
  /** Why the last command or reminder was not carried out. */
  error?: string;
}

type FunctionsState = Record<string, RunningFunctions | undefined>;

const change = (state: FunctionsState, ref: string, next: RunningFunctions) => ({
  ...state,
  [ref]: { ...state[ref], ...next },
});

const commands = [markTradeAsPaid, cancelTrade, pickTrade, unpickTrade, reopenTrade, releaseTrade, startTrade];

const started: RunningFunctions = { processing: true, error: undefined };

/** What the two people of a trade have asked for and not yet been told, by the trade's ref. */
export const tradeFunctionsSlice = defineSlice({
  key: 'tradeFunctions',
  initial: {} as FunctionsState,
  on: on => {
    on(commands, (state, { ref }) => change(state, ref, started));
    on(disputeTrade, (state, { ref }) => change(state, ref, started));
    on(requestChangeStatusSuccess, (state, { ref }) => change(state, ref, { processing: false }));
    on(changeStatusError, (state, { ref, message }) => change(state, ref, { processing: false, error: message }));
    on(remindTrader, (state, { ref }) => change(state, ref, { reminding: true, error: undefined }));
    on(remindTraderSuccess, (state, { ref }) => change(state, ref, { reminding: false }));
    on(remindTraderError, (state, { ref, message }) => change(state, ref, { reminding: false, error: message }));
  },
  resetAtLogout: true,
});

const none: RunningFunctions = {};
export const selectTradeFunctions = (ref?: string) => (state: RootState) =>
  tradeFunctionsSlice.select(state)[ref ?? ''] ?? none;
export const selectTradeProcessing = (ref?: string) => (state: RootState) =>
  selectTradeFunctions(ref)(state).processing ?? false;
export const selectReminding = (ref?: string) => (state: RootState) =>
  selectTradeFunctions(ref)(state).reminding ?? false;
