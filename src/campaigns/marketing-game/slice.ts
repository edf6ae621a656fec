/*
 * Keeps whether the user may play, the game's address and the user's code, each filled by the
 * success of its own request. Components read them through the selectors below.
 */
import { defineSlice, type RootState } from '@/core/store';
import { checkUserValidForGame, getGameUrl, getUserCode } from './actions';

interface MarketingGameState {
  validForGame: boolean;
  gameUrl?: string | null;
  userCode?: string | null;
}

export const marketingGameSlice = defineSlice<MarketingGameState>({
  key: 'marketingGame',
  initial: { validForGame: false },
  on: on => {
    // A new check withdraws the earlier answer, so false also means that no answer has come yet.
    on(checkUserValidForGame.request, state => ({ ...state, validForGame: false }));
    on(checkUserValidForGame.requestSuccess, (state, validForGame) => ({ ...state, validForGame }));
    // Either request drops the old address: it is undefined before the first request and null
    // while a new one is awaited.
    on([getGameUrl.request, getUserCode.request], state => ({ ...state, gameUrl: null }));
    on(getGameUrl.requestSuccess, (state, gameUrl) => ({ ...state, gameUrl }));
    on(getUserCode.requestSuccess, (state, userCode) => ({ ...state, userCode }));
  },
  // The code opens the game as this user.
  resetAtLogout: true,
});

export const selectMarketingGameValid = (state: RootState) => marketingGameSlice.select(state).validForGame;
export const selectMarketingGameUrl = (state: RootState) => marketingGameSlice.select(state).gameUrl;
export const selectMarketingGameCode = (state: RootState) => marketingGameSlice.select(state).userCode;
