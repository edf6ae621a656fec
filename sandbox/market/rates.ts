/*
 * Answers what coins are worth in dollars and what people pay for them in each country, and sends
 * the same figures to rooms when prices move. Nothing is stored here: both the requests and the
 * listener work their figures out from the market at that moment. They share the same two helpers,
 * so an update has the keys that the first answer had, but only for the coins that moved.
 */
import type { AdsRates, ExchangeRates } from '@/core/market/records';
import type { SandboxFeature } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { byCountry, countries } from '../environment/countries';
import { moneySettings } from '../environment/money';
import { marketPrices } from './market';

const reference = (coin: string) => (coin === 'usdt' ? 'usdt_USDTUSD' : `binance_${coin.toUpperCase()}USD`);

/** What a coin is worth in US dollars, and what people pay for it in each country. */
export const rates: SandboxFeature = sandbox => {
  const { api, rooms } = sandbox;
  const market = marketPrices(sandbox);
  const exchangeRates = (coins: string[]): ExchangeRates =>
    Object.fromEntries(coins.map(coin => [reference(coin), market.usd(coin).toFixed()]));
  const ratesIn = (country: string, coins: string[]) =>
    Object.fromEntries(
      coins.flatMap(coin => [
        [`${coin}_bid`, market.adsRate(country, coin, 'bid').toFixed()],
        [`${coin}_ask`, market.adsRate(country, coin, 'ask').toFixed()],
      ]),
    );
  const { p2p_coins: p2pCoins = [] } = coinCurrencyConfig;

  /** Tokens of countries' money have a price too; it does not move. */
  const { fiat_tokens: tokens = [] } = moneySettings;

  api.get('/api/v1/rates/exchange', async () => ({ exchange_rates: exchangeRates([...market.coins(), ...tokens]) }));
  api.get(
    '/api/v1/rates/ads',
    async (): Promise<AdsRates> => ({
      global: ratesIn('us', p2pCoins),
      ...byCountry((_, country) => ratesIn(country, p2pCoins)),
    }),
  );

  // The market has recorded the new prices before it calls this, so reading them again gives the
  // new ones.
  market.onMove(coins => {
    rooms.send('exchange_rates', 'update', { exchange_rates: exchangeRates(coins) });
    const offered = p2pCoins.filter(coin => coins.includes(coin));
    if (offered.length === 0) return;
    for (const [country, { currency }] of Object.entries(countries)) {
      // Countries with the same currency share a room, so each message names the country that its
      // rates are for.
      const told = { currency, country_code: country, [country]: ratesIn(country, offered) };
      rooms.send(`${currency.toLowerCase()}_ads_rates`, 'update', told);
    }
  });
};
