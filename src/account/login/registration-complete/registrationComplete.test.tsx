/*
 * Draws the page for a finished registration with the session features and presses its button
 * twice. An extra routine records where each `stateGo` leads, and the test expects a single move
 * to the remembered page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { setAfterLoginState, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { visitorFeature } from '@/core/session/visitorFeature';
import { renderApp } from '@/testing/renderApp';
import { LoginRegistrationComplete } from './LoginRegistrationComplete';

test('two taps lead on once, to the trade that asked for the account', async () => {
  const went: unknown[] = [];
  // `takeEvery` notes each move, so a second one would lengthen the list and fail the comparison.
  function* noteMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void went.push(payload.type));
  }
  const { store } = renderApp(<LoginRegistrationComplete />, sessionFeature, visitorFeature, {
    routines: { noteMoves },
  });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'mai', phone_number_verified: true })));
  act(() => void store.dispatch(setAfterLoginState({ type: 'root.tradeCreate' })));
  // Lets the routines settle after the two dispatches, before the first press.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));

  const button = screen.getByRole('button');
  act(() => void fireEvent.press(button));
  await waitFor(() => expect(went).toEqual(['root.tradeCreate']));
  act(() => void fireEvent.press(button));
  // A fixed pause, because `waitFor` would succeed at once on the list that is already right and
  // miss a late second move.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(went).toEqual(['root.tradeCreate']);
});
