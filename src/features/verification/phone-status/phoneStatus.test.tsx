/*
 * Runs PhoneNumberStatus with its features against a server with set answers. Each test calls
 * start, which prepares the answers, draws the component and puts a user into the session, and
 * then presses buttons and enters codes as a user would. Covered are a removal with a wrong and
 * then a right code, failed answers, a missing authenticator, and how long a sent code is still
 * asked for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { serverSeconds } from '@/core/clock';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { phoneVerifyWizard } from '../phone';
import { phoneCodeSent } from '../phone/actions';
import { phoneVerifyWizardFeature } from '../phone/feature';
import PhoneNumberStatus from '.';
import { phoneRemoveFeature } from './feature';

// What is fetched when it is first drawn is there from the start: a busy machine takes its time.
import '@/ui/base/phone/PhoneEntry';
import '../phone/AddPhoneDialog';
import './PhoneNumberStatus';

const REMOVE = '/api/v1/phone_numbers/remove';
const linh = { id: 3, username: 'linh', phone_number_status: 'verified', phone_number_verified: true };
/**
 * The same user once the number is gone.
 */
const without = { ...linh, phone_number_status: 'empty', phone_number_verified: false };

/**
 * By default the authenticator is on. Passing an empty object leaves that field out, and passing
 * "without" gives a user who has no number.
 */
function start(user: object = { authenticator_enabled: true }, props = {}) {
  setEnvConfig({ serverEnv: { country: 'vn', new_design_phone_verification_enabled: true } });
  server.answers('/api/v1/private_profile', { phone_number: '+84 ··· 418' });
  server.answers('/api/v1/phone_numbers', { awaited: null });
  // What the reload of the user after a removal gets, so that the view can turn to the invitation.
  server.answers('/api/v1/users/me', without);
  server.answers('/api/v1/loyalties/profile', {});
  const { store } = renderApp(
    <PhoneNumberStatus {...props} />,
    phoneRemoveFeature,
    phoneVerifyWizardFeature,
    sessionFeature,
    socketFeature,
  );
  // The given fields come last and win over those of linh.
  act(() => void store.dispatch(setCurrentUser({ ...linh, ...user })));
  return store;
}

/**
 * The countdown ended at 0, so even with the 240 seconds that NumberToVerify adds, this code is
 * long past. A test that needs a fresh one overrides the field.
 */
const sent = {
  number: '+84912345418',
  verification_method: 'sms',
  otp_retry_count: 1,
  otp_request_countdown_ended_at_timestamp: 0,
} as const;

/** The one in the dialog; the other lies beneath. */
const removeButton = () => screen.getAllByRole('button', { name: 'Remove' }).at(-1);

/**
 * Waits for the input, then presses at once: with six characters the button is enabled.
 */
async function remove(code: string) {
  fireEvent.changeText(await screen.findByTestId('authenticator-code'), code);
  fireEvent.press(removeButton());
}

test('a number goes with the right code of the authenticator app, and another one can be verified', async () => {
  const store = start(undefined, { showPhoneNumberIfVerified: true });
  expect(await screen.findByText('+84 ··· 418')).toBeOnTheScreen();
  // Puts the wizard at the step of a sent code, so that finding it at 'number' later proves that
  // the removal has reset it.
  act(() => void store.dispatch(phoneCodeSent(sent)));
  fireEvent.press(screen.getByRole('button', { name: 'Remove your phone number' }));

  server.answers(REMOVE, { wrong_authy: true }, { method: 'POST' });
  await remove('111111');
  expect(await screen.findByText(/^This code isn't right/)).toBeOnTheScreen();

  // The dialog is still open after the wrong code, so the next one is entered without opening it
  // again.
  server.answers(REMOVE, { success: true }, { method: 'POST' });
  await remove('123456');
  expect(await screen.findByText('Your account has no phone number yet.')).toBeOnTheScreen();
  expect(phoneVerifyWizard.select(store.getState())).toMatchObject({ step: 'number', verifyingPhoneNumber: '' });

  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(await screen.findByTestId('profile-phone-number-input')).toBeOnTheScreen();
});

// Two ways to fail: an answer without the success flag, which the saga itself turns into an error,
// and a refusal whose own words have to reach the screen.
test.each([
  ['says nothing', () => server.answers(REMOVE, {}, { method: 'POST' }), /^Something went wrong on our side/],
  ['is a refusal', () => server.refuses(REMOVE, 'Too many wrong codes.', { method: 'POST' }), 'Too many wrong codes.'],
])('an answer that %s leaves the number, and another try', async (_, answer, words) => {
  start();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  answer();
  fireEvent.press(await screen.findByRole('button', { name: 'Remove your phone number' }));
  await remove('123456');
  expect(await screen.findByText(words)).toBeOnTheScreen();
  // The typed code is kept after a failure. Once the request is over, the button can be pressed
  // again without typing.
  await waitFor(() => expect(removeButton()).toBeEnabled());
});

test('without an authenticator app there is nothing to enter', async () => {
  // No authenticator_enabled here, so the dialog shows the notice in place of the form.
  start({});
  fireEvent.press(await screen.findByRole('button', { name: 'Remove your phone number' }));
  expect(await screen.findByText(/Turn the app on in your settings first\.$/)).toBeOnTheScreen();
  expect(screen.queryByTestId('authenticator-code')).toBeNull();
});

test('nobody is asked for a code that is no longer good', async () => {
  const store = start(without);
  const verify = await screen.findByRole('button', { name: 'Verify' });
  act(() => void store.dispatch(phoneCodeSent(sent))); // long ago
  expect(screen.getByText('Your account has no phone number yet.')).toBeOnTheScreen();
  // With the countdown ending in 15 seconds and 240 more on top, the code is awaited for another
  // 255 seconds.
  const justSent = { ...sent, otp_request_countdown_ended_at_timestamp: serverSeconds() + 15 };
  act(() => void store.dispatch(phoneCodeSent(justSent)));
  expect(await screen.findByText('Enter the code we sent to +84912345418.')).toBeOnTheScreen();
  // The server answers that no code is awaited, and once the form is open the line no longer asks
  // for one.
  fireEvent.press(verify);
  expect(await screen.findByText('Your account has no phone number yet.')).toBeOnTheScreen();
});
