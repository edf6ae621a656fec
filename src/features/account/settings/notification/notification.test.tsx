/*
 * Runs the page with its real slice and routine against a test server, and compares the stored
 * user with what the answers said. The first part makes two changes whose answers arrive in
 * reverse order; the second has a change refused.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { selectCurrentUser } from '@/core/session/selectors';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import NotificationPage, { features } from '.';

const PATH = '/api/v1/users/config_notifications';
const me = { id: 3, username: 'linh', email: 'linh@example.com' };
/**
 * An answer holds the whole user, since the routine puts the returned record in place of the
 * stored one.
 */
const answer = (notification_settings: object, delay = 0) =>
  server.answers(PATH, { ...me, notification_settings }, { method: 'POST', delay });

test('switches show what the server has, also when its answers overtake each other or fail', async () => {
  const { store } = renderApp(<NotificationPage />, { slices: [currentUserSlice] }, ...features);
  act(() => void store.dispatch(setCurrentUser({ ...me, notification_settings: { trades: true, messages: true } })));
  const settings = () => selectCurrentUser(store.getState())?.notification_settings;
  const turnOff = (name: string) => fireEvent(screen.getByTestId(`notification-${name}`), 'valueChange', false);

  answer({ trades: false, messages: true }, 300); // from before the second change
  turnOff('trades');
  // Lets the first change get under way before another answer is set for the same path.
  await act(async () => {});
  answer({ trades: false, messages: false });
  turnOff('messages');
  // A switch can't be found by its test ID while its change is on its way, so finding it again
  // means that the answer was handled.
  expect(screen.queryByTestId('notification-messages')).not.toBeOnTheScreen();
  expect(await screen.findByTestId('notification-messages')).toBeOnTheScreen();
  expect(await screen.findByTestId('notification-trades')).toBeOnTheScreen();
  // The late answer still had messages as true; the false that came before it has to survive.
  expect(settings()).toEqual({ trades: false, messages: false });

  server.refuses(PATH, 'No.', { method: 'POST' });
  fireEvent(screen.getByTestId('notification-trades'), 'valueChange', true);
  expect(await screen.findByTestId('notification-trades')).toBeOnTheScreen();
  expect(settings()).toEqual({ trades: false, messages: false });
});
