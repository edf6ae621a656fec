/*
 * Renders the whole fees page against faked settings and server answers, and checks the texts that
 * a reader would see. The answers for swaps are set before each test, and a test can replace them
 * before it renders. Most of the work is in open(), which applies the settings, renders the page
 * and waits until the swap fees or their refusal are on the screen.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { FeesPage } from './FeesPage';
import { fundFees } from './fundFees';
import { swapFees } from './swapFees';

/**
 * Here eth has both a fixed fee and a percentage, and usdt has two networks, so one set of
 * settings covers both kinds of fee.
 */
const fees = {
  original_trading_fee: 0.01,
  withdraw_fees: { btc: '0.00006', usdt_tron: '1', usdt_bsc: '0.3', eth: '0.0015' },
  withdrawal_fee_percentages: { eth: 0.1 },
};

/**
 * Settings replace whole top-level keys and are not merged: a test that passes percentages must
 * name each coin it still wants there.
 */
async function open(settings: object = {}) {
  openWalletMarket({ ...fees, ...settings });
  setEnvConfig({
    coinCurrencyConfig: {
      ...COIN_CURRENCY_CONFIG,
      min_withdrawals: { btc: '0.0002', usdt_tron: 3, usdt_bsc: 1, eth: 1 },
    },
  });
  renderApp(<FeesPage />, swapFees.feature, fundFees.feature);
  // Pools take 0.3% and 0.05%, both books 0.25%. The least is 0.05, and the most is two steps, 0.3
  // + 0.25 = 0.55. A test with other numbers cannot use open(), as it would wait for this text in
  // vain.
  await screen.findByText(/^Closed|^0\.05% – 0\.55%$/); // the fees of swaps come a moment later
}
// Pool fees are fractions, so 0.003 means 0.3%, while the fees of books are in percent already.
beforeEach(() => {
  server.answers('/api/v1/order_books', { btc_usdt: '0.25', eth_btc: '0.25' });
  server.answers('/api/v1/amm_pools', { amm_pools: [{ fee: '0.003' }, { fee: '0.0005' }] });
});

/**
 * The search starts in the withdrawal table because rows of the deposit table use the same kind of
 * test IDs.
 */
const withdrawalOf = (coinAndLayer: string) =>
  within(within(screen.getByTestId('coin-withdrawal-fees')).getByTestId(coinAndLayer));

test('every network of a coin has its own fee, unless the coin takes a part of the amount', async () => {
  await open();
  expect(withdrawalOf('btc').getByText('0.00006 BTC')).toBeOnTheScreen();
  expect(withdrawalOf('usdt_bsc').getByText('0.3 USDT')).toBeOnTheScreen();
  expect(withdrawalOf('eth').getByText('0.1%')).toBeOnTheScreen();
  expect(screen.queryByText(/0\.0015/)).toBeNull();
});

test('a coin whose part is 0 costs what its network does', async () => {
  // The zero is a string, which is truthy in JavaScript; the fixed fee wins only because the code
  // compares numbers.
  await open({ withdrawal_fee_percentages: { btc: '0', eth: 0.1 } });
  expect(withdrawalOf('btc').getByText('0.00006 BTC')).toBeOnTheScreen();
});

test('no fee is named as long as nobody knows which kind counts', async () => {
  await open({ withdrawal_fee_percentages: undefined });
  // The minimum proves that the row is there, so the missing fee is not just a missing row.
  expect(withdrawalOf('btc').getByText('0.0002 BTC')).toBeOnTheScreen();
  expect(screen.queryByText(/0\.00006/)).toBeNull();
});

test('the sections are numbered as far as the country has them', async () => {
  await open();
  const headings = () => screen.getAllByRole('heading', { name: /^\d: / }).map(one => one.props.children);
  expect(headings()).toEqual([
    '1: Buy and sell',
    '2: Swap',
    '3: Deposit or withdraw – VND',
    '4: Deposit or withdraw coins',
  ]);
  screen.unmount();
  // Two sections drop out and the others move up: swaps from 2 to 1, coins from 4 to 2.
  await open({ p2p_exchange_enabled: false, fiat_wallet_currencies: [] });
  expect(headings()).toEqual(['1: Swap', '2: Deposit or withdraw coins']);
});

test('fees of swaps that did not come can be asked for again', async () => {
  // One refusal is enough to fail the whole load, although the pools do answer.
  server.refuses('/api/v1/order_books', 'Closed for an hour.');
  await open();
  expect(screen.getByText('Closed for an hour.')).toBeOnTheScreen();
  // The new answer must be in place before the press, which sends the requests again.
  server.answers('/api/v1/order_books', { btc_usdt: '0.25', eth_btc: '0.25' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('0.05% – 0.55%')).toBeOnTheScreen();
  // Both books take 0.25, so the range at the user's own price shrinks to one value.
  expect(screen.getByText('0.25%')).toBeOnTheScreen();
});

test('a country that takes something for deposits says what', async () => {
  await open({
    apply_fiat_deposit_fee: true,
    show_deposit_fee_countries: ['vn'],
    country_currencies: { vn: 'VND' },
    deposit_fee_by_country: { vn: [{ from: 0, fee: 5000 }] },
  });
  expect(screen.getByText('From 0 VND: 5,000 VND')).toBeOnTheScreen();
  // The one free label left belongs to withdrawals.
  expect(screen.getAllByText(/^0%/)).toHaveLength(1);
});

test('a swap at the market price costs as little as an order book takes, and as much as two steps do', async () => {
  // Without the pool at 0.05%, the books are the cheapest with 0.25, while the two dearest steps
  // still add up to 0.55.
  server.answers('/api/v1/amm_pools', { amm_pools: [{ fee: '0.003' }] });
  renderApp(<FeesPage />, swapFees.feature);
  expect(await screen.findByText('0.25% – 0.55%')).toBeOnTheScreen();
});

test('what funds take is named where there are funds, whichever page of them it stands on', async () => {
  const fund = { management_fee_per_day: '0.01%', performance_fee: '10%' };
  // The same fund twice checks that equal fees are named once; the 15% on the second page shows
  // that later pages are read too.
  server.answers('/api/v1/earn_funds?page=1', { earn_funds: [fund, fund], meta: { total_pages: 2 } });
  server.answers('/api/v1/earn_funds?page=2', {
    earn_funds: [{ ...fund, performance_fee: '15%' }],
    meta: { total_pages: 2 },
  });
  await open({ published_features: { earn: true } });
  expect(await screen.findByText('10%, 15%')).toBeOnTheScreen();
  expect(screen.getByText('0.01%')).toBeOnTheScreen();
});
