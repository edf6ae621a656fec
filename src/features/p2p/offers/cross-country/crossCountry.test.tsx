/*
 * Runs both request pages against a fake server, with the real slices and routines, and checks the
 * permission rule by itself. `open` sets up the market and the signed-in user that both page tests
 * share. The first test goes through validation, upload and a refused submission; the second
 * follows a pending request until a socket message approves it. Server answers are set up before
 * the step that asks for them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { setEnvConfig } from '@/core/env/globals';
import { fileUploadFeature } from '@/core/file-upload';
import { selectCurrentUser, useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import * as filePicker from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { allowCreating } from '.';
import CreateCrossCountryTradeRequest from './create-request';
import { createRequestFeature } from './create-request/feature';
import type { CrossCountryTradeRequest } from './records';
import CrossCountryTradeRequestStatus from './request-status';
import { requestStatusFeature } from './request-status/feature';

/**
 * Sending and loading use the same path, so the answers for sending name the POST method.
 */
const path = '/api/v1/cross_country_trade_requests';
/**
 * Level 2 is below the level from which the country no longer matters, and the papers open `vn`
 * alone, so `ng` stays closed to this user.
 */
const linh = { id: 3, username: 'linh', doc_country: 'vn', level: 2 };

/** As the router does it for pages of users. */
const WhenSignedIn = ({ children }: { children: ReactNode }) => useIsLoggedIn() && children;

/** Linh, whose papers are from Vietnam, is in the market of Nigeria. */
function open(page: ReactNode) {
  // Set before rendering, because the pages read the current country and the allowed documents as
  // they render.
  setEnvConfig({
    serverEnv: {
      current_country: 'ng',
      country_names: { ng: 'Nigeria' },
      cross_country_trade_allowed_docs: ['passport'],
    },
  });
  const { store } = renderApp(
    <WhenSignedIn>{page}</WhenSignedIn>,
    createRequestFeature,
    requestStatusFeature,
    fileUploadFeature,
    sessionFeature,
    socketFeature,
  );
  // The page mounts with this dispatch, not with the render above. The status page therefore
  // subscribes when the user's id is already known, and its channel starts with 3.
  act(() => void store.dispatch(setCurrentUser(linh)));
  return store;
}

test('whoever wants to trade in a country shows a document', async () => {
  open(<CreateCrossCountryTradeRequest />);
  const send = screen.getByRole('button', { name: 'Send request' });
  // Sending the untouched form shows the error of the missing photo without any field having been
  // visited.
  fireEvent.press(send);
  expect(await screen.findByText('Add a photo of the document.')).toBeOnTheScreen();

  // Replaces the platform's file picker, so that pressing the upload button yields a file at once.
  jest
    .spyOn(filePicker, 'pickFiles')
    .mockResolvedValue([{ name: 'p.jpg', type: 'image/jpeg', part: new Blob(), size: 1, address: '' }]);
  const picture = {
    filename: 'p.jpg',
    attachment_full_url: 'https://x/p.jpg',
    attachment_thumb_url: 'https://x/t.jpg',
  };
  server.answers('/api/v1/files', picture, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Choose a picture' }));
  // The preview must use the thumbnail `t.jpg`, whereas the request further down must carry the
  // full picture `p.jpg`.
  expect((await screen.findByTestId('preview-image')).props.source).toEqual({ uri: 'https://x/t.jpg' });
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(await screen.findByText('Passport'));
  fireEvent.changeText(screen.getByLabelText('Note (optional)'), 'I work in Lagos.');

  server.refuses(path, 'The photo is too dark.', { method: 'POST' });
  fireEvent.press(send);
  // `country_code` is not a field of the form: the routine adds it from the current country.
  await waitFor(() =>
    expect(server.requests.at(-1)?.body).toEqual({
      country_code: 'ng',
      document_type: 'passport',
      image_url: 'https://x/p.jpg',
      user_note: 'I work in Lagos.',
    }),
  );
  // After a refusal the button must work again, and the note must still be there for another try.
  await waitFor(() => expect(send).toBeEnabled());
  expect(screen.getByDisplayValue('I work in Lagos.')).toBeOnTheScreen();
});

test('the decision shows as soon as it is made', async () => {
  const request: CrossCountryTradeRequest = {
    id: 1,
    country_code: 'ng',
    document_type: 'passport',
    image_url: 'https://x/p.jpg',
    user_note: '',
    status: 'pending',
    created_at: '2027-01-01T10:00:00Z',
  };
  server.answers(path, request);
  // This answer already lists `ng`, while the signed-in user has no such list. The last
  // expectation can therefore pass only if the approval made the app fetch the user again.
  server.answers('/api/v1/users/me', { ...linh, trading_countries: ['ng'] });
  server.answers('/api/v1/loyalties/profile', {});
  const store = open(<CrossCountryTradeRequestStatus />);
  expect(await screen.findByText('In review')).toBeOnTheScreen();

  // The prefix is the user's id, as the routine builds it. With another id the message would not
  // reach the page.
  const channel = '3:cross_country_trade_request_channel';
  const data = { ...request, status: 'approved', channel, event: 'updated' };
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  expect(await screen.findByText('You can now trade in Nigeria.')).toBeOnTheScreen();
  // Whether an offer can be published there is read from the user's record.
  await waitFor(() => expect(selectCurrentUser(store.getState())?.trading_countries).toEqual(['ng']));
});

// Buying in a trade and selling in an offer pass even without a user. The other cases need a match
// or a high level: `VN` matches the papers' `vn` because case is ignored, and `za` matches through
// the server's list.
test.each<[...Parameters<typeof allowCreating>, boolean]>([
  ['trade', 'buy', undefined, 'ng', true],
  ['offer', 'sell', undefined, 'ng', true],
  ['trade', 'sell', linh, 'ng', false],
  ['offer', 'buy', linh, 'ng', false],
  ['offer', 'buy', linh, 'VN', true],
  ['offer', 'buy', linh, 'za', true],
  ['offer', 'buy', { ...linh, trading_countries: ['ng'] }, 'ng', true],
  ['offer', 'buy', { ...linh, level: 4 }, 'ng', true],
])('%s, %s, %o in %s: %s', (kind, side, user, country, isAllowed) => {
  // Opens `za` to everybody, so `ng` remains the closed country in the refused cases.
  setEnvConfig({ serverEnv: { custom_countries: ['za'] } });
  expect(allowCreating(kind, side, user, country)).toBe(isAllowed);
});
