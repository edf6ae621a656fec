/*
 * Renders the status page with its real features against a test server and checks what people can
 * read and press. open() sets the settings and the answers, renders, and puts the user into the
 * store; a test then changes single answers to play what happens later. Most checks go by visible
 * words, so a changed translation can break them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { messagesMissed } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import KycStatusPage, { features } from '.';

const banks = '/api/v1/bank_verifications';
/**
 * The phone is verified, so documents can have a step; whatever a test passes to open() is spread
 * after these fields and wins.
 */
const hoa = { id: 6, username: 'hoa', level: 1, phone_number_status: 'verified', phone_number_verified: true };

/**
 * The answers stand before rendering because the page reloads the user on mount. That answer and
 * the dispatched user carry the same fields, so a reload doesn't undo what the test set up.
 */
function open(user: Partial<CurrentUserRecord>) {
  setEnvConfig({ serverEnv: { current_currency: 'VND' } });
  server.answers('/api/v1/users/me', { ...hoa, ...user });
  server.answers('/api/v1/loyalties/profile', {});
  server.answers('/api/v1/private_profile', {});
  server.answers(banks, { bank_verification: null });
  const { store } = renderApp(<KycStatusPage />, sessionFeature, socketFeature, ...(features ?? []));
  act(() => void store.dispatch(setCurrentUser({ ...hoa, ...user })));
  return store;
}

test('the next step is named, and what was decided while the line was cut shows by itself', async () => {
  // A provider's check means no basic documents, which leaves five items; only the phone is
  // proved, hence "1 of 5 done".
  const store = open({ using_vantorix_ekyc: true, doc_status: 'empty' });
  expect(await screen.findByText('Next comes your ID. You need it to trade with others.')).toBeOnTheScreen();
  expect(screen.getByText('1 of 5 done')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Verify your ID' })).toBeOnTheScreen();

  // The answer changes first, then messagesMissed makes the page ask again without a press. The
  // search stays within the bank row because other rows can be verified too.
  server.answers(banks, { bank_verification: { status: 'verified' } });
  act(() => void store.dispatch(messagesMissed()));
  expect(await within(screen.getByTestId('bank')).findByText('Verified')).toBeOnTheScreen();
});

test('whoever may not trade is promised no trades for their ID', async () => {
  open({ is_in_blacklist: true, doc_status: 'empty' });
  // Waiting for the button first matters: the absence checked next would also hold on a page that
  // is still loading.
  expect(await screen.findByRole('button', { name: 'Verify your ID' })).toBeOnTheScreen();
  expect(screen.queryByText(/^Next comes/)).toBeNull();
});

// India comes twice because the page counts as well as the country: with liveness detection it is
// root.verify_ldkyc, without it root.verifyAdvancedDocuments.
test.each<[string, Partial<CurrentUserRecord>, RegExp]>([
  ['in Vietnam', { doc_country: 'vn', using_liveness_detection: true }, /Have your ID card or passport ready/],
  ['in India', { doc_country: 'in', using_liveness_detection: true }, /Have your PAN card ready/],
  ['for the last documents', { doc_country: 'in' }, /Have your ID, a pen and paper ready/],
])('what has to be at hand is named as it is asked for %s', async (_, user, words) => {
  open({ ...user, doc_status: 'empty' });
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

test('a bank account that was refused is no fault of the documents', async () => {
  open({ doc_status: 'verified', level: 2 });
  // Has to follow open(), which sets a null answer for the same path.
  server.answers(banks, { bank_verification: { status: 'rejected' }, rejected_count: 1 });
  expect(await screen.findByText(/^We couldn't verify your bank account/)).toBeOnTheScreen();
  expect(screen.queryByText(/your documents\. See/)).toBeNull();
});

test('documents that count for now leave the bank account for later, and it is said why', async () => {
  open({ doc_status: 'temporarily_verified' });
  fireEvent.press(await screen.findByText('Learn more'));
  expect(await screen.findByText(/you can verify your bank account here/)).toBeOnTheScreen();
});

test('a bank account is not promised after basic documents alone', async () => {
  // Only doc_status decides whether the explanation shows, so a temporary basic_doc_status doesn't
  // bring it up.
  open({ basic_doc_status: 'temporarily_verified', doc_status: 'empty' });
  await screen.findByTestId('bank');
  expect(screen.queryByText('Learn more')).toBeNull();
});

test('an opinion that did not arrive is kept and can be sent again', async () => {
  open({ doc_status: 'verified', level: 2 });
  const rating = '/api/v1/customer_ratings/kyc';
  server.refuses(rating, 'Closed.', { method: 'POST' });
  fireEvent.press(await screen.findByText('Tell us how it went'));
  fireEvent.press(await screen.findByRole('radio', { name: '4 of 5 stars' }));
  fireEvent.changeText(screen.getByLabelText(/^What should we do better/), 'Fewer photos.');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(await screen.findByText(/^We couldn't send this/)).toBeOnTheScreen();

  server.answers(rating, {}, { method: 'POST' });
  // The second press has to wait until the button is enabled again after the failed attempt.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(screen.queryByText('Tell us how it went')).not.toBeOnTheScreen());
  // Score and words weren't entered again, so this shows that the dialog kept them through the
  // failure.
  expect(server.requests.at(-1)?.body).toEqual({ score: 4, feedbackContent: 'Fewer photos.' });
});
