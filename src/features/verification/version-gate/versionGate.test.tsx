/*
 * Tests the version gate with its real slice and saga against a fake server. The page must open
 * for an equal version, for a minimum that concerns another feature and without an answer, and
 * must stay hidden behind the update dialog for a newer minimum. The server's answer is set before
 * `open`, because signing in sets off the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { NavigationActions } from '@/core/app-state/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import * as review from '@/platform/review';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { authVersionFeature, withAuthVersionApp } from '.';

const path = '/api/v1/users/allow_app_version';
const Gated = withAuthVersionApp(({ name }: { name: string }) => <Text>Hello, {name}</Text>);
jest.spyOn(console, 'error').mockImplementation(() => {}); // a lost request is reported there

/** The app of the tests has version 1.0.0. */
function open() {
  const { store } = renderApp(<Gated action="verify_doc" name="Sizwe" />, authVersionFeature, sessionFeature);
  // The gate asks only once there is a user id, so this dispatch starts the request.
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'sizwe' })));
  return store;
}

test.each([
  ['the same version', () => server.answers(path, { verify_doc: '1.0.0' })],
  ['a minimum for something else', () => server.answers(path, { mining: '9.0.0' })],
  ['no answer', () => server.isAway()],
])('%s opens the page', async (_, answer) => {
  answer();
  open();
  // The check is still running: the page must not flash up before the answer.
  expect(screen.queryByText('Hello, Sizwe')).not.toBeOnTheScreen();
  expect(await screen.findByText('Hello, Sizwe')).toBeOnTheScreen();
});

test('an older app never shows the page: it leads back, and to the store', async () => {
  server.answers(path, { verify_doc: '1.0.1' });
  const openStorePage = jest.spyOn(review, 'openStorePage').mockResolvedValue();
  const store = open();
  // `useDispatch` reads `store.dispatch` while rendering, so the spy has to be in place before the
  // dialog first renders.
  const dispatch = jest.spyOn(store, 'dispatch');
  expect(await screen.findByText('Update the app')).toBeOnTheScreen();
  expect(screen.queryByText('Hello, Sizwe')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(openStorePage).toHaveBeenCalled());
  expect(dispatch).toHaveBeenCalledWith(NavigationActions.goBack());
});
