/*
 * Answers the request for the environment configuration with fixed values, apart from country,
 * locale and host.
 */
import type { SandboxFeature } from './core/sandbox';

/** The server environment of a country and language: what exists there, its money, its formats. */
export const environment: SandboxFeature = ({ api }) => {
  // Country and locale fall back to "vn" and "en", while the currency stays VND for other
  // countries too. The websocket host repeats the request's own protocol and host.
  api.get<{ Querystring: { country?: string; locale?: string } }>(
    '/frontend-api/betakiro/env-config',
    async ({ query, protocol, headers }) => ({
      serverEnv: {
        current_country: query.country ?? 'vn',
        current_currency: 'VND',
        locale: query.locale ?? 'en',
        coin_currency: 'btc',
      },
      coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: { btc: 'Bitcoin' }, not_coin_modes: ['home'] },
      currencyPrecisions: { VND: 0 },
      currencyFormats: { vnd: { symbol: '₫', symbol_first: false, decimal_mark: '.' } },
      websocketHost: `${protocol}://${headers.host}`,
      eurozoneCountries: [],
      postGroupConfig: {},
    }),
  );
};
