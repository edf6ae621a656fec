/*
 * Checks three small rules that the swap pages share: which parts of a link go into its query,
 * which colour a status gets, and when cashback is shown. The last one reads the global
 * environment, so it is set anew before each expectation that needs another.
 */
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { generateSwapUrlQuery, getCampaignCashbackEnabled, getSwapStatusVariant } from '.';

// Defaults and empty values are left out: btc, usdt, market and '' yield an empty query.
test.each([
  ['the usual swap', { sourceCoin: 'btc', destinationCoin: 'usdt', orderType: 'market', sourceAmount: '' }, {}],
  ['where it comes from', { sourceCoin: 'btc', backPage: 'wallet' }, { backPage: 'wallet' }],
  [
    'everything else',
    { sourceCoin: 'vnd', destinationCoin: 'btc', orderType: 'limit', sourceAmount: '5', limitPrice: 2 },
    { currency: 'vnd', destinationCurrency: 'btc', orderType: 'limit', sourceAmount: '5', limitPrice: 2 },
  ],
])('a link to the form names %s', (_, link, query) => {
  expect(generateSwapUrlQuery(link)).toEqual(query);
});

test('the colours of an order say how it stands; an unknown status has none', () => {
  const colours = ['verifying', 'partial_filled', 'rejected', 'cancelled', 'gone'].map(getSwapStatusVariant);
  expect(colours).toEqual(['warning-light', 'success-light', 'danger-light', 'cancel-light', undefined]);
});

test('cashback is shown on the devices that the exchange names, to everybody or to those who try it', () => {
  // Web stays on throughout, so a false result for android: false shows that the device's own key
  // is read.
  const show = (isPublished: boolean, android: boolean) =>
    setEnvConfig({
      serverEnv: {
        ...SERVER_ENV,
        campaign_cashback_published: isPublished,
        campaign_cashback_display_on_platforms: { android, web: true },
      },
    });
  show(true, true);
  expect(getCampaignCashbackEnabled()).toBe(true);
  show(true, false);
  expect(getCampaignCashbackEnabled()).toBe(false);
  // With the campaign unpublished, only the user's own testing feature can switch it on.
  show(false, true);
  const tester = { testing_features: { campaign_cashback: true } };
  expect([undefined, tester].map(getCampaignCashbackEnabled)).toEqual([false, true]);
});
