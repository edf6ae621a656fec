/*
 * Runs the details page with its real features against a stubbed server, and checks the texts on
 * screen and the requests made. The helper open mounts the page, logs a user in and returns ways
 * to send socket news, report missed messages and switch to another record. Several tests set an
 * answer again after the first load, so that the next request sees the record in a later state.
 * Delays put answers and news in the order that each test is about.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { socketClient } from '@/core/socket/socketClient';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import WithdrawalDetailsPage, { features } from '.';

/**
 * Amount and fee are strings, and together they give the 101.00 that the first test looks for. The
 * confirmation id is the one expected in the navigation.
 */
const withdrawal = {
  id: 15,
  withdrawal_type: 'withdraw_to_wallet',
  coin_currency: 'usdt',
  coin_layer: 'tron',
  coin_address: 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8',
  coin_amount: '100',
  withdrawal_fee: '1',
  status: 'unconfirmed',
  action_confirmation_id: 42,
  created_at_timestamp: 1,
};
/**
 * Has the same id as the withdrawal, so just the kind tells the two apart. With no address, the
 * receiver is shown by username.
 */
const gift = { ...withdrawal, withdrawal_type: 'lucky_money', coin_address: undefined, receiver_username: 'hoa' };

async function open(params: object) {
  openWalletMarket();
  const moves: unknown[] = [];
  // Records navigation instead of performing it, so a test can compare where a button leads.
  const watchMoves = function* () {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  };
  // A placeholder until Page renders and puts in a function that changes its params. The same
  // component stays mounted, as when one record is opened straight after another.
  let goTo = (_: object) => {};
  const Page = () => {
    const [shown, setShown] = useState(params);
    goTo = next => act(() => setShown(next));
    // Nothing is drawn before login, so the page subscribes when the user id for its channel is
    // already known.
    return useIsLoggedIn() && <WithdrawalDetailsPage match={{ params: shown }} location={{} as never} />;
  };
  const app = renderApp(<Page />, sessionFeature, socketFeature, ...features, { routines: { watchMoves } });
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh', authenticator_enabled: true })));
  const hear = (list: string, facts: object) => {
    // Built like a real message: the routine strips channel and event, and the remaining facts
    // become the record.
    const data = { channel: `3:${list}`, event: 'updated', ...facts };
    act(() => void app.store.dispatch(socketMessageReceived({ eventFullName: `socket:3:${list}:updated`, data })));
  };
  const missMessages = () => act(() => void app.store.dispatch(messagesMissed()));
  // Wrapped so that goTo is looked up at the time of the call, since Page assigns it on each
  // render.
  return { moves, hear, missMessages, goTo: (next: object) => goTo(next) };
}
const asked = () => server.requests.map(({ method, path }) => `${method} ${path}`);

test('a withdrawal is followed from its confirmation to its transaction', async () => {
  server.answers('/api/v1/coin_withdrawals/15', withdrawal);
  const { moves, hear } = await open({ id: '15' });
  expect(await screen.findByText('Waiting for your confirmation')).toBeOnTheScreen();
  // The total of 100 and the fee of 1, from the facts and not from the head.
  expect(screen.getByText('101.00 USDT')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload: { id: 42 } }]);

  // News of a different withdrawal must be ignored. Had it replaced record 15, the next message
  // would no longer match the stored id and "On its way" would not appear.
  hear('coin_withdrawals', { ...withdrawal, id: 16, status: 'error' });
  hear('coin_withdrawals', { ...withdrawal, status: 'processing', action_confirmation_id: undefined, tx_hash: 'ab12' });
  expect(screen.getByText('On its way')).toBeOnTheScreen();
  expect(screen.getByText('ab12')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel withdrawal' })).toBeNull();
});

// Both rows use id 15, so the type in the address alone decides which list is asked.
test.each([
  ['lucky_money', 'coin_gifts', gift],
  ['donate_to_username', 'coin_withdrawals', withdrawal],
])('"%s" is loaded and cancelled among the %s', async (withdrawalType, list, record) => {
  const path = `/api/v1/${list}/15`;
  server.answers(path, record);
  await open({ id: '15', withdrawalType });
  const cancel = await screen.findByRole('button', { name: 'Cancel withdrawal' });
  // The delay keeps the first cancel running while the second press arrives.
  server.answers(`${path}/cancel`, {}, { method: 'POST', delay: 20 });
  // Set after the first load, so the reload that follows the cancel finds the cancelled record.
  server.answers(path, { ...record, status: 'cancelled', action_confirmation_id: undefined });
  fireEvent.press(cancel);
  // Kept in a variable because it is pressed twice, to imitate a double tap.
  const confirm = screen.getByTestId('dialog-confirm');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(await screen.findByText('The coins are back in your wallet.')).toBeOnTheScreen();
  expect(screen.queryByText('Fee')).toBeNull(); // nobody may believe that it was kept
  // Two presses leave one POST, and the GET after it comes from the end of cancelling.
  expect(asked()).toEqual([`GET ${path}`, `POST ${path}/cancel`, `GET ${path}`]);
});

