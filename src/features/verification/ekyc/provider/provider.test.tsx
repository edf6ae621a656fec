import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { messagesMissed } from '@/core/socket/actions';
import type { Feature } from '@/core/store';
import { settings } from '@/platform/settings';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { ekycPageFeatures } from '../feature';
import { AccountVerifyWithEKyc } from './AccountVerifyWithEKyc';

/**
 * Written anew at each render of the mock, so `say` reaches the handler of the newest render and
 * not one with old state.
 */
let page: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props;
    return null;
  },
}));
// Holds for the whole file, so warnings that React writes to the console don't show up here
// either.
jest.spyOn(console, 'error').mockImplementation(() => {});

/**
 * Both providers share this address. It is also the default sender in `say`, which lets a test
 * speak from elsewhere by naming another one.
 */
const PROVIDER = 'https://provider.test/check';
const PASSBASE = '/api/v1/passbase_verifications';
const SUMSUB = '/api/v1/sumsub_verifications';
const DOCUMENTS = '/api/v1/users/document';

/** What the provider's open page says. */
const say = (event: string, payload?: unknown, from = PROVIDER) =>
  act(async () => page?.onMessage?.(JSON.stringify({ event, payload }), from));
/**
 * Reads are left out, so a count stands for things handed in. The path is compared as it was sent:
 * the key `K/1` is found under `K%2F1`.
 */
const sent = (path: string) => server.requests.filter(one => one.method !== 'GET' && one.path === path).length;
/** What the provider's page was told. */
const told = () => JSON.parse(decodeURIComponent(page?.address?.split('#')[1] ?? ''));

/**
 * The answers given here are the calm case: no documents yet and no failures. A test overrides
 * single answers afterwards.
 */
function open(user: Partial<CurrentUserRecord>, place = 'root.verify_ekyc') {
  Object.assign(settings, { PASSBASE_URL: PROVIDER, SUMSUB_URL: PROVIDER });
  setEnvConfig({ serverEnv: { locale: 'en', passbase_publishable_api_key: 'PUBLIC' } });
  // Without this a test could speak to the page that the test before it left behind.
  page = undefined;
  server.answers('/api/v1/users/allow_app_version', {});
  server.answers(DOCUMENTS, { user_document: { doc_status: 'empty' } });
  server.answers(`${PASSBASE}/continuous_failed_count`, { continuous_failed_count: 0 });
  const went: unknown[] = [];
  // Notes just the type of each `stateGo`, so a test can compare the places somebody was sent to
  // with a plain list.
  const follow: Feature = {
    slices: [locationSlice],
    routines: {
      *follow() {
        yield* takeEvery(stateGo, ({ payload }) => void went.push(payload.type));
      },
    },
  };
  const onAccountVerified = jest.fn();
  const { store } = renderApp(
    <AccountVerifyWithEKyc verifyPurpose="create_trade" onAccountVerified={onAccountVerified} />,
    sessionFeature,
    follow,
    ...ekycPageFeatures,
  );
  // Later facts win: the base user, then `user`, then `facts`. What an earlier `become` added is
  // not repeated, but `user` is, so `become({ doc_status: 'verified' })` still carries the country
  // given to `open`.
  const become = (facts: Partial<CurrentUserRecord>) =>
    act(() => void store.dispatch(setCurrentUser({ id: 5, username: 'sizwe', email: 's@x.za', ...user, ...facts })));
  act(() => void store.dispatch(locationChanged({ type: place, payload: {}, query: {}, search: '', pathname: '' })));
  become({ doc_status: 'empty' });
  return { went, onAccountVerified, become, store };
}

const goOn = async () => fireEvent.press(await screen.findByRole('button', { name: 'Next' }));
/**
 * Two screens of instructions lie before the provider's page, so `page` has its props only after
 * both buttons.
 */
const openPage = async () => {
  await goOn();
  fireEvent.press(await screen.findByRole('button', { name: 'Verify now' }));
};

