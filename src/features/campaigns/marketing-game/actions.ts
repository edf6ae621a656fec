import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/marketingGame/${name}`;
type Game = { game: string };

/** Whether the user may play. */
export const checkUserValidForGame = {
  request: action<Game>(type('CHECK_USER_VALID_FOR_GAME__REQUEST')),
  requestSuccess: action<boolean>(type('CHECK_USER_VALID_FOR_GAME__REQUEST_SUCCESS')),
};
export const getGameUrl = {
  request: action<Game>(type('GET_GAME_URL__REQUEST')),
  requestSuccess: action<string>(type('GET_GAME_URL__REQUEST_SUCCESS')),
};
/** The code by which the game knows the user. */
export const getUserCode = {
  request: action<Game>(type('GET_USER_CODE__REQUEST')),
  requestSuccess: action<string>(type('GET_USER_CODE__REQUEST_SUCCESS')),
};
/** One of these questions got no answer. */
export const marketingGameFailed = action(type('FAILED'));
/** Opens the game's site, when the user is still signed in. */
export const checkUserToRedireact = { request: action<{ url: string }>(type('CHECK_USER_TO_REDIRECT__REQUEST')) };
