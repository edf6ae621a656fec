import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser, useIsLoggedIn } from '@/core/session';
import { GAMES_STATE_IN_APP, mappingGameRouter } from '@/features/rewards/gamehub';
import { checkUserValidForGame, getGameUrl, getUserCode } from '../actions';
import {
  selectMarketingGameCode,
  selectMarketingGameProblem,
  selectMarketingGameUrl,
  selectMarketingGameValid,
} from '../slice';

interface Given {
  game: string;
  currentCountryCode?: string;
}

/** Where a game is played. Those inside the app first ask whether the user may, and under which code they know the user. */
export function useMarketingGame({ game, currentCountryCode }: Given) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const isValid = useSelector(selectMarketingGameValid);
  const gameUrl = useSelector(selectMarketingGameUrl);
  const userCode = useSelector(selectMarketingGameCode);
  const gameLanguage = useCurrentUser()?.country_code === 'vn' ? 'vi' : 'en';
  const isQuobaria = GAMES_STATE_IN_APP.includes(game);
  const [outsideSite] = useState(() => mappingGameRouter(game, currentCountryCode));

  const ask = () => {
    if (!isQuobaria || !isLoggedIn) return;
    if (!isValid) dispatch(checkUserValidForGame.request({ game }));
    else if (!gameUrl || !userCode) {
      dispatch(getGameUrl.request({ game }));
      dispatch(getUserCode.request({ game }));
    }
  };
  // When the game opens, and when it has turned out that the user may play.
  useEffect(ask, [isValid]);

  const isReady = isQuobaria && gameUrl && userCode;
  const url = isReady ? `${gameUrl}/${gameLanguage}?code=${encodeURIComponent(userCode)}` : outsideSite;
  const answer = useSelector(selectMarketingGameProblem);
  const problem = isQuobaria || outsideSite ? answer : ('unknown' as const);
  return { gameLanguage, userCode, gameUrl, isQuobaria, url, problem, ask };
}
