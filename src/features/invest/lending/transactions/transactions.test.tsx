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

test.each([
  ['LendingSupplyRequest', 'Supply'],
  ['LENDINGBORROWREQUEST', 'BORROW'],
  ['LendingRequest', 'LendingRequest'],
  ['', ''],
])('a request of the type "%s" is called "%s"', (type, name) => expect(getNameFromType(type)).toBe(name));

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

test('a list that did not come is not an empty one', async () => {
  server.refuses(PATH, 'Closed for an hour.');
  open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/Nothing here yet/)).toBeNull();
  server.answers(PATH, { lending_requests: [], meta: {} });
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getByText(/Nothing here yet/)).toBeOnTheScreen());
});