// Runs through the ways in which handing in a key can end: sent by a stranger, refused for good,
// refused for now, and arrived without an answer.
test('Passbase sees the documents once somebody has agreed; a broken line takes no second photo', async () => {
  const { onAccountVerified, become, store } = open({ using_passbase_ekyc: true, doc_country: 'za' });
  await goOn();
  expect(await screen.findByText('Tick this box to continue.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox'));
  await openPage();
  expect(told()).toMatchObject({ apiKey: 'PUBLIC', prefillAttributes: { country: 'za', email: 's@x.za' } });

  // The message has the right form and only its sender is wrong, so the count of 0 shows that the
  // sender decides.
  await say('submitted', 'FORGED', 'https://elsewhere.test');
  expect(sent(`${PASSBASE}/FORGED`)).toBe(0);
  // This refusal is about the key itself. Sending it again would not help, so the message comes
  // without a button for that and the check is done anew.
  server.refuses(`${PASSBASE}/OLD`, 'These documents were sent before.', { method: 'POST' });
  await say('submitted', 'OLD');
  expect(await screen.findByText('These documents were sent before.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();

  await openPage();
  // A 503 says nothing against the key, so the same key may be sent again without new photos.
  server.refuses(`${PASSBASE}/K%2F1`, 'Too much to do.', { method: 'POST', status: 503 });
  await say('submitted', 'K/1');
  expect(await screen.findByText('Too much to do.')).toBeOnTheScreen();

  // This time the key arrives, but the line breaks before the exchange can say so.
  const before = sent(`${PASSBASE}/K%2F1`);
  server.isAway();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // Waits until the attempt has been noted; otherwise the answers below could change before the
  // key was sent at all.
  await waitFor(() => expect(sent(`${PASSBASE}/K%2F1`)).toBe(before + 1));
  server.answers(DOCUMENTS, { user_document: { doc_status: 'awaiting_review' } });
  // Makes the screen ask how the documents stand, which is how it learns that the key did arrive.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText("We're checking your documents")).toBeOnTheScreen();
  // Still one more than before: finding the documents under review must not send the key another
  // time.
  expect(sent(`${PASSBASE}/K%2F1`)).toBe(before + 1);
  expect(screen.queryByRole('button', { name: 'See your levels' })).toBeNull(); // the page around it goes on
  expect(server.requests.find(one => one.path === `${PASSBASE}/K%2F1`)?.body).toEqual({
    verify_purpose: 'create_trade',
  });

  // Documents under review are not yet an account verified; the callback waits for `verified` and
  // then comes once.
  expect(onAccountVerified).not.toHaveBeenCalled();
  become({ doc_status: 'verified' });
  expect(onAccountVerified).toHaveBeenCalledTimes(1);
});

test.each([
  { place: 'root.verify_ekyc', leadsTo: ['root.verifyAdvancedDocuments'] },
  { place: 'root.tradeCreate', leadsTo: [] }, // the new way opens there
])('after the third failure in a row another way is open, even if the user is not loaded anew: $place', async one => {
  const { went } = open({ using_passbase_ekyc: true }, one.place);
  fireEvent.press(await screen.findByRole('checkbox'));
  // Two failures stay below the limit of 3, so the message appears and the check can be opened
  // again just below.
  server.answers(`${PASSBASE}/fail`, { continuous_failed_count: 2 }, { method: 'PUT' });
  await openPage();
  await say('error', { errorCode: 'CANCELLED_BY_USER' });
  expect(await screen.findByText(/The check didn't work/)).toBeOnTheScreen();

  server.answers(`${PASSBASE}/fail`, { continuous_failed_count: 3 }, { method: 'PUT' });
  await openPage();
  await say('error', { errorCode: 'CANCELLED_BY_USER' });
  server.answers('/api/v1/users/change_verify_method', { new_method: 'upload' }, { method: 'POST' });
  // The change of method succeeds but loading the user afterwards fails, so the way on can't
  // depend on fresh facts about the user.
  server.refuses('/api/v1/users/me', 'Too much to do.', { status: 503 });
  fireEvent.press(await screen.findByRole('button', { name: 'Verify in another way' }));
  await waitFor(() => expect(sent('/api/v1/users/change_verify_method')).toBe(1));
  // The button is enabled again when the change is over. Without this wait the empty list expected
  // for `root.tradeCreate` would match too early.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Verify in another way' })).toBeEnabled());
  expect(went).toEqual(one.leadsTo);
});

test('Sumsub names the applicant first; a check that took too long begins anew', async () => {
  open({ using_sumsub_ekyc: true, doc_country: 'in' });
  server.answers(`${SUMSUB}/sumsub_access_token`, { success: true, access_token: 'T1' });
  await openPage();
  expect(told()).toMatchObject({ accessToken: 'T1', i18n: { en: { sns_step_IDENTITY_title: 'PAN card' } } });

  // The second token is laid ready before the page reports the end of its session, because that
  // report at once asks for a new one.
  server.answers(`${SUMSUB}/sumsub_access_token`, { success: true, access_token: 'T2' });
  // No applicant has been named yet, so there is nothing to hand in.
  await say('idCheck.onApplicantSubmitted');
  await say('idCheck.onError', { code: 'access-token-expired' });
  expect(await screen.findByText('Time ran out. Start the check again.')).toBeOnTheScreen();
  await openPage();
  expect(told().accessToken).toBe('T2');
  // Covers two things at once: the submission without an applicant sent nothing, and an expired
  // session was not counted as a failure.
  expect(server.requests.filter(one => one.method !== 'GET')).toEqual([]);

  server.refuses(`${SUMSUB}/A1`, 'Too much to do.', { method: 'POST', status: 503 });
  // Spelt with a capital here; the test buttons use `applicantId`, and both spellings have to
  // work.
  await say('idCheck.onApplicantLoaded', { ApplicantId: 'A1' });
  await say('idCheck.onApplicantSubmitted');
  expect(await screen.findByText('Too much to do.')).toBeOnTheScreen();
  // The applicant `A1` was kept after the 503, so pressing the button is enough and the check need
  // not be repeated.
  server.answers(`${SUMSUB}/A1`, true, { method: 'POST' });
  server.answers(DOCUMENTS, { user_document: { doc_status: 'awaiting_review' } });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText("We're checking your documents")).toBeOnTheScreen();
});

test('a key that could not be had is asked for again', async () => {
  open({ using_sumsub_ekyc: true });
  // The request itself succeeds; `success: false` in its answer is what makes this a failure, and
  // `description` is what the user reads.
  server.answers(`${SUMSUB}/sumsub_access_token`, { success: false, description: 'Sumsub is closed.' });
  expect(await screen.findByText('Sumsub is closed.')).toBeOnTheScreen();
  server.answers(`${SUMSUB}/sumsub_access_token`, { success: true, access_token: 'T1' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: 'Next' })).toBeOnTheScreen();
});

test('who verifies on another page reads what that takes, and once the documents are there, how they stand', async () => {
  // Neither provider is switched on for this user, so only the requirements of the country are
  // shown.
  const { become } = open({ doc_country: 'in', using_liveness_detection: true });
  expect(await screen.findByText(/PAN card/)).toBeOnTheScreen();
  become({ doc_status: 'awaiting_review' });
  expect(screen.getByText("We're checking your documents")).toBeOnTheScreen();
  expect(screen.queryByText(/PAN card/)).toBeNull();
});
