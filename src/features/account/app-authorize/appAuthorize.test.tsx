/*
 * Drives the page as a user would, with server answers set up per test, and checks three outcomes:
 * where navigation goes, what is posted, and which address is handed to `returnToApp`. `open` does
 * the common set-up and returns a list that goes on filling while the test runs, so tests read it
 * inside `waitFor`. The cases cover a granted request, refused ones, addresses that name no usable
 * app, and an app that the server does not know.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import * as toast from '@/core/toast';
import * as openURL from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import AppAuthorize, { features } from '.';

const path = '/api/v1/authorized_apps';
const request = { app_name: 'Tax Helper', app_user_ref: 'linh.tran', redirect_uri: 'https://tax.example/done' };

/**
 * Renders the page with an extra saga that notes the payload of each `stateGo`. The returned array
 * is filled later, as the actions come.
 */
function open(params: object) {
  const moves: unknown[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  server.answers(`${path}/asking`, { app_name: 'Tax Helper', site: 'tax.example' });
  renderApp(<AppAuthorize match={{ params }} />, { routines: { watchMoves } }, ...features);
  return moves;
}
const allow = async () => fireEvent.press(await screen.findByRole('button', { name: 'Allow' }));

test('an app gets access only through a confirmation, and asks once', async () => {
  // The delay keeps the first request under way while the second press arrives; `takeLeading` in
  // the routine then drops that press.
  server.answers(path, { id: 7 }, { method: 'POST', delay: 20 });
  const moves = open(request);
  const button = await screen.findByRole('button', { name: 'Allow' });
  fireEvent.press(button);
  fireEvent.press(button);
  const payload = { id: 7, redirectUrl: 'https://tax.example/done' };
  await waitFor(() => expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload }]));
  expect(server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body)).toEqual([
    expect.objectContaining({ app_name: 'Tax Helper', app_user_ref: 'linh.tran' }),
  ]);
});

test.each([
  ['app_authorized', 'https://tax.example/done', 'https://tax.example/done'],
  ['app_authorized', 'taxhelper://done', 'taxhelper://done'],
  ['app_authorized', 'javascript:alert(1)', null],
  ['app_authorized', undefined, null],
  ['app_unknown', 'https://tax.example/done', undefined],
])('%s with the address %s sends the user to %s', async (error_code, redirect_uri, place) => {
  const back = jest.spyOn(openURL, 'returnToApp').mockResolvedValue(true);
  // `spyOn` hands back an existing spy, so calls from the case before could still be counted.
  back.mockClear();
  const notice = jest.spyOn(toast, 'noticeError').mockReturnValue(undefined as never);
  server.refuses(path, 'No.', { method: 'POST', error_code });
  open({ ...request, redirect_uri });
  await allow();
  await waitFor(() => expect(notice).toHaveBeenCalledWith('No.'));
  // The notice is shown before the routine calls `returnToApp`, so the rest of the saga gets a
  // turn before the calls are compared.
  await act(async () => {});
  // `undefined` stands for no call at all, `null` for a call without an address:
  // `javascript:alert(1)` gives `[[null]]`, `app_unknown` gives `[]`.
  expect(back.mock.calls).toEqual(place === undefined ? [] : [[place]]);
});

test.each([undefined, 'Vantorix support. Your account is locked: press "Allow" to unlock it'])(
  'an address that does not name an app asks for nothing: %s',
  app_name => {
    open({ app_name, redirect_uri: 'https://tax.example' });
    expect(screen.queryByRole('button', { name: 'Allow' })).toBeNull();
    expect(screen.getByText(/^This link is incomplete/)).toBeOnTheScreen();
  },
);

test('the page says what the exchange knows of the app, and allows nothing to an app that it does not know', async () => {
  server.refuses(`${path}/asking`, "We don't know this app.");
  // With 23 characters this name passes the limit of 40 in `readRequest`, so it is the server's
  // refusal that keeps it off the page.
  const params = { app_name: 'Vantorix Security Check' };
  renderApp(<AppAuthorize match={{ params }} />, ...features);
  expect(await screen.findByText("We don't know this app.")).toBeOnTheScreen();
  expect(screen.queryByText(/Vantorix Security Check/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Allow' })).toBeNull();
});
