/*
 * Runs the converter page against a test server and a test store, once with rates and once
 * without. The first test types into both fields in turn and follows the amount into the market
 * link; the second lets the price request fail and then asks again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import Converter, { features } from '.';

const params = { country: 'vn', currency: 'vnd' };
/**
 * Filled by watchMoves with the payload of each stateGo action, so a test can tell where a press
 * leads without the target page.
 */
const moves: RouteAction[] = [];
function* watchMoves() {
  yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
}
const open = (settings: object) => {
  openWalletMarket(settings);
  renderApp(<Converter match={{ params }} />, ...features, { routines: { watchMoves } });
};

test('of two amounts the one that is typed decides and goes along to the market, and the usual ones stand there already', async () => {
  server.answers('/api/v1/p2p_stats/coin_list_popup_data', { close_prices_7_days: { btc: [] }, one_day_volumes: {} });
  // One Bitcoin is 50,000 × 20 = 1,000,000 VND, which all amounts below rest on: 500,000 VND is
  // 0.5 BTC, and 0.02 BTC is 20,000 VND.
  open({ btc_rate: 50_000, currency_rates: { VND: 20 } });
  const [coins, money] = [screen.getByLabelText('BTC'), screen.getByLabelText('VND')];
  expect(money).toHaveDisplayValue('1,000,000');
  fireEvent.changeText(money, '500000');
  await waitFor(() => expect(coins).toHaveDisplayValue('0.5'));
  fireEvent.changeText(coins, '0.02');
  await waitFor(() => expect(money).toHaveDisplayValue('20,000'));
  fireEvent.press(screen.getByRole('link', { name: 'Buy Bitcoin with VND' }), { nativeEvent: {} });
  expect(moves).toMatchObject([{ payload: { mode: 'btc', type: 'buy' }, query: { amount: '0.02' } }]);
  expect(screen.getByText('0.05 BTC is 50,000.00 in VND')).toBeOnTheScreen();
  expect(screen.getByText('500,000 VND is 0.500000 in BTC')).toBeOnTheScreen();
});

test('without a rate no amount is shown, and missing prices can be asked for again', async () => {
  server.refuses('/api/v1/p2p_stats/coin_list_popup_data', 'No prices now.');
  open({ btc_rate: undefined });
  expect(await screen.findByText('No prices now.')).toBeOnTheScreen();
  expect(screen.queryByTestId('converter')).toBeNull();
  const [yesterday, today] = [100, 110];
  // 25 hourly prices, of which the daily filter keeps positions 0 and 24, a full day apart: from
  // 100 to 110 is + 10.00%.
  const btc = [yesterday, ...Array.from({ length: 24 }, () => today)];
  // Has to come before the press, as the retry sends its request at once.
  server.answers('/api/v1/p2p_stats/coin_list_popup_data', { close_prices_7_days: { btc }, one_day_volumes: {} });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('+ 10.00%')).toBeOnTheScreen();
  expect(screen.getByText('2,750,000')).toBeOnTheScreen();
});
