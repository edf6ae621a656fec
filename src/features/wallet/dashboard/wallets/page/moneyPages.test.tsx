/*
 * Renders CurrencyScreen with a fiat choice and checks that it asks to be moved to the page for
 * that action.
 */
import { waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { renderApp } from '@/testing/renderApp';
import { openWalletMarket } from '@/testing/wallet';
import { CurrencyScreen } from './CurrencyScreen';

test.each([
  ['deposit', 'root.fiatDepositCreation'],
  ['withdrawal', 'root.fiatWithdrawalCreation'],
] as const)('a link to a %s of money in the wallets leads to its page', async (actionType, type) => {
  openWalletMarket();
  const moves: unknown[] = [];
  // Records what is asked of stateGo, so the test sees the request and needs no page behind it.
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const choice = { currency: 'vnd', currencyType: 'fiat', actionType } as const;
  renderApp(<CurrencyScreen choice={choice} />, { slices: [locationSlice], routines: { watchMoves } });
  // Extra fields in a move are let through, but the array's length must match.
  await waitFor(() => expect(moves).toMatchObject([{ type, payload: { currency: 'vnd', redirect: true } }]));
});
