/*
 * Runs the wizard and the notice in the test app against a fake server, and checks both what the
 * user sees and what is posted. `start` sets the environment and the usual answers, renders, and
 * only then logs the user in. Tests act through `enter` and `typeCode`, and change an answer
 * before the step that asks for it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pageTitleSlice, selectPageTitle } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import PhoneVerifyWizard, { phoneVerifyWizardFeature, VerifyPhoneNumberNoticeContainer } from '.';
import type { PhoneCode } from './records';

// What is fetched when it is first drawn is there from the start: a busy machine takes its time.
import '@/ui/base/phone/PhoneEntry';
import './PhoneVerifyWizard';

const NUMBER = '+84912345678';
const PATH = '/api/v1/phone_numbers';
const nam = { id: 5, username: 'nam', phone_number_status: 'empty' };

/**
 * The countdown ends 15 seconds after the call, by the clock of that moment, so a test that
 * replaces Date.now has to do so first.
 */
const sent = (code: Partial<PhoneCode> = {}): PhoneCode => ({
  number: NUMBER,
  verification_method: 'sms',
  otp_retry_count: 1,
  otp_request_countdown_ended_at_timestamp: Math.floor(Date.now() / 1000) + 15,
  ...code,
});

/** Nam is about to prove a number; `awaited` is the code that was sent before the page was loaded. */
function start(awaited: PhoneCode | null = null, props = {}, facts = {}) {
  setEnvConfig({ serverEnv: { country: 'vn', new_design_phone_verification_enabled: true } });
  server.answers(PATH, { awaited });
  // The delay keeps the first request open long enough for a second press to fall into it.
  server.answers(PATH, sent(), { method: 'POST', delay: 20 });
  // The user starts as 'empty' through setCurrentUser below; whoever fetches the user afterwards
  // finds the number verified.
  server.answers('/api/v1/users/me', { ...nam, phone_number_status: 'verified', phone_number_verified: true });
  server.answers('/api/v1/loyalties/profile', {});
  const onPhoneNumberUpdated = jest.fn();
  // The props come last, so a test can override basedLayout and get the frame.
  const wizard = <PhoneVerifyWizard basedLayout onPhoneNumberUpdated={onPhoneNumberUpdated} {...props} />;
  const { store } = renderApp(wizard, phoneVerifyWizardFeature, sessionFeature, socketFeature, {
    slices: [pageTitleSlice],
  });
  act(() => void store.dispatch(setCurrentUser({ ...nam, ...facts })));
  // The path must match exactly: posted('') counts requests for a first code, not those to /verify
  // or /request_otp.
  const posted = (path: string) => server.requests.filter(one => one.method === 'POST' && one.path === PATH + path);
  return { posted, onPhoneNumberUpdated, title: () => selectPageTitle(store.getState()) };
}

/**
 * Waits until the look-up is over and the field is drawn, then hands back the button so that the
 * test decides when and how often to press.
 */
const enter = async (number: string) => {
  fireEvent.changeText(await screen.findByTestId('profile-phone-number-input'), number);
  return screen.getByRole('button', { name: 'Text me a code' });
};
/**
 * Six digits are enough to send the code, as the full field calls `verify` itself; no press is
 * needed.
 */
const typeCode = async (code: string) => fireEvent.changeText(await screen.findByTestId('phone-code'), code);

