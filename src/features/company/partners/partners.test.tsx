/*
 * Tests the contact form and the partner programme through the rendered pages, with a test server
 * that answers or refuses. Between them the three tests cover what happens to typed text, to the
 * details of the signed-in user and to the button for joining when a request fails.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { noticeError } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import ContactPage, { features } from './contact';
import ProgrammePage from './programme';

// Only `noticeError` is replaced, so that its calls can be counted; the rest of the module stays
// real.
jest.mock('@/core/toast', () => ({ ...jest.requireActual('@/core/toast'), noticeError: jest.fn() }));

const POST = { method: 'POST' };
const MESSAGES = '/api/v1/contact_messages';
const ACTIVATE = '/api/v1/partner_program/activate';
const linh = { id: 7, username: 'linh' };

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

test('what was written stays until it has arrived, and a failure is read and gone', async () => {
  renderApp(<ContactPage />, sessionFeature, ...features);
  type('Your name', 'Ngozi');
  type('Email', 'ngozi@example.com');
  // The message is still empty, so the form's own check stops this press and nothing is sent.
  send();
  expect(await screen.findByText('Tell us what it is about.')).toBeOnTheScreen();
  type('What you have in mind', 'A course about coins');

  // Fake time makes the wait for the error to vanish immediate. The error must be there after 100
  // ms and gone after 4000 more.
  jest.useFakeTimers();
  server.refuses(MESSAGES, '', { ...POST, status: 500 });
  await act(async () => send());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.getByText('Internal server error')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText('Internal server error')).toBeNull();
  expect(screen.getByLabelText('What you have in mind')).toHaveDisplayValue('A course about coins');
  jest.useRealTimers();

  server.answers(MESSAGES, true, POST);
  send();
  expect(await screen.findByText(/^Thanks for your message/)).toBeOnTheScreen();
  // The company was never typed in, and it goes out as an empty string rather than being left out.
  expect(server.requests.at(-1)?.body).toEqual({
    contact_message: { name: 'Ngozi', email: 'ngozi@example.com', company: '', message: 'A course about coins' },
  });
  expect(screen.getByLabelText('What you have in mind')).toHaveDisplayValue('');
  // Typing makes the form dirty again, and that hides the thanks for the earlier message.
  type('What you have in mind', 'And another one');
  expect(screen.queryByText(/^Thanks for your message/)).toBeNull();
});

test('the form knows who is signed in, also when that is told late, and never takes what was typed', async () => {
  const { store } = renderApp(<ContactPage />, sessionFeature, ...features);
  const signIn = (email: string, id: number) =>
    act(async () => void store.dispatch(setCurrentUser({ ...linh, id, email })));
  // The page is already there with empty fields. The form isn't dirty, so the new user's email is
  // filled in.
  await signIn('linh@example.com', 7);
  expect(screen.getByLabelText('Email')).toHaveDisplayValue('linh@example.com');
  await act(async () => type('What you have in mind', 'A course'));
  // The id changes from 7 to 8, which runs the effect again, but the typed message makes the form
  // dirty and it is left alone.
  await signIn('nam@example.com', 8);
  expect(screen.getByLabelText('What you have in mind')).toHaveDisplayValue('A course');
  // Without a user the form is reset even though it is dirty, so the next person at the screen
  // finds neither the email nor the message.
  await act(async () => void store.dispatch(logUserOut()));
  for (const label of ['Email', 'What you have in mind']) expect(screen.getByLabelText(label)).toHaveDisplayValue('');
});

test('who joins the programme sees it, and nobody waits for a user who does not come', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // the failure is reported
  server.answers('/api/v1/loyalties/profile', {});
  const { store } = renderApp(<ProgrammePage />, sessionFeature, { slices: [locationSlice] }, ...features);
  act(() => void store.dispatch(setCurrentUser(linh)));
  const join = () => screen.getByRole('button', { name: 'Join the programme' });

  server.answers(ACTIVATE, true, POST);
  // Joining succeeds here, but reading the user afterwards fails. The button has to become usable
  // again instead of waiting for that user.
  server.refuses('/api/v1/users/me', 'Not now.', { status: 500 });
  fireEvent.press(join());
  await waitFor(() => expect(noticeError).toHaveBeenCalledTimes(1));
  expect(join()).toBeEnabled();

  await act(() => new Promise(resolve => setTimeout(resolve, 700))); // a second press at once is one person's one wish
  // Now the user comes back with `partner_program_activated` set, and the page shows the partner's
  // view.
  server.answers('/api/v1/users/me', { ...linh, partner_program_activated: true });
  fireEvent.press(join());
  expect(await screen.findByText("You're a partner")).toBeOnTheScreen();
});
