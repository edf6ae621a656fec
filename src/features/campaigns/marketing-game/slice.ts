/*
 * Keeps what is needed to start a game: permission, address and user code, and why it cannot
 * start. The hook reads these fields to decide what to ask for next, permission first, then the
 * other two.
 */
import { defineSlice, type RootState } from '@/core/store';
import { checkUserToRedireact, checkUserValidForGame, getGameUrl, getUserCode, marketingGameFailed } from './actions';

interface MarketingGameState {
  validForGame: boolean;
  /** Why nobody plays: the exchange did not answer, or does not let this user play. */
  problem?: 'failed' | 'refused';
  gameUrl?: string | null;
  userCode?: string | null;
}

export const marketingGameSlice = defineSlice<MarketingGameState>({
  key: 'marketingGame',
  initial: { validForGame: false },
  on: on => {
    // Permission goes back to false so that a yes is a change again, and that change makes the
    // hook ask for the url and the code.
    on(checkUserValidForGame.request, state => ({ ...state, validForGame: false, problem: undefined }));
    on(checkUserValidForGame.requestSuccess, (state, validForGame) => ({
      ...state,
      validForGame,
      problem: validForGame ? undefined : 'refused',
    }));
    // Either request clears the url. The hook sends both in a row, before an answer can come, so
    // no fresh url is lost.
    on([getGameUrl.request, getUserCode.request], state => ({ ...state, gameUrl: null, problem: undefined }));
    on(getGameUrl.requestSuccess, (state, gameUrl) => ({ ...state, gameUrl }));
    on(getUserCode.requestSuccess, (state, userCode) => ({ ...state, userCode }));
    on(checkUserToRedireact.request, state => ({ ...state, problem: undefined }));
    // Permission stays as it was: if only the url or the code failed, a retry asks for those two
    // without checking the user again.
    on(marketingGameFailed, state => ({ ...state, problem: 'failed' }));
  },
  // The code opens the game as this user.
  resetAtLogout: true,
});

export const selectMarketingGameValid = (state: RootState) => marketingGameSlice.select(state).validForGame;
export const selectMarketingGameProblem = (state: RootState) => marketingGameSlice.select(state).problem;
export const selectMarketingGameUrl = (state: RootState) => marketingGameSlice.select(state).gameUrl;
export const selectMarketingGameCode = (state: RootState) => marketingGameSlice.select(state).userCode;