test('a number is proven with the code that went to it; two presses send one code', async () => {
  const { posted, onPhoneNumberUpdated } = start();
  // The field is still empty, so this press shows the hint and sends nothing.
  fireEvent.press(await screen.findByRole('button', { name: 'Text me a code' }));
  expect(await screen.findByText('Enter your phone number.')).toBeOnTheScreen();
  const button = await enter('0912345678');
  fireEvent.press(button);
  fireEvent.press(button);
  expect(await screen.findByText("We've texted a code to +84 912 345 678.")).toBeOnTheScreen();
  // toMatchObject compares the length of an array too, so neither the empty press nor the second
  // one was posted. The leading 0 gave way to +84.
  expect(posted('')).toMatchObject([{ body: { number: NUMBER, country_code: 'vn' } }]);

  server.refuses(`${PATH}/verify`, "This code isn't right.", { method: 'POST' });
  await typeCode('111111');
  expect(await screen.findByText("This code isn't right.")).toBeOnTheScreen();
  // A refused code stays in the field because otpRetryCount, the key of that step, hasn't changed.
  expect(screen.getByTestId('phone-code')).toHaveProp('value', '111111');
  expect(onPhoneNumberUpdated).not.toHaveBeenCalled();

  server.answers(`${PATH}/verify`, { success: true }, { method: 'POST' });
  await typeCode('123456');
  expect(await screen.findByText('Your phone number is verified.')).toBeOnTheScreen();
  // Comparing all the calls proves that the caller was told once, and with what.
  expect(onPhoneNumberUpdated.mock.calls).toEqual([['verified']]);
  // Index 1 is the second check; index 0 was the refused one.
  expect(posted('/verify')[1]).toMatchObject({ body: { number: NUMBER, otp: '123456' } });
});

test('whoever trades in another country than the app began in proves a number of that country', async () => {
  const { posted } = start(null, { country: 'NG' });
  // The country prop wins over the 'vn' of the environment: 0803 123 4567 becomes +2348031234567,
  // and 'NG' is sent as 'ng'.
  fireEvent.press(await enter('0803 123 4567'));
  await waitFor(() => expect(posted('')).toMatchObject([{ body: { number: '+2348031234567', country_code: 'ng' } }]));
});

test('coins that wait for a number are named with it, whichever is typed', async () => {
  const gift = { receiver_phone_number: '+84 912 345 678', coin_amount: '5', coin_currency: 'usdt' };
  start(null, {}, { pending_coin_gift: { ...gift, sender_username: 'linh' } });
  const waiting = 'Verify +84 912 345 678 to receive 5 USDT from linh.';
  await screen.findByTestId('profile-phone-number-input');
  expect(screen.getByText(waiting)).toBeOnTheScreen();
  // Ends in 9 where the gift's number ends in 8: the text follows the gift, not the field.
  await enter('0912345679');
  expect(screen.getByText(waiting)).toBeOnTheScreen();
});

test('a refused number stays in its field with the reason, until it is changed', async () => {
  start();
  server.refuses(PATH, 'This number belongs to another account.', { method: 'POST', error_code: 'bad_phone_number' });
  fireEvent.press(await enter('0912345678'));
  expect(await screen.findByText('This number belongs to another account.')).toBeOnTheScreen();
  // The field now ends in 679 and the refused number in 678, so isBad is false and the reason
  // goes.
  await enter('0912345679');
  expect(screen.queryByText('This number belongs to another account.')).toBeNull();
});

test.each([
  ['was right', { success: true }, 'Your phone number is verified.'],
  ['never arrived', undefined, /nothing was done/],
])('a check whose answer got lost is asked after: the code %s', async (_, answer, words) => {
  const { posted } = start(sent());
  await screen.findByTestId('phone-code');
  // Only now, since the look-up of the awaited code had to succeed for the field to appear.
  server.isAway();
  await typeCode('123456');
  // The request must have left before its key can be read below.
  await waitFor(() => expect(posted('/verify')).toHaveLength(1));
  expect(screen.queryByText(/reach our servers/)).toBeNull();
  const key = (posted('/verify')[0]?.body as { request_key: string } | undefined)?.request_key;
  // The path holds the key that the wizard made for this request, so this answer can't be prepared
  // earlier.
  server.answers(`/api/v1/requests/${key}/outcome`, { answer }, { method: 'POST' });
  // The wizard asks after the outcome by itself, which may take longer than the one second that
  // findByText waits by default.
  expect(await screen.findByText(words, {}, { timeout: 12_000 })).toBeOnTheScreen();
  // Still one: the outcome was asked for, and the code wasn't sent a second time.
  expect(posted('/verify')).toHaveLength(1);
});

