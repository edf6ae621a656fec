/*
 * Renders the page with its features and a user, then checks the flow of a request and the place
 * of the words on the sample picture. The first test sends without a selfie, uploads one, and lets
 * the server refuse and then accept. The second compares the style of the words at several window
 * widths. Call open() before press(), which looks for its button on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import * as filePicker from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import CreateUnblockBalanceRequest, { features } from '.';

const path = '/api/v1/unblock_balance_requests';

function open() {
  const { store } = renderApp(<CreateUnblockBalanceRequest />, { slices: [currentUserSlice] }, ...features);
  // The page draws nothing without a user, so one is put into the store before a test looks for
  // the form.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const bodies = (asked: string) => server.requests.filter(one => one.path === asked).map(({ body }) => body);

test('a request needs its selfie, and one that was refused keeps what was written', async () => {
  open();
  press('Send request');
  expect(screen.getByText('Add your selfie.')).toBeOnTheScreen();

  jest
    .spyOn(filePicker, 'pickFiles')
    .mockResolvedValue([{ name: 'me.jpg', type: 'image/jpeg', part: new Blob(), size: 90_000, address: 'me.jpg' }]);
  server.answers('/api/v1/uploaded_documents', { attachment_full_url: 'https://x/me.jpg' }, { method: 'POST' });
  press('Choose a photo');
  await screen.findByText('Uploaded');
  fireEvent.changeText(screen.getByLabelText(/Anything else/), 'I have a new phone.');
  server.refuses(path, 'Closed for an hour.', { method: 'POST' });
  press('Send request');
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();

  server.answers(path, true, { method: 'POST' });
  press('Send request');
  expect(await screen.findByText(/^We've got your request/)).toBeOnTheScreen();
  const sent = { image_url: 'https://x/me.jpg', user_note: 'I have a new phone.' };
  // Exactly two bodies are expected: the press without a selfie posted nothing, and the refused
  // and the accepted attempt carry the same picture and note.
  expect(bodies(path)).toEqual([expect.objectContaining(sent), expect.objectContaining(sent)]);
});

// At 680 the small layout is expected at twice its size: 106, 23 and 40 become 212, 46 and 80. The
// other rows are the small, medium and large layouts as they are.
test.each([
  [340, { width: 106, bottom: 23, left: 40 }],
  [680, { width: 212, bottom: 46, left: 80 }],
  [800, { width: 170, bottom: 50, left: 80 }],
  [1280, { width: 320, bottom: 80, left: 130 }],
])('in a window %i wide the words stand on the paper', (width, place) => {
  // Mocked before open() renders, so that the first layout already sees this width.
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  open();
  const words = screen.getByTestId('words-on-paper', { includeHiddenElements: true });
  expect(StyleSheet.flatten(words.props.style)).toEqual(place);
  get.mockRestore();
});
