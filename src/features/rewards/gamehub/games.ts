import { siteOf } from '@/navigation/phone/getWebGameUrl';

/** The games that are played inside the app. */
export const GAMES_STATE_IN_APP = ['quobaria'];

/** Under which name the servers know each of them. */
export const mappingGamesWithApi: Partial<Record<string, string>> = { quobaria: 'game_coin_catchings' };

/** The games with a site of their own; some speak two languages. */
const sites: Partial<Record<string, { speaks: boolean }>> = {
  'price-guess': { speaks: true },
  'coin-quiz': { speaks: true },
  'lucky-box': { speaks: false },
  'treasure-map': { speaks: false },
  'memory-coins': { speaks: false },
  'coin-race': { speaks: false },
};

/** Where an outside game is played; null for every other. */
export function mappingGameRouter(game: string, countryCode?: string): string | null {
  const site = Object.hasOwn(sites, game) ? sites[game] : undefined;
  if (!site) return null;
  return siteOf(game) + (site.speaks ? `?lang=${countryCode === 'vn' ? 'vi' : 'en'}` : '');
}
