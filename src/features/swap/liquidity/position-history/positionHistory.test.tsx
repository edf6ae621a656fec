import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { marketFeature } from '@/core/market/feature';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import { position } from '../position/example';
import { LiquidityHistoryContainer, liquidityHistoryFeature } from '.';
import { onUpdateAmmPosition } from './actions';

const listOf = (tab: string) => `/api/v1/amm_positions?tabStatus=${tab}&page=1&per_page=2`;
const open = () => {
  openWalletMarket();
  const pool = { id: 1, token0: 'btc', token1: 'usdt', price: '50000' };
  server.answers('/api/v1/amm_pools', { amm_pools: [pool, { ...pool, id: 2, price: '70000' }] });
  const Own = () => useIsLoggedIn() && <LiquidityHistoryContainer perPage={2} />;
  const features = [sessionFeature, socketFeature, marketFeature, liquidityHistoryFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<Own />, ...features);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return store;
};
const refs = () => screen.queryAllByTestId(/^position-POOL/).map(one => one.props.testID);
const meta = { current_page: 1, total_pages: 1, per_page: 2 };

test('positions are followed: new ones come on top, and one that ends stays where it was seen', async () => {
  server.answers(listOf('opening'), { amm_positions: [position()], meta });
  server.answers(listOf('closed'), { amm_positions: [position({ id: 2, ref: 'POOL2', status: 'stopped' })], meta });
  const store = open();
  await waitFor(() => expect(refs()).toEqual(['position-POOL7']));
  const hear = (facts: object) => act(() => void store.dispatch(onUpdateAmmPosition(position(facts))));
  await screen.findByText('Earning');
  hear({ pool_id: 2 });
  expect(screen.getByText('Not earning')).toBeOnTheScreen();
  hear({ id: 8, ref: 'POOL8', status: 'awaiting' });
  hear({ id: 9, ref: 'POOL9', status: 'stopped' });
  hear({ status: 'stopped' });
  expect(refs()).toEqual(['position-POOL8', 'position-POOL7']);
  expect(within(screen.getByTestId('position-POOL7')).getByText('Closed')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('tab', { name: 'Closed' }));
  expect(refs()).toEqual([]);
  await waitFor(() => expect(refs()).toEqual(['position-POOL2']));
});

test('a list that did not come is not an empty one, and comes after the line was cut', async () => {
  server.refuses(listOf('opening'), 'Closed for an hour.');
  const store = open();
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  expect(screen.queryByText('Nothing here yet')).toBeNull();
  server.answers(listOf('opening'), { amm_positions: [], meta });
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Nothing here yet')).toBeOnTheScreen();
});

test('who takes a position out of its pool is not asked again until it says how it stands, unless it was refused', async () => {
  const path = '/api/v1/amm_positions/POOL7/remove';
  server.answers(listOf('opening'), { amm_positions: [position()], meta });
  server.refuses(path, 'Try again soon.', { method: 'PUT' });
  const store = open();
  const takeOut = () => screen.getByRole('button', { name: /^Take out/ });
  const confirm = () => {
    fireEvent.press(takeOut());
    fireEvent.press(within(screen.getByTestId('remove-amm-position')).getByTestId('dialog-confirm'));
  };
  await waitFor(takeOut);
  confirm();
  expect(takeOut()).toBeDisabled();
  await waitFor(() => expect(takeOut()).toBeEnabled());

  server.answers(path, true, { method: 'PUT' });
  await act(() => new Promise(resolve => setTimeout(resolve, 650))); // a double press is one
  confirm();
  await waitFor(() => expect(server.requests.filter(({ method }) => method === 'PUT')).toHaveLength(2));
  act(() => void store.dispatch(onUpdateAmmPosition(position({ fees_usd: '0.36' }))));
  expect(takeOut()).toBeDisabled();
  act(() => void store.dispatch(onUpdateAmmPosition(position({ status: 'stopping' }))));
  expect(screen.queryByRole('button', { name: /^Take out/ })).toBeNull();
});
