import { type ActionCreator, defineSlice, type RootState } from '@/core/store';
import {
  changeStatusError,
  remindTrader,
  remindTraderError,
  remindTraderSuccess,
  requestChangeStatusSuccess,
  tradeCommands,
} from '../actions';
import type { TradeCommand } from '../records';

interface RunningFunctions {
  /** On its way: until its end is known no other command may be given for this trade. */
  command?: TradeCommand;
  reminding?: boolean;
  /** Why the last command or reminder was not carried out … */
  error?: string;
  /** … and which command it was. */
  failed?: TradeCommand;
}

type FunctionsState = Record<string, RunningFunctions | undefined>;

const change = (state: FunctionsState, ref: string, next: RunningFunctions) => ({
  ...state,
  [ref]: { ...state[ref], ...next },
});

/** Whatever else they say, all commands name their trade. */
const creators: Record<TradeCommand, ActionCreator<never[], { ref: string }>> = tradeCommands;

/** What the two people of a trade have asked for and not yet been told, by the trade's ref. */
export const tradeFunctionsSlice = defineSlice({
  key: 'tradeFunctions',
  initial: {} as FunctionsState,
  on: on => {
    for (const [command, creator] of Object.entries(creators))
      on(creator, (state, { ref }) =>
        change(state, ref, { command: command as TradeCommand, error: undefined, failed: undefined }),
      );
    on(requestChangeStatusSuccess, (state, { ref }) => change(state, ref, { command: undefined }));
    on(changeStatusError, (state, { ref, command, message }) =>
      change(state, ref, { command: undefined, error: message, failed: command }),
    );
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
  selectTradeFunctions(ref)(state).command !== undefined;
