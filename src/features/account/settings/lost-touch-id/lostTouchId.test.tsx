/*
 * Walks the ways out of a lost touch id: by a code, by a selfie sent to support, and for users
 * whose identity isn't verified yet. Where the server would change the user in the meantime, the
 * tests set the new user in the store themselves. They check what is on the screen as well as what
 * was posted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import * as filePicker from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import LostTouchId, { features } from '.';

/**
 * Verified, with touch id on and no authenticator: unless a test adds to it, the page goes
 * straight to the recovery steps.
 */
const me = { id: 3, username: 'thandi', touch_id_enabled: true, doc_status: 'verified' };

function open(user = {}) {
  const { store } = renderApp(<LostTouchId />, { slices: [currentUserSlice] }, ...features);
  // The user arrives after the first render, and act lets the page redraw before the test goes on.
  act(() => void store.dispatch(setCurrentUser({ ...me, ...user })));
  return store;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The path must match in full, so a call to the instruction doesn't count among those to
 * action_verifications.
 */
const bodies = (path: string) => server.requests.filter(one => one.path === path).map(({ body }) => body);

test('a code of the authenticator turns off what is on the lost phone', async () => {
  open({ authenticator_enabled: true });
  server.answers('/api/v1/touch_id/disable', true, { method: 'POST' });
  fireEvent.changeText(screen.getByLabelText('Authenticator code'), '123456');
  press('Turn off fingerprint or face');
  // The answer is a bare true and the test sets no new user, yet the page has to turn to Off.
  expect(await screen.findByText('Off')).toBeOnTheScreen();
  expect(bodies('/api/v1/touch_id/disable')).toMatchObject([{ authy_code: '123456' }]);
});

test('who has no code asks with a selfie, waits, and can say how it went', async () => {
  const path = '/api/v1/action_verifications';
  // The words to write by hand come from the server, and the same words must go back with the
  // request.
  server.answers(`${path}/instruction`, { hand_written_content: 'Vantorix thandi 4821' });
  const store = open();
  expect(await screen.findByText('Vantorix thandi 4821')).toBeOnTheScreen();
  press('Send request');
  // The first press comes without a selfie and may only bring up this message.
  expect(await screen.findByText('Add your selfie.')).toBeOnTheScreen();

  // The picker hands over a file at once, so pressing the button is all it takes to choose one.
  jest
    .spyOn(filePicker, 'pickFiles')
    .mockResolvedValue([{ name: 'me.jpg', type: 'image/jpeg', part: new Blob(), size: 90_000, address: '' }]);
  server.answers('/api/v1/uploaded_documents', { attachment_full_url: 'https://x/me.jpg' }, { method: 'POST' });
  press('Choose a photo');
  await waitFor(() => expect(bodies('/api/v1/uploaded_documents')).toHaveLength(1));
  // The message goes once the selfie is in. Sending has to wait for that, because the request
  // carries the address from the upload's answer.
  await waitFor(() => expect(screen.queryByText('Add your selfie.')).not.toBeOnTheScreen());
  const request = { id: 5, action: 'disable_touch_id!', created_at: '2027-01-01T10:00:00Z' };
  server.answers(path, request, { method: 'POST' });
  press('Send request');
  expect(await screen.findByText('Cancel this request')).toBeOnTheScreen();
  // Exactly one body in the list: the press without a selfie must not have sent anything.
  expect(bodies(path)).toEqual([
    expect.objectContaining({
      action: 'disable_touch_id!',
      selfie_url: 'https://x/me.jpg',
      hand_written_content: 'Vantorix thandi 4821',
    }),
  ]);

  // Nobody can say how it went before it is over.
  expect(screen.queryByText('Tell us how it went')).not.toBeOnTheScreen();
  // Touch id is off and no request is open, so the recovery is over and can be rated.
  act(() => void store.dispatch(setCurrentUser({ ...me, touch_id_enabled: false, action_verifications: [] })));
  // Without a comment the catch-all answer says nothing.
  press('Tell us how it went');
  fireEvent.press(screen.getByRole('radio', { name: 'Something else' }));
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('What should we do better?'), 'Answer faster.');
  server.answers('/api/v1/customer_ratings/account_recovery', {}, { method: 'POST' });
  press('Send');
  // The catch-all answer goes out as score 0, which must not get lost as if nothing had been
  // chosen.
  await waitFor(() =>
    expect(bodies('/api/v1/customer_ratings/account_recovery')).toEqual([
      { score: 0, feedbackContent: 'Answer faster.' },
    ]),
  );
});

test('whom we do not know yet verifies first, and waits once the documents are sent', () => {
  const store = open({ doc_status: 'empty' });
  expect(screen.getByRole('button', { name: 'Verify my identity' })).toBeOnTheScreen();
  // The documents are sent, so the button has to make way for the waiting text, which here says
  // that the user can go on in the same place.
  act(() => void store.dispatch(setCurrentUser({ ...me, doc_status: 'awaiting_review' })));
  expect(screen.queryByRole('button', { name: 'Verify my identity' })).not.toBeOnTheScreen();
  expect(screen.getByText("We're checking your documents")).toBeOnTheScreen();
  expect(screen.getByText(/you can go on right here/)).toBeOnTheScreen();
  // More documents follow on these.
  setEnvConfig({ serverEnv: { level_1b_enabled: true } });
  // doc_status is empty as at the start, but the basic documents are being checked. The page must
  // say so and not offer the button's step again, nor promise that one can go on right here.
  act(() => void store.dispatch(setCurrentUser({ ...me, doc_status: 'empty', basic_doc_status: 'awaiting_review' })));
  expect(screen.getByText("We're checking your documents")).toBeOnTheScreen();
  expect(screen.queryByText(/you can go on right here/)).not.toBeOnTheScreen();
  act(() => void store.dispatch(setCurrentUser({ ...me, doc_status: 'permanently_rejected' })));
  // A final rejection leaves the user unverified too, but there is no step left to offer, only the
  // explanation.
  expect(screen.queryByRole('button', { name: 'Verify my identity' })).not.toBeOnTheScreen();
  expect(screen.getByText(/^We can't take new documents from you/)).toBeOnTheScreen();
});