test('after a reload the code is still awaited, and the next one only comes when its time has come', async () => {
  // A count of 2 is the least at which NoCode offers support, which the end of this test needs.
  const { posted } = start(sent({ otp_retry_count: 2 }));
  const again = await screen.findByRole('button', { name: /^Send another code/ });
  expect(again).toBeDisabled();
  // Any time from 10 to 19 seconds will do, since the real clock runs on between `sent` and this
  // line.
  expect(screen.getByRole('timer')).toHaveTextContent(/^00:1\d$/);
  fireEvent.press(again);
  expect(posted('/request_otp')).toHaveLength(0);

  server.answers(`${PATH}/request_support`, true, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Request customer support' }));
  expect(await screen.findByText(/^We've told our support team/)).toBeOnTheScreen();
});

test('a wrong code does not make the wait for another one longer', async () => {
  // Set before `start`, because `sent` reads the clock: the countdown ends at second
  // 1_800_000_015.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  start(sent());
  await screen.findByTestId('phone-code');
  expect(screen.getByRole('timer')).toHaveTextContent('00:15');
  // Ten seconds on, so 5 of the 15 remain. AnotherCode works the time out again when `asking`
  // changes, and the timer starts from there after the check.
  now.mockReturnValue(1_800_000_010_000);
  server.refuses(`${PATH}/verify`, "This code isn't right.", { method: 'POST' });
  await typeCode('111111');
  expect(await screen.findByText("This code isn't right.")).toBeOnTheScreen();
  expect(screen.getByRole('timer')).toHaveTextContent('00:05');
  // Gives the real clock back to the tests that follow.
  now.mockRestore();
});

test('the third code is spoken', async () => {
  // A countdown that ended long ago leaves the button enabled and without a timer, so its name is
  // exactly 'Send another code'.
  start(sent({ otp_request_countdown_ended_at_timestamp: 0 }));
  // The new code has its countdown ahead of it and a new count, so the step is mounted anew and
  // says that we're calling.
  const third = sent({ otp_retry_count: 3, verification_method: 'call' });
  server.answers(`${PATH}/request_otp`, third, { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'Send another code' }));
  expect(await screen.findByText("We're calling +84 912 345 678 to tell you a code.")).toBeOnTheScreen();
});

test('whoever comes back after a call does not wait for another one', async () => {
  // Second 1 is long past, so isNew is false and the sentence speaks of a code already sent.
  start(sent({ verification_method: 'call', otp_request_countdown_ended_at_timestamp: 1 }));
  expect(await screen.findByText('Enter the code we sent to +84 912 345 678.')).toBeOnTheScreen();
});

test('the frame says why a trade needs the number, while it is entered', async () => {
  // A code is awaited, so the wizard opens at the code; the icon belongs to the number's step and
  // must be absent until the user goes back.
  const { title } = start(sent(), { basedLayout: false, forTransaction: true });
  await waitFor(() => expect(title()).toBe('Add your phone number'));
  await screen.findByTestId('phone-code');
  expect(screen.queryByTestId('phone-verification-icon')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Use another number' }));
  expect(await screen.findByTestId('phone-verification-icon')).toBeOnTheScreen();
});

test('the notice leads whoever has no number yet to it, and leaves others alone', async () => {
  setEnvConfig({ serverEnv: {} });
  const { store } = renderApp(<VerifyPhoneNumberNoticeContainer />, sessionFeature);
  // Waits until the component has loaded; before that, the next check would pass merely because
  // nothing is drawn yet.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
  expect(screen.queryByTestId('verify-phone-notice')).toBeNull();
  // Logged in without a verified number is the one state in which the notice shows.
  act(() => void store.dispatch(setCurrentUser(nam)));
  expect(screen.getByRole('button', { name: 'Verify' })).toBeOnTheScreen();
  act(() => void store.dispatch(setCurrentUser({ ...nam, phone_number_verified: true })));
  expect(screen.queryByTestId('verify-phone-notice')).toBeNull();
});
