/*
 * Plays the face check and the ID check from the first press to the result, with a server that
 * answers by path and a mocked WebPage whose last props stand for the open page of the service.
 * The helper open renders a step with its features and signs a user in, say speaks as the service,
 * and sent counts requests. Most of what is proved is which requests went out and how often,
 * beside what the screen says.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed } from '@/core/socket/actions';
import type { Feature } from '@/core/store';
import * as videoInput from '@/platform/videoInput';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { documentWizardFeature } from '../documents/wizard';
import { IdDetectionCapture, LivenessStep, livenessFeature } from '.';
import { WaitingComponent } from './step/WaitingComponent';

/**
 * Kept across the tests of this file: each new rendering of WebPage overwrites it.
 */
let page: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props;
    return null;
  },
}));

// Holds for the whole file: what goes to console.error stays out of the test output.
jest.spyOn(console, 'error').mockImplementation(() => {});

const LIVENESS = '/api/v1/liveness_verifications';
const ID = '/api/v1/id_verifications';
const SERVICE = 'https://faces.test/app';
const START = { name: 'Start the face check' };

/** What the open page of the service says. */
const say = (eventName: string, args?: object, from = SERVICE) =>
  act(async () => page?.onMessage?.(JSON.stringify({ eventName, args }), from));
/**
 * Compares the path as it was sent, so a key with a slash has to be given in its encoded form.
 */
const sent = (method: string, path: string) =>
  server.requests.filter(one => one.method === method && one.path === path).length;

/**
 * Sets the environment and the default answers before rendering, since a step may ask as soon as
 * it is drawn: no check under way and no failures, for both services. The env argument is spread
 * last and so wins over the defaults. A test that needs other answers sets them after this call.
 */
function open(screen: React.ReactElement, env: object = {}) {
  setEnvConfig({
    serverEnv: { locale: 'vi', liveness_detection_service_url: SERVICE, id_detection_service_url: SERVICE, ...env },
  });
  for (const path of [LIVENESS, ID]) {
    server.answers(`${path}/current`, { verification: null });
    server.answers(`${path}/continuous_failed_count`, { continuous_failed_count: 0 });
  }
  const went: unknown[] = [];
  // A feature of the test's own that notes each stateGo, so a test can tell where the user was
  // led.
  const follow: Feature = {
    slices: [locationSlice],
    routines: {
      *follow() {
        yield* takeEvery(stateGo, ({ payload }) => void went.push(payload));
      },
    },
  };
  const { store } = renderApp(screen, sessionFeature, documentWizardFeature, livenessFeature, follow);
  const place = { type: 'root.verify_ldkyc', payload: {}, query: {}, search: '', pathname: '' };
  act(() => {
    store.dispatch(locationChanged(place));
    // The name holds characters that mean something in a query; unless it is encoded, it would add
    // a second rid to the address of the service.
    store.dispatch(setCurrentUser({ id: 5, username: 'di&rid=1' }));
  });
  return { store, went };
}

