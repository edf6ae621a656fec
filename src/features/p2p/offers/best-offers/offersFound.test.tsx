/*
 * Checks what a reader is told about the offers found: which one counts as the best across
 * currencies, and how their number is worded. The first is a plain function call, the second goes
 * through the store and a stubbed server.
 */
import { act, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../example';
import { OffersCount } from '../landing/market/OffersCount';
import { offersListFeature } from '../offers-list';
import { quickTradeFeature } from '.';
import { findTargetOffers } from './actions';
import { bestForReader } from './bestForReader';

beforeEach(() =>
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      current_currency: 'vnd',
      currencies: ['VND', 'NGN'],
      currency_rates: { VND: 25000, NGN: 1500 },
    },
    currencyPrecisions: { VND: 0 },
  }),
);

const naira = offer({ id: 1, currency: 'NGN', fixed_coin_price: '3000' });

// 3,000 NGN at 1,500 is 2 dollars, and so is 50,000 VND at 25,000. 50,000.001 VND is off by a
// share of 0.00000002, below the tolerance of 0.000001, so it still ties; 50,010 is off by 0.0002,
// so the first offer stays.
test.each([
  ['50000', 2],
  ['50000.001', 2],
  ['50010', 1],
])('beside 3,000 NGN, an offer for %s VND leaves a reader in Vietnam with offer %d', (price, best) => {
  const dong = offer({ id: 2, fixed_coin_price: price });
  expect(bestForReader([naira, dong])?.id).toBe(best);
});

test.each([
  ['global', 'Offers for 5,000,000 VND: 2 · only those in VND'],
  ['vn', 'Offers for 5,000,000 VND: 2'],
])('the count for an amount of money says what it leaves out: %s', async (countryCode, text) => {
  server.answers('/api/v1/offers/best', { offers: [offer({ id: 1 }), offer({ id: 2 })] });
  const market = { coin: 'btc', side: 'buy' } as Parameters<typeof OffersCount>[0]['market'];
  const { store } = renderApp(<OffersCount market={market} />, sessionFeature, offersListFeature, quickTradeFeature);
  const wanted = { offerType: 'sell', coinCurrency: 'btc', amount: '5000000', currency: 'VND', countryCode } as const;
  // The search is started here by hand; the count then follows from the state that it leaves.
  act(() => void store.dispatch(findTargetOffers(wanted)));
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
