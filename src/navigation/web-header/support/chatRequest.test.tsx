/*
 * Drives the rendered launcher against a fake server, from the press on the button to the bodies
 * that were posted. The first test leads one form through a local fault, a refusal, a success and
 * a reopening, so each step needs the state that the one before it left. The second looks at what
 * a signed-in user finds filled in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { ChatRequest } from '.';

const PATH = '/api/v1/chat_requests';
const open = () => fireEvent.press(screen.getByRole('button', { name: 'Need help?' }));
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const sent = () => server.requests.filter(({ path }) => path === PATH).map(({ body }) => body);

test('a message that is refused can be mended and sent again, and its arrival stays in sight', async () => {
  renderApp(<ChatRequest />, sessionFeature);
  open();
  await type('Your name', 'Thandi');
  send();
  expect(await screen.findByText('Enter your email address.')).toBeOnTheScreen();
  // The email is still empty, so validation ends the submit before anything is posted.
  expect(sent()).toEqual([]);

  server.refuses(PATH, 'Nobody lives at this address.', { method: 'POST' });
  await type('Email for our answer', 'thandi@example.com');
  await type('How can we help?', 'Where is my coin?');
  send();
  expect(await screen.findByText('Nobody lives at this address.')).toBeOnTheScreen();

  // The delay keeps the first post under way while the second press lands.
  server.answers(PATH, true, { method: 'POST', delay: 50 });
  send();
  send();
  expect(await screen.findByText(/We have your message/)).toBeOnTheScreen();
  const request = { name: 'Thandi', email: 'thandi@example.com', content: 'Where is my coin?' };
  // Three presses since the fields were filled, but two bodies: the refused one and the accepted
  // one.
  expect(sent()).toEqual([request, request]);

  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0] as never);
  await waitFor(() => expect(screen.queryByText(/We have your message/)).not.toBeOnTheScreen());
  open();
  expect(await screen.findByText(/We have your message/)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Write another message'));
  expect((await screen.findByLabelText('How can we help?')).props.value).toBe('');
  // Nobody is signed in here, so a plain reset to the initial values would have emptied the name.
  expect(screen.getByLabelText('Your name').props.value).toBe('Thandi');
});

test('who is signed in need not say who they are', async () => {
  const { store } = renderApp(<ChatRequest />, sessionFeature);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', email: 'linh@example.com' })));
  open();
  expect((await screen.findByLabelText('Email for our answer')).props.value).toBe('linh@example.com');
});