test('a face that the service has seen is handed in once, also when the answer gets lost', async () => {
  const { store } = open(<LivenessStep title="Your face" />);
  fireEvent.press(await screen.findByRole('button', START));
  // The name di&rid=1 arrives as di%26rid%3D1, so the only rid is the real id, 5. The t is nose
  // because the environment has no flag for looking up.
  await waitFor(() => expect(page?.address).toBe(`${SERVICE}/#/vi?t=nose&u=di%26rid%3D1&rid=5`));

  // The event is the right one but comes from another site, so readServiceMessage turns it into an
  // empty message and no key is posted.
  await say('ld_service.success', { identityAccessKey: 'FORGED' }, 'https://elsewhere.test');
  expect(sent('POST', `${LIVENESS}/FORGED`)).toBe(0);

  // The key arrives, but the line breaks before the exchange can say so.
  server.isAway();
  // The slash shows that the key is encoded as one segment: the path ends in K%2F1.
  await say('ld_service.success', { identityAccessKey: 'K/1' });
  const verification = { status: 'verifying', identity_access_key: 'K/1' };
  // The exchange now names the key as its current check, which is what tells submit that the lost
  // post did arrive; the count of posts below stays at 1.
  server.answers(`${LIVENESS}/current`, { verification });
  act(() => void store.dispatch(messagesMissed()));
  await screen.findByText(/We're checking your video/);
  await waitFor(() => expect(sent('GET', `${LIVENESS}/current`)).toBeGreaterThan(2));
  expect(sent('POST', `${LIVENESS}/K%2F1`)).toBe(1);

  // Its end is news of the user, and of the documents.
  server.answers(`${LIVENESS}/current`, { verification: null });
  // loadCurrent had a verification in the state and now gets null, the one case in which it asks
  // for the documents again.
  server.answers('/api/v1/users/document', { user_document: {} });
  act(() => void store.dispatch(setCurrentUser({ id: 5, username: 'diya', doc_status: 'verifying' })));
  await waitFor(() => expect(sent('GET', '/api/v1/users/document')).toBe(1));
});

test('a check that the exchange refuses, or the service could not finish, can be begun anew', async () => {
  open(<LivenessStep title="Your face" />);
  server.answers(`${LIVENESS}/current`, { verification: { status: 'error', identity_access_key: 'K0' } });
  // The check that is under way has the key K0, so nothing speaks for K1 having been accepted and
  // the refusal has to reach the screen.
  server.refuses(`${LIVENESS}/K1`, 'This check is over.', { method: 'POST' });
  expect(await screen.findByText('K0')).toBeOnTheScreen();
  fireEvent.press(await screen.findByRole('button', START));
  await say('ld_service.success', { identityAccessKey: 'K1' });
  expect(await screen.findByText('This check is over.')).toBeOnTheScreen();
  expect(screen.getByRole('button', START)).toBeOnTheScreen();
});

// Basic documents come next only if the method is upload, level 1b is enabled and they are still
// empty; with upload, either of the other two cases leads to the advanced ones. Another method,
// such as passbase, leads nowhere. Only the first row has words, to show that an opinion is sent
// just when somebody wrote one.
test.each([
  {
    new_method: 'upload',
    basic_doc_status: 'empty',
    level1b: true,
    leadsTo: 'root.verifyBasicDocuments',
    words: 'Dark ',
  },
  { new_method: 'upload', basic_doc_status: 'verified', level1b: true, leadsTo: 'root.verifyAdvancedDocuments' },
  { new_method: 'upload', basic_doc_status: 'empty', level1b: false, leadsTo: 'root.verifyAdvancedDocuments' },
  { new_method: 'passbase', basic_doc_status: 'empty', level1b: true, leadsTo: undefined },
])('after three failures another way is open: $new_method, $basic_doc_status → $leadsTo', async one => {
  const { went, store } = open(<LivenessStep title="Your face" />, { level_1b_enabled: one.level1b });
  // 3 equals MOST_FAILURES, so a single reported failure is enough to offer the other way.
  server.answers(`${LIVENESS}/fail`, { continuous_failed_count: 3 }, { method: 'POST' });
  server.answers('/api/v1/users/change_verify_method', one, { method: 'POST' });
  server.refuses('/api/v1/users/me', 'Too much to do.', { status: 503 }); // the way is changed all the same
  fireEvent.press(await screen.findByRole('button', START));
  await say('ld_service.fail');

  const change = await screen.findByRole('button', { name: 'Verify in another way' });
  // Rows without words type two blanks, which must not count as an opinion; the words of the first
  // row are sent as typed, with the blank at their end.
  fireEvent.changeText(screen.getByPlaceholderText(/What went wrong/), one.words ?? '  ');
  fireEvent.press(change);
  await waitFor(() => expect(went).toEqual(one.leadsTo ? [{ type: one.leadsTo }] : []));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Verify in another way' })).toBeEnabled());
  const opinions = server.requests.filter(({ path }) => path === '/api/v1/customer_ratings/liveness_detection');
  const opinion = { score: 0, feedbackContent: one.words, feedbackCategory: 'liveness_detection_failed' };
  expect(opinions.map(({ body }) => body)).toEqual(one.words ? [opinion] : []);
  // The refused request for the user must not have ended the session.
  expect(selectIsLoggedIn(store.getState())).toBe(true);
});

test('without a camera another device goes on, by a link that is asked for once', async () => {
  // Has to come before open, so that the first look for a camera already finds none; the answer
  // holds for one call only.
  jest.spyOn(videoInput, 'hasVideoInput').mockResolvedValueOnce(false);
  const url = 'https://exchange.test/home/in-en/kyc/liveness/ABCDEFGHJKLMNPQRSTUVWXYZ';
  open(<LivenessStep title="Your face" />);
  server.answers(`${LIVENESS}/pre_build`, { url }, { method: 'POST' });
  expect(await screen.findByText(url)).toBeOnTheScreen();
  expect(screen.getByLabelText('QR code')).toBeOnTheScreen();
  expect(sent('POST', `${LIVENESS}/pre_build`)).toBe(1);
});

test('an ID is read by the camera; whoever cancels or fails too often can choose a photo again', async () => {
  const cancel = jest.fn();
  open(<IdDetectionCapture idType="passport" onCancelIdDetection={cancel} />);
  server.answers(`${ID}/fail`, { continuous_failed_count: 3 }, { method: 'POST' });
  const button = await screen.findByRole('button', { name: 'Show your ID to the camera' });
  fireEvent.press(button);
  // The ID service gets the name and the kind of ID, but neither the t nor the rid that the face
  // check sends.
  await waitFor(() => expect(page?.address).toBe(`${SERVICE}/#/vi?u=di%26rid%3D1&idType=passport`));
  // The message itself only closes the sheet; onCancel is called from the sheet's onClose, and the
  // count shows that this happens once.
  await say('id_detection.cancel');
  await waitFor(() => expect(cancel).toHaveBeenCalledTimes(1));

  // The same button opens the page again after a cancel, but is gone once the failure count has
  // come back as 3.
  fireEvent.press(button);
  await say('id_detection.fail');
  await waitFor(() => expect(cancel).toHaveBeenCalledTimes(2));
  expect(screen.queryByRole('button', { name: 'Show your ID to the camera' })).toBeNull();
});

test('who waits asks for the result now and then, and only while they wait', () => {
  // Only this test runs on fake timers; real ones are put back at its end.
  jest.useFakeTimers();
  const ask = jest.fn();
  const { unmount } = renderApp(<WaitingComponent ask={ask} />);
  jest.advanceTimersByTime(29_000);
  expect(ask).not.toHaveBeenCalled();
  // 29 and 31 seconds make 60: with nothing asked by 29, two calls by now fit one at 30 seconds
  // and one at 60, and none at the start.
  jest.advanceTimersByTime(31_000);
  expect(ask).toHaveBeenCalledTimes(2);
  unmount();
  jest.advanceTimersByTime(60_000);
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
