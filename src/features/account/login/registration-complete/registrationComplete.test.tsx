/*
 * Checks how the page of a new account leads on to what asked for the login. Each test renders the
 * page with a real store, puts a user and a waiting trade into it, and compares the recorded moves
 * with the one that is expected.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { setAfterLoginState, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { visitorFeature } from '@/core/session/visitorFeature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { LoginRegistrationComplete } from './LoginRegistrationComplete';

/** Mai has just opened an account, on her way to a trade. */
function start(phone_number_verified: boolean) {
  // The same array is returned to the test and filled later, as moves happen; read it inside
  // waitFor or after a wait.
  const went: unknown[] = [];
  function* noteMoves() {
    // Notes only the type of each stateGo, in order, so a repeated move shows up as a second
    // entry.
    yield* takeEvery(stateGo, ({ payload }) => void went.push(payload.type));
  }
  const { store } = renderApp(<LoginRegistrationComplete />, sessionFeature, visitorFeature, {
    routines: { noteMoves },
  });
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'mai', phone_number_verified })));
  act(() => void store.dispatch(setAfterLoginState({ type: 'root.tradeCreate' })));
  return went;
}

test('whoever proves their number here is led on to the trade by itself', async () => {
  // The answers are set before the page is rendered, so that they are ready for whatever it
  // requests first.
  const number = '+84912345678';
  server.answers('/api/v1/phone_numbers', { awaited: { number, verification_method: 'sms', otp_retry_count: 1 } });
  server.answers('/api/v1/phone_numbers/verify', { success: true }, { method: 'POST' });
  server.answers('/api/v1/users/me', { id: 3, username: 'mai', phone_number_verified: true });
  server.answers('/api/v1/loyalties/profile', {});
  const went = start(false);
  // Entering the code is the only thing done here: no button is pressed, so the move must come
  // from the verification itself.
  fireEvent.changeText(await screen.findByTestId('phone-code', undefined, { timeout: 12_000 }), '123456');
  await waitFor(() => expect(went).toEqual(['root.tradeCreate']));
});

test('two taps lead on once, to the trade that asked for the account', async () => {
  const went = start(true);
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));

  const button = screen.getByRole('button');
  act(() => void fireEvent.press(button));
  await waitFor(() => expect(went).toEqual(['root.tradeCreate']));
  act(() => void fireEvent.press(button));
  // Gives a wrong second move time to arrive. Without this wait the last check could pass before
  // the move was recorded.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(went).toEqual(['root.tradeCreate']);
});
