/*
 * Renders the trader's page and single pieces of it against a faked server and checks what a
 * reader would see. showTrader prepares the profile and signs in another user; confirm presses a
 * button and then the "Yes" that follows. The blocking tests are built on these two. Answers have
 * to be set before the step that asks for them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../example';
import { offersListFeature } from '../offers-list';
import type { PublicProfile } from '../records';
import { profileFeature } from './feature';
import { Trader } from './Profile';
import { ProfileFeedbackContents } from './ProfileFeedbackContents';
import { Status } from './Status';
import { bankClass, documentClass, feedbackClass, peerClass } from './statusClass';
import { TradingSummary } from './TradingSummary';

const path = '/api/v1/profile/minhanh';
/**
 * What a test passes replaces a default as a whole: a feedback_summary is not merged with this
 * one. Its avg fits its counts, as 7 good ones of 8 make 87.5.
 */
const trader = (facts: Partial<PublicProfile> = {}): PublicProfile => ({
  username: 'minhanh',
  country_code: 'vn',
  doc_status: 'verified',
  feedback_summary: { positive: 7, neutral: 0, negative: 1, avg: 87.5 },
  ...facts,
});
/**
 * The first press only opens the dialog. Both buttons are waited for, so this can be called before
 * the profile has arrived.
 */
const confirm = async (button: string) => {
  fireEvent.press(await screen.findByRole('button', { name: button }));
  fireEvent.press(await screen.findByRole('button', { name: 'Yes' }));
};

const showTrader = (facts?: Partial<PublicProfile>) => {
  server.answers(path, trader(facts));
  const { store } = renderApp(<Trader username="minhanh" />, profileFeature, offersListFeature, sessionFeature);
  // The reader needs a name, and not the trader's: Relation draws nothing in either of those
  // cases, and there would be no button to press.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
};

test('a trader is blocked', async () => {
  showTrader();
  server.answers(`${path}/update_block`, { is_blocked: true }, { method: 'POST' });
  await confirm('Block');
  expect(await screen.findByRole('button', { name: 'Unblock' })).toBeOnTheScreen();
  expect(server.requests.at(-1)?.body).toMatchObject({ is_blocked: true });
});

test('the offers of a blocked trader are gone, and come anew when the trader is let back', async () => {
  server.answers('/api/v1/offers', { offers: [] });
  showTrader({ blocked_by_current_user: true });
  server.answers(`${path}/update_block`, { is_blocked: false }, { method: 'POST' });
  await screen.findByRole('button', { name: 'Unblock' });
  // It matters that "Unblock" was awaited first: until the profile is in, the trader does not
  // count as blocked and the lists are mounted.
  expect(screen.queryByText('No offers right now')).toBeNull();

  // The lists are unmounted at this point, so offer 12 can only appear if they load after the
  // trader is let back.
  server.answers('/api/v1/offers', { offers: [offer({ id: 12, username: 'minhanh' })] });
  await confirm('Unblock');
  // The sell list and the buy list get the same answer from the fake server, so the offer may be
  // there more than once.
  expect((await screen.findAllByTestId('offer-item-12')).length).toBeGreaterThan(0);
});

test('a trader who cannot be let back stays blocked', async () => {
  showTrader({ blocked_by_current_user: true });
  server.refuses(`${path}/update_block`, 'No.', { method: 'POST' });
  await confirm('Unblock');
  // The button reads "Unblock" before the request as well. Without this wait the next check could
  // pass on the old state.
  await waitFor(() => expect(server.requests.at(-1)?.body).toMatchObject({ is_blocked: false }));
  expect(await screen.findByRole('button', { name: 'Unblock' })).toBeEnabled();
});

test('reviews come page by page, and a page that fails can be asked again', async () => {
  const page = (author: string) => ({
    feedbacks: [{ id: 1, feedback_content: 'Fast.', author }],
    meta: { current_page: 1, total_pages: 2 },
  });
  server.answers(`${path}/feedbacks?page=1`, page('tuan_p2p'));
  server.refuses(`${path}/feedbacks?page=2`, 'Come back later.', { status: 500 });
  renderApp(<ProfileFeedbackContents username="minhanh" />, profileFeature);
  expect(await screen.findByText('"Fast." - tuan_p2p')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: /2/ }));
  expect(await screen.findByText('Come back later.')).toBeOnTheScreen();
  // Has to be in place before the press: the component still holds page 2, and trying again asks
  // for that page at once.
  server.answers(`${path}/feedbacks?page=2`, page('mai_crypto'));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('"Fast." - mai_crypto')).toBeOnTheScreen();
});

test('a trader whom people judged without a word is not said to have no reviews', async () => {
  server.answers(`${path}/feedbacks?page=1`, { feedbacks: [], meta: { current_page: 1, total_pages: 1 } });
  // Three bad reviews and no texts: isJudged is true because of the counts, and that alone keeps
  // the empty box away once loading is over.
  const summary = { positive: 0, neutral: 0, negative: 3, avg: 0 };
  renderApp(<ProfileFeedbackContents username="minhanh" summary={summary} />, profileFeature);
  await waitFor(() => expect(server.requests).toHaveLength(1));
  expect(await screen.findByText('x 3')).toBeOnTheScreen();
  expect(screen.queryByText('No reviews yet')).toBeNull();
});

test('what a trader has proved is coloured by how good it is', () => {
  expect(['temporarily_verified', 'rejected', 'awaiting_review', 'new'].map(documentClass)).toEqual([
    'success',
    'danger',
    'warning',
    'base',
  ]);
  // 99 is still a success, 98.9 has no class and 94 is a warning; undefined is what TradingSummary
  // passes when nobody has judged.
  expect([99, 98.9, 94, undefined].map(feedbackClass)).toEqual(['success', undefined, 'warning', undefined]);
  expect(['verified', 'rejected', 'empty'].map(bankClass)).toEqual(['success', 'danger', 'warning']);
  expect(['peer_certified', 'peer_uncertified', undefined].map(peerClass)).toEqual(['success', 'danger', 'base']);
});

// Each row holds the end of the title, the server's status and the words expected. "uploading" is
// not named in wordsFor and falls through to its last line, while the three "In review" rows
// depend on isInReview.
test.each([
  ['are not all there yet', 'uploading', 'Not verified'],
  ['wait for a reviewer', 'awaiting_review', 'In review'],
  ['are being looked at', 'verifying', 'In review'],
  ['are still with a reviewer', 'pending', 'In review'],
  ['count for the time being', 'temporarily_verified', 'Verified for now'],
])('documents that %s are not called otherwise', async (_, doc_status, words) => {
  renderApp(<Status label="ID" status={doc_status} statusClass={documentClass(doc_status)} />);
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

test.each([
  ['only bad reviews', { positive: 0, neutral: 0, negative: 3, avg: 0 }, '0%'],
  ['no reviews', { positive: 0, neutral: 0, negative: 0, avg: 0 }, '--'],
])('a trader with %s is told from one with another past', async (_, feedback_summary, share) => {
  // Both rows have an avg of 0, so only the number of reviews can tell "0%" from "--". The time is
  // filled in because a missing one would put a second "--" on the screen.
  renderApp(<TradingSummary profile={trader({ feedback_summary, trade_completion_time: 60 })} />);
  expect(await screen.findByText(share)).toBeOnTheScreen();
});
