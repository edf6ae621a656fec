/*
 * Translates addresses into router actions and router actions back into locations. On the way in,
 * the fragment and the query come off first, then area and market, and what remains is tried
 * against the route table in its order, so the first fit wins. On the way out the pieces are
 * joined again. Table and server settings are read at each call, so nothing is remembered here.
 */
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { NOT_FOUND } from '@/core/location/actions';
import type { Location, RouterAction } from '@/core/location/records';
import { getRoutesMap, routeOf } from '../routes';
import { area } from './market';
import { buildPath, matchPath } from './pattern';
import { parseQuery, queryText } from './query';

const isMode = (word = '') => {
  const { coin_currencies, not_coin_modes } = COIN_CURRENCY_CONFIG;
  const { altcoin_currencies: altcoins = [], fiat_tokens: tokens = [] } = SERVER_ENV;
  return [...not_coin_modes, ...coin_currencies, ...altcoins, ...tokens].includes(word);
};
/**
 * Until a list of countries is there, any two-letter code counts as a market.
 */
const isMarket = (country: string) => SERVER_ENV.countries?.includes(country) ?? true;

function split(path: string) {
  const [, mode, country] = area.exec(path) ?? [];
  if (!isMode(mode)) return { mode: undefined, country: undefined, rest: path };
  if (country && isMarket(country)) return { mode, country, rest: path.replace(area, '') };
  // Only the first segment goes: a two-letter segment that is no market stays in the path, so
  // "/btc/xx" leaves "/xx".
  return { mode, country: undefined, rest: path.replace(/^\/[\w-]+/, '') };
}

/** The state that an address opens, with its parameters; `NOT_FOUND` when no page has it. */
export function matchAddress(address: string): RouterAction {
  const [path = '', search = ''] = address.replace(/#.*$/, '').split('?', 2);
  const { mode = 'home', country = SERVER_ENV.current_country, rest } = split(path);
  const meta = { query: parseQuery(search) };

  for (const [type, { url, modes }] of Object.entries(getRoutesMap())) {
    if (url === undefined || (modes && !modes.includes(mode))) continue;
    const params = matchPath(url, rest);
    // A pattern without parameters gives an empty object, which still counts as a fit.
    if (params) return { type, payload: { mode, country, ...params }, meta };
  }
  return { type: NOT_FOUND, payload: { mode, country }, meta };
}

/** The place that a router action leads to, with its address. */
export function buildLocation({ type, payload, meta }: RouterAction): Location {
  const route = routeOf(type);
  const inQuery = (route?.queryParams ?? []).flatMap(name => (payload[name] ? [[name, payload[name]]] : []));
  // What the action's own query names wins over a parameter of the same name.
  const query = { ...Object.fromEntries(inQuery), ...meta?.query };
  const { mode = 'home', country = SERVER_ENV.current_country } = payload;
  const path = buildPath(route?.url ?? '', payload);
  // The "/" of the front door is dropped: "btc" and "vn" give "/btc/vn", not "/btc/vn/".
  const pathname = buildPath('/:mode/:country', { mode, country }) + (path === '/' ? '' : path);
  return { type, payload, query, search: queryText(query), pathname };
}

/** Page address with its query, as it stands in a link. */
export const addressOf = ({ pathname, search }: Pick<Location, 'pathname' | 'search'>) =>
  search ? `${pathname}?${search}` : pathname;

/** A location as the one before another: without what came before itself. */
export const withoutHistory = ({ prev: _, routesMap: __, ...location }: Location): Partial<Location> => location;
