/*
 * Prepares the figures for the landing page of a country that has one of its own. firstPrices asks
 * hasOwnLanding first and hands over to firstLanding when it agrees. The rates are asked for once;
 * the returned function then forms texts and prices without waiting for anything more.
 */
import { displayCurrency, displayCurrencyName } from '@/core/amounts/currencies';
import { getDisplayPrice } from '@/core/amounts/prices';
import { withQuery } from '@/core/http/address';
import type { AdsRates } from '@/core/market/records';
import type { LandingTargets } from '@/features/home/landings/market/records';
import { utmLogin as ng } from '@/features/home/landings/nigeria/utmLogin';
import { utmLogin as za } from '@/features/home/landings/south-africa/utmLogin';
import type { FiguresOf } from '../firstFigures';
import type { Reader } from '../visit';

/** The markets that introduce themselves by a page of their own. */
const landings: Record<string, { login: LandingTargets['heroBanner']; above?: string[] }> = {
  ng: { login: ng.heroBanner },
  // Where there is room, prices stand above everything else.
  za: { login: za.heroBanner, above: ['btc', 'eth', 'usdt', 'xrp', 'ltc', 'doge'] },
};
const COINS = ['btc', 'eth', 'usdt'];

/**
 * Both are needed: an entry in landings and a feature that is exactly true, for ng the one named
 * new_landing_page_for_ng_market.
 */
export const hasOwnLanding = ({ country, serverEnv }: Reader) =>
  country in landings && serverEnv.published_features?.[`new_landing_page_for_${country}_market`] === true;

/** How such a page begins: what this is, what coins cost here, and the way in. */
export const firstLanding: FiguresOf = async ({ country, market, serverEnv, ask, say }) => {
  const { login, above } = landings[country] ?? {};
  const rates = (await ask<AdsRates>('/api/v1/rates/ads'))?.[country] ?? {};
  const money = serverEnv.current_currency ?? '';
  // For btc the rate is read from btc_ask. Without a price to show, two dashes stand in its place.
  const price = (coin: string) => ({
    name: displayCurrencyName(coin),
    price: getDisplayPrice(rates[`${coin}_ask`], coin, money) || '--',
  });
  const ofMoney = { currency: displayCurrency(money) };
  const ofCountry = { country: serverEnv.country_names?.[country] ?? country.toUpperCase() };
  // A country without a list above, such as ng, gets an empty mark and no prices there.
  return () => ({
    template: 'firstLanding',
    title: say('landing_hero_title', ofMoney),
    text: say('landing_hero_text', ofCountry),
    coins: COINS.map(price),
    marks: above ? 'narrow' : '',
    above: above?.map(price) ?? [],
    register: say('register_now'),
    loginAddress: withQuery(`/home/${market}/login`, login?.query ?? {}),
  });
};
