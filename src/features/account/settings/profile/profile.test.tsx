/*
 * Runs the profile page against a test server and looks at what was sent and what is shown. The
 * first test follows a name from refused to saved, then two quick volume choices; the second
 * checks for which document statuses an upload link appears.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import ProfilePage, { features } from '.';

/**
 * Reads the requests anew at each call, in the order they were sent, so it can be polled by
 * waitFor.
 */
const changes = () =>
  server.requests.filter(({ path }) => path === '/api/v1/users/update').map(({ body }) => body as object);

test('a name needs two characters; of two quick choices only the last is sent', async () => {
  const { store } = renderApp(<ProfilePage />, { slices: [currentUserSlice] }, ...features);
  server.answers('/api/v1/profile/linh', { username: 'linh', doc_status: 'verified' });
  server.answers('/api/v1/users/update', true, { method: 'POST' });
  const me = { id: 3, username: 'linh', email: 'linh@example.com', name: 'Linh', doc_status: 'verified' };
  act(() => void store.dispatch(setCurrentUser(me)));

  const name = screen.getByLabelText('Name on your profile');
  fireEvent.changeText(name, 'L');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(screen.getByText('Enter 2 characters or more.')).toBeOnTheScreen();
  // The error alone would not prove that the short name stayed here.
  expect(changes()).toEqual([]);
  fireEvent.changeText(name, 'Linh Trần');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(changes()).toMatchObject([{ name: 'Linh Trần' }]));

  const choose = (label: string) => fireEvent.press(screen.getByRole('radio', { name: label }));
  // The radios are disabled while the name is being saved, so a choice has to wait for that
  // request to end.
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Everyone can see it' })).toBeEnabled());
  choose('Everyone can see it');
  choose('Only you can see it');
  // One request for the name and one for both choices: without the pause there would be three.
  await waitFor(() => expect(changes()).toHaveLength(2));
  expect(changes()[1]).toMatchObject({ trading_volume_display_mode: 'hidden' });
  // A volume choice must not carry a name along, as it could be an old one.
  expect(changes()[1]).not.toHaveProperty('name');
});

test.each([
  ['verifying', false],
  ['permanently_rejected', false],
  ['rejected', true],
])('documents that stand as %s: more are asked for: %s', async (doc_status, isAsked) => {
  const { store } = renderApp(<ProfilePage />, { slices: [currentUserSlice] }, ...features);
  server.answers('/api/v1/profile/linh', { username: 'linh', doc_status });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', email: 'linh@example.com', doc_status })));
  // The status is drawn only after the profile has arrived. Without this wait, the rows that
  // expect no link would pass on an empty page.
  expect(await screen.findByTestId('doc-status')).toBeOnTheScreen();
  expect(screen.queryAllByText('Upload your documents')).toHaveLength(isAsked ? 1 : 0);
});
