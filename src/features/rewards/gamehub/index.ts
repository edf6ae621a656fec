/** The games of the exchange: where each is played. */
export { GAMES_STATE_IN_APP, mappingGameRouter, mappingGamesWithApi } from './games';
