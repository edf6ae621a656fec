/*
 * Checks where choosing a deposit method leads, with the real features running against a fake
 * server. A small component places the order as it mounts, a saga records each navigation, and the
 * server's request list shows whether a deposit was created.
 */
import { waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { sessionFeature } from '@/core/session/feature';
import { fiatWalletDepositFeature } from '@/features/wallet/fiat/deposit';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { swapFormFeature } from '../state';
import { useDepositOrder } from './useDepositOrder';

function Order() {
  const order = useDepositOrder();
  // The empty list places the order once, on mount.
  useEffect(() => order({ payment_method: 'bank_transfer', bank_name: 'BIDV' } as never), []);
  return null;
}

// Each row: name, deposit under way, expected number of POST requests, and id of the deposit that
// is opened.
test.each([
  [
    'whoever has a deposit under way is led to it, and orders no second one',
    { id: 5, allow_create_new_deposit: true },
    0,
    5,
  ],
  ['who has none orders one', null, 1, 6],
])('%s', async (_, current, ordered, id) => {
  openSwapMarket();
  server.answers('/api/v1/fiat_deposits/current_fiat_deposit', current);
  server.answers('/api/v1/fiat_deposits/', { id: 6, status: 'cancelled' }, { method: 'POST' });
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const watching = { slices: [locationSlice], routines: { watchMoves } };
  renderApp(<Order />, watching, sessionFeature, swapFormFeature, fiatWalletDepositFeature);
  // The array must match in full, so a second navigation seen here fails too.
  await waitFor(() => expect(moves).toEqual([expect.objectContaining({ payload: expect.objectContaining({ id }) })]));
  expect(moves).not.toContainEqual(
    expect.objectContaining({ payload: expect.objectContaining({ redirect: true }) }), // the way back leads to the swap
  );
  // Counts POST requests to every address, not just those for deposits.
  expect(server.requests.filter(({ method }) => method === 'POST')).toHaveLength(ordered);
});
