/*
 * Tests the transaction list through the whole app: the page is rendered with its real features
 * against a fake server, and the checks read what appears on the screen. `open` starts the page
 * and signs a user in. Each test sets the server's answer before that, because the page asks as
 * soon as it can.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { lendingRequest } from '../example';
import TransactionsPage, { features } from '.';
import { getNameFromType } from './display';

const PATH = '/api/v1/lending_requests';

function open() {
  openWalletMarket();
  const { store } = renderApp(<TransactionsPage />, sessionFeature, { slices: [locationSlice] }, ...(features ?? []));
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
}

// The second case shows that the words are cut in any letter case and the rest keeps its own. In
// the third nothing would be left, so the full type comes back.
test.each([
  ['LendingSupplyRequest', 'Supply'],
  ['LENDINGBORROWREQUEST', 'BORROW'],
  ['LendingRequest', 'LendingRequest'],
  ['', ''],
])('a request of the type "%s" is called "%s"', (type, name) => expect(getNameFromType(type)).toBe(name));

// Only the server's answer changes halfway. No action is dispatched, so "Done" can come only from
// the page asking again by itself.
test('a request that is under way comes to its end on the list, without a reload', async () => {
  server.answers(PATH, { lending_requests: [lendingRequest()], meta: {} });
  open();
  expect(await screen.findByText('Waiting')).toBeOnTheScreen();
  expect(screen.getByText('Lend')).toBeOnTheScreen(); // not yet "Lent"
  expect(server.requests[0]?.path).toBe(`${PATH}?page=1&per_page=10`);
  server.answers(PATH, {
    lending_requests: [lendingRequest({ status: 'processed', processed_amount: '49' })],
    meta: {},
  });
  expect(await screen.findByText('Done')).toBeOnTheScreen();
  expect(screen.getByText('Lent')).toBeOnTheScreen();
  expect(screen.getByText('49.00 USDT')).toBeOnTheScreen();
});

// The numbers belong together: 0.02 BTC at 34000 is the 680 that was repaid. The pattern leaves
// open how many zeros follow.
test('what was sold of the collateral stands beside its coin, not the loan that it repaid', async () => {
  const sale = { collateral_currency: 'btc', collateral_amount: '0.02', price: '34000' };
  const sold = { request_type: 'LendingLiquidationRequest', status: 'processed', liquidation_info: sale } as const;
  server.answers(PATH, { lending_requests: [lendingRequest({ ...sold, processed_amount: '680' })], meta: {} });
  open();
  expect(await screen.findByText(/^0\.020* BTC$/)).toBeOnTheScreen();
  expect(screen.queryByText(/680/)).toBeNull();
});

test('a list that did not come is not an empty one', async () => {
  server.refuses(PATH, 'Closed for an hour.');
  open();
  // Waiting for the button comes first: while the list is still loading, the empty text would be
  // missing anyway and the next check would prove nothing.
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/Nothing here yet/)).toBeNull();
  server.answers(PATH, { lending_requests: [], meta: {} });
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getByText(/Nothing here yet/)).toBeOnTheScreen());
});
