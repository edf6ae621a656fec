/*
 * Checks the page of authorized apps against a fake server: removing an app, a removal whose
 * answer is lost, and a list that fails to load. Each test sets the server's answers before the
 * press that needs them, then waits for the screen or a notice to follow.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as toast from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import AppAuthorizations, { features } from '.';

const path = '/api/v1/authorized_apps';
afterEach(() => jest.restoreAllMocks());
/**
 * Counts the loads of the list: one when the page opens, a second after a removal.
 */
const lists = () => server.requests.filter(({ method }) => method === 'GET').length;

test('an app that is removed leaves the list as soon as the server says so', async () => {
  const notice = jest.spyOn(toast, 'noticeSuccess').mockReturnValue(undefined as never);
  server.answers(path, [{ id: 4, app_name: 'Tax Helper' }]);
  server.answers(`${path}/4`, true, { method: 'DELETE' });
  renderApp(<AppAuthorizations />, ...features);
  fireEvent.press(await screen.findByRole('button', { name: 'Remove: Tax Helper' }));
  expect(lists()).toBe(1);
  // The next load gets null in place of an array, so this also covers the routine's step from null
  // to an empty list.
  server.answers(path, null);
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText(/^No app has access to your account\./)).toBeOnTheScreen();
  expect(lists()).toBe(2);
  expect(notice).toHaveBeenCalledWith('The app can no longer access your account.');
});

test.each([
  ['gone', [], 'The app can no longer access your account.', undefined],
  ['still there', [{ id: 4, app_name: 'Tax Helper' }], undefined, expect.any(String)],
])('when the answer gets lost, the list says whether the app went: %s', async (_, left, success, failure) => {
  // Both kinds of notice end up in one mock, so that the check below catches a second notice as
  // well as a wrong one.
  const said = jest.fn();
  jest.spyOn(toast, 'noticeSuccess').mockImplementation(text => said({ success: text }) as never);
  jest.spyOn(toast, 'noticeError').mockImplementation(text => said({ failure: text }) as never);
  server.answers(path, [{ id: 4, app_name: 'Tax Helper' }]);
  renderApp(<AppAuthorizations />, ...features);
  fireEvent.press(await screen.findByRole('button', { name: 'Remove: Tax Helper' }));
  // A 502 leaves open whether the app was removed, so the routine asks for the list. With [] the
  // removal counts as done; with id 4 still in it, as failed.
  server.answers(`${path}/4`, 'Bad gateway', { method: 'DELETE', status: 502 });
  server.answers(path, left);
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(said.mock.calls).toEqual([[success ? { success } : { failure }]]));
  expect(screen.queryAllByText('Tax Helper')).toHaveLength(left.length);
});

test('a list that did not come does not say that no app has access', async () => {
  jest.spyOn(toast, 'noticeError').mockReturnValue(undefined as never);
  server.isAway();
  renderApp(<AppAuthorizations />, ...features);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // After a failed load the slice holds an empty list too, with error set. The page must not take
  // that for an answer.
  expect(screen.queryByText(/^No app has access to your account\./)).toBeNull();
  server.answers(path, [{ id: 4, app_name: 'Tax Helper' }]);
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getByText('Tax Helper')).toBeOnTheScreen());
});