test('a late answer to a cancelled one leaves the page that was opened meanwhile alone', async () => {
  server.answers('/api/v1/coin_withdrawals/15', withdrawal);
  server.answers('/api/v1/coin_withdrawals/16', { ...withdrawal, id: 16, coin_amount: '7' });
  // Slow enough for the page to move on to 16 before the cancel of 15 is answered.
  server.answers('/api/v1/coin_withdrawals/15/cancel', {}, { method: 'POST', delay: 100 });
  const { goTo } = await open({ id: '15' });
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel withdrawal' }));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  goTo({ id: '16' });
  expect(await screen.findByText('7.00 USDT')).toBeOnTheScreen();
  // Outlasts the 100 ms of the cancel, so its end and the reload it causes fall within the test.
  // That reload asks for 16, the record now in the address.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(screen.getByText('7.00 USDT')).toBeOnTheScreen();
});

test('what was heard while an older answer was on its way stays', async () => {
  server.answers('/api/v1/coin_withdrawals/15', withdrawal);
  const { hear, missMessages } = await open({ id: '15' });
  await screen.findByText('Waiting for your confirmation');
  // The same old state again, but 20 ms late, which leaves room for the news to overtake it.
  server.answers('/api/v1/coin_withdrawals/15', withdrawal, { delay: 20 });
  // Makes the page load again; the news on the next line arrives while that request is open.
  missMessages();
  hear('coin_withdrawals', { ...withdrawal, status: 'processing', action_confirmation_id: undefined });
  // By now the outdated answer has arrived, so a wrong overwrite would show.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.getByText('On its way')).toBeOnTheScreen();
});

test('one that cannot be loaded says so, whatever was on screen before', async () => {
  // The spy sits on a shared object, so it is restored at the end of the test.
  const live = jest.spyOn(socketClient, 'isLive').mockReturnValue(true);
  server.answers('/api/v1/coin_withdrawals/15', withdrawal);
  const { goTo } = await open({ id: '15' });
  await screen.findByText('Waiting for your confirmation');
  server.refuses('/api/v1/coin_withdrawals/16', 'Too busy', { status: 503 });
  goTo({ id: '16' });
  await screen.findByRole('button', { name: 'Try again' });
  // Leaves time for a further fetch, which would clear the error and take the button away. Record
  // 15 is still stored, so follow finds no match for 16 and doesn't ask.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  live.mockRestore();
});

test('that one address was saved before is not said of the next one', async () => {
  server.answers('/api/v1/coin_withdrawals/15', withdrawal);
  // A different address, so that a refusal for the first one would be plainly wrong here.
  const other = { ...withdrawal, id: 16, coin_amount: '7', coin_address: 'TR7NHqjeKQxGTCi8q8ZY4pL8otSzgjLj6t' };
  server.answers('/api/v1/coin_withdrawals/16', other);
  const refusal = { method: 'POST', error_code: 'saved_address_in_use' } as const;
  // Refuses the saving of the first address, which leaves a message in the form that must not
  // outlive the change of page.
  server.refuses('/api/v1/settings/saved_addresses', 'You have it already.', refusal);
  const { goTo } = await open({ id: '15' });
  fireEvent.press(await screen.findByTestId('save-address-action'));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Mine');
  fireEvent.changeText(screen.getByLabelText('Authenticator code'), '123456');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText('You have it already.')).toBeOnTheScreen();

  // Changes the params without unmounting Page, so state kept by the form could carry over.
  goTo({ id: '16' });
  await screen.findByText('7.00 USDT');
  fireEvent.press(screen.getByTestId('save-address-action'));
  await screen.findByLabelText('Name');
  expect(screen.queryByText('You have it already.')).toBeNull();
});

test('an address that was made up asks for nothing but a number', async () => {
  // The id is not made of digits alone, so namedBy turns it into 0 and no part of the text reaches
  // the path.
  await open({ id: '../users/me?' });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  await waitFor(() => expect(asked()).toEqual(['GET /api/v1/coin_withdrawals/0']));
});
