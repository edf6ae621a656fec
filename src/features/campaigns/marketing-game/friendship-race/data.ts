/*
 * Builds routes to the forum posts with the rules, each with its own tracking tags, and picks one
 * by country.
 */
import type { RouteAction } from '@/core/location/records';

/**
 * Tags are read by position: source, medium, campaign. The type is a plain string[], so the
 * compiler does not notice a swapped order.
 */
const post = (id: number, canonical: string, [utm_source, utm_medium, utm_campaign]: string[]): RouteAction => ({
  type: 'root.postDetails',
  payload: { mode: 'forum', id, canonical },
  query: { utm_source, utm_medium, utm_campaign },
});

const vietnamese = post(119901, 'duong-dua-tinh-ban', [
  'homebanner',
  '221611_ac',
  'morvane_duongduatinhban_landingpage_221411_ac',
]);

/**
 * Keys are lower-case country codes: "ng" leads to post 120859, while "vn" is not listed and gets
 * 119901.
 */
const data: Partial<Record<string, RouteAction>> = {
  ng: post(120859, 'friendship-race-the-more-transactions-the-higher-the-bonus', [
    'fr',
    '221123_ac',
    'frienship-race_fr_221123_ac',
  ]),
  za: post(121155, 'refer-and-earn-refer-earn-repeat-win-up-to-20-usdt-for-you-and-8-usdt-for-your-friends', [
    'zorv-web',
    '221118_ac',
    'refer-and-earn_zorv-web_221118_ac',
  ]),
};

/** The post that explains the race; where a country has none of its own, the Vietnamese one. */
export const rulesOf = (country: string) => data[country] ?? vietnamese;
