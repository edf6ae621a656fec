/*
 * Runs the investments page against a fake server and checks the order of the rows, the tabs, the
 * closing line, errors and the download notice. Each test sets the server's answers first and
 * opens the page after that, because mounting it starts a load. Live news is imitated by
 * dispatching updateInvestments, a gap in the connection by messagesMissed.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { updateInvestments } from '../actions';
import { investment } from '../example';
import DashboardInvestments, { features } from '.';

/**
 * The request that a tab makes for its first page of ten. Answers are set per address, so each tab
 * can get its own.
 */
const listOf = (status: string) => `/api/v1/investments?status=${status}&page=1&per_page=10`;
const meta = { current_page: 1, total_pages: 1, per_page: 10 };

/**
 * At 2x, a ratio of 1.6 closes the example when its coin is worth 1.6 times the loan of 1,000, so
 * at 1,600: 20% below the 2,000 paid.
 */
function open(margin_liquidation_ratio: Record<string, number> = { '2x': 1.6 }) {
  openWalletMarket({ margin_liquidation_ratio });
  server.answers('/api/v1/accumulated_price_ladders', { accumulated_price_ladders: [] });
  // Holds the page back until setCurrentUser below has logged somebody in.
  const Own = () => useIsLoggedIn() && <DashboardInvestments />;
  const { store } = renderApp(<Own />, sessionFeature, socketFeature, { slices: [locationSlice] }, ...(features ?? []));
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return store;
}
/**
 * Test ids of the rows in the order they are drawn. The INV in the pattern leaves out ids such as
 * investment-profit and investment-download.
 */
const refs = () => screen.queryAllByTestId(/^investment-INV/).map(one => one.props.testID);

test('a new one comes on top, one that ends stays where it was seen, and each tab has its own', async () => {
  server.answers(listOf('open'), { investments: [investment()], meta });
  server.answers(listOf('finalized'), { investments: [investment({ id: 2, ref: 'INV2', status: 'aborted' })], meta });
  const store = open();
  await waitFor(() => expect(refs()).toEqual(['investment-INV7']));
  expect(screen.getByText(/^Closes with a loss at 1,600\.\d* USDT, 20\.0% below/)).toBeOnTheScreen();
  const hear = (facts: object) => act(() => void store.dispatch(updateInvestments(investment(facts))));
  hear({ id: 8, ref: 'INV8', status: 'awaiting', deposit_seconds_to_deadline: 500 });
  hear({ id: 3, ref: 'INV3' });
  hear({ status: 'stopped', current_profit: '-12.5' });
  // INV8 went on top, INV3 with an id below the listed one was not added, and INV7 kept its place
  // although it has stopped.
  expect(refs()).toEqual(['investment-INV8', 'investment-INV7']);
  expect(within(screen.getByTestId('investment-INV7')).getByTestId('investment-profit')).toHaveTextContent(
    'Loss: - 12.50 USDT',
  );
  // 500 seconds are 8 minutes and 20 seconds.
  expect(screen.getByTestId('time-to-deposit')).toHaveTextContent('08:20');

  fireEvent.press(screen.getByRole('tab', { name: 'Closed' }));
  // The open rows are gone at once, before the closed list has been answered.
  expect(refs()).toEqual([]);
  await waitFor(() => expect(refs()).toEqual(['investment-INV2']));
  // An aborted investment has no profit line; only started and stopped ones do.
  expect(screen.queryByTestId('investment-profit')).toBeNull();
});

test('an old loan does not read as safe where the exchange lends no more', async () => {
  server.answers(listOf('open'), { investments: [investment()], meta });
  // The empty object replaces the default ratios, so the ratio for 2x is NaN and no closing price
  // can be named.
  open({});
  expect(await screen.findByText(/^If the price falls too far, we'll close this investment/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Closes with a loss at/)).toBeNull();
});

test('a list that did not come is not an empty one, and comes after the line was cut', async () => {
  server.refuses(listOf('open'), 'Closed for an hour.');
  const store = open();
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // A failed load leaves no ids either, so this tells the two cases apart.
  expect(screen.queryByText('No investments here.')).toBeNull();
  server.answers(listOf('open'), { investments: [], meta });
  // Makes the page load again; this time the answer is a list that really is empty.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('No investments here.')).toBeOnTheScreen();
});

test('a list is sent by mail, and the notice says so only when the server has taken it', async () => {
  server.answers(listOf('open'), { investments: [], meta });
  server.refuses('/api/v1/investments/download', 'Not now.', { method: 'POST' });
  open();
  // Opens the menu afresh for each try, then picks the closed list.
  const ask = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Download' }));
    fireEvent.press(await screen.findByText(/^Closed investments as/));
  };
  await ask();
  // Waits until the request has gone out, or the missing notice below would prove nothing.
  await waitFor(() => expect(server.requests.some(({ method }) => method === 'POST')).toBe(true));
  const notice = 'We are sending your closed investments to your email address.';
  expect(screen.queryByText(notice)).toBeNull();
  server.answers('/api/v1/investments/download', true, { method: 'POST' });
  await ask();
  expect(await screen.findByText(notice)).toBeOnTheScreen();
});
