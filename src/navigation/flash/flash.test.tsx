/*
 * Tests the notices against a store with the real slice, once with the website's face and once
 * with the phone's. Each test begins with `openPage`, which leaves two notices without a given id:
 * a plain text and an element. The last test also reads the ids from the state.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { addFlashMessage, deleteFlashMessage } from '@/core/flash/actions';
import { reinitializeReducers } from '@/core/store';
import * as target from '@/platform/target';
import { renderApp } from '@/testing/renderApp';
import { PlainText } from '@/ui/classic/PlainText';
import { FlashMessageView } from '.';

/**
 * The flag is replaced before rendering, because the view reads it while it draws.
 */
function openPage(isNativeApp: boolean) {
  jest.replaceProperty(target, 'isNativeApp', isNativeApp);
  const { store } = renderApp(<FlashMessageView />, { slices: [flashMessagesSlice] });
  act(() => {
    store.dispatch(addFlashMessage({ type: 'danger', message: 'The price has changed.' }));
    store.dispatch(addFlashMessage({ type: 'info', message: <PlainText bold>You are logged in.</PlainText> }));
  });
  return store;
}

test('the website shows all notices, until each is closed', () => {
  openPage(false);
  expect(screen.getByText('You are logged in.')).toBeOnTheScreen();
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]);
  expect(screen.queryByText('The price has changed.')).toBeNull();
  expect(screen.getByText('You are logged in.')).toBeOnTheScreen();
});

test('the phone app shows one notice after the other', async () => {
  openPage(true);
  // The dialog comes through a dynamic import and is not there on the first draw, hence the
  // waiting.
  expect(await screen.findByText('The price has changed.')).toBeOnTheScreen();
  expect(screen.queryByText('You are logged in.')).toBeNull();
  fireEvent.press(screen.getByText('Close'));
  expect(await screen.findByText('You are logged in.')).toBeOnTheScreen();
});

test('a notice that is said twice stands twice, is taken back by its name, and goes with the user', () => {
  const store = openPage(false);
  const ids = () => selectFlashMessages(store.getState()).map(({ id }) => id);
  act(() => {
    store.dispatch(addFlashMessage({ id: 'connection', type: 'info', message: 'No connection' }));
    store.dispatch(addFlashMessage({ id: 'connection', type: 'info', message: 'No connection' }));
  });
  // The first two notices got different ids of their own. New ones are added at the end, so the
  // two named ones stand at positions 2 and 3.
  expect(new Set(ids().slice(0, 2)).size).toBe(2);
  expect(ids().slice(2)).toEqual(['connection', 'connection']);
  // Deleting by name takes both notices that share it: four become two.
  act(() => void store.dispatch(deleteFlashMessage('connection')));
  expect(ids()).toHaveLength(2);
  act(() => void store.dispatch(reinitializeReducers()));
  expect(ids()).toEqual([]);
});
