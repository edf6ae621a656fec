/*
 * Opens the referral program's pages against a test server and checks what users read, which
 * requests go out and where a press leads. Each test sets the server's answers before it opens a
 * page, since loading starts at once, and several change them midway to play a later state. The
 * table at the end calls getEbookDownloadUrl directly, without a page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import type { CoinAccount } from '@/core/accounts/records';
import type { CurrentUserRecord } from '@/core/session/records';
import { messagesMissed } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as friendsPage from './friends';
import * as linksPage from './links-list';
import * as programmePage from './page';
import type { CoinGiveAwayByStageOperation, ReferralProgramCampaign } from './records';
import { getEbookDownloadUrl } from './referral-list/getEbookDownloadUrl';
import { referralSharingFeature } from './sharing/feature';

/**
 * The friend gets 3, whoever invited them gets 5, and the volume to reach is 20. The amounts
 * differ so that a mix-up would show in the texts.
 */
const campaign: ReferralProgramCampaign = {
  id: 7,
  coin_currency: 'usdt',
  trade_volume_target1_amount: '3',
  trade_volume_target1_amount_for_referrer: '5',
  trade_volume_target1_required_trade_volume_in_usdt: '20',
  kyc_level: 'document_verified',
};
const CAMPAIGN = '/api/v1/referrals/active_campaign_as_default_referral_program';
/**
 * The 7 here and in the summary's path is the campaign's id, so the three must change together.
 */
const LIST = '/api/v1/referral_by_stage_campaigns/7/coin_give_away_by_stage_operations';
const SUMMARY = '/api/v1/referral_by_stage_campaigns/7/summary';
/**
 * Has a default link, unlike the user in the first test, who is sent to choose one.
 */
const linh = { id: 3, username: 'linh', default_referral_link: { id: 3, code: 'linh' } };
/**
 * Leaves out the query, so requests for different tabs or pages of a list count as the same path.
 */
const asked = (path: string) => server.requests.filter(one => one.path.split('?')[0] === path);
/**
 * getByRole throws unless exactly one button bears the name; where several do, as with the
 * reminders, the tests pick from getAllByRole.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each<[string, Partial<CurrentUserRecord> | undefined, string]>([
  ['a stranger logs in', undefined, 'root.login'],
  ['a user without a link chooses one', { id: 3, username: 'linh' }, 'root.referral_program.referral_links_list'],
])('to invite friends, %s', async (_, user, page) => {
  // The answer null means that no campaign runs, so the default programme is shown.
  server.answers(CAMPAIGN, null);
  server.answers('/api/v1/referrals/summary', { referees_count: 2, verified_referees_count: 1, earnings: [] });
  const { moves } = openPage(programmePage, {}, user);
  await screen.findByText('How it works');
  press('Invite friends');
  expect(moves.map(({ type }) => type)).toEqual([page]);
  // The account's summary is asked for only when somebody is logged in.
  expect(asked('/api/v1/referrals/summary')).toHaveLength(user ? 1 : 0);
});

test('a campaign promises what the exchange says, with its condition, and shows what it brought', async () => {
  server.answers(CAMPAIGN, campaign);
  // Invited when it took more, and brought more.
  const waiting_rewards = [{ role: 'referee', coin_currency: 'usdt', amount: '4' }];
  // The 4 owed differs from the 3 that the campaign now pays a friend, so the text has to come
  // from the waiting reward.
  server.answers('/api/v1/referrals/summary', { waiting_rewards });
  // The user's own target of 30 also differs from the campaign's 20, and must win in the card
  // about their own reward.
  const own = { trade_volume_in_usdt: '12.5', trade_volume_target1_required_trade_volume_in_usdt: '30' };
  server.answers(SUMMARY, {
    number_of_pending_referees: 2,
    number_of_processed_referees: 4,
    earned_amount: '20',
    current_user_as_referee_operation: { status: 'pending', ...own },
  });
  openPage(programmePage, {}, linh);
  const promise =
    'You get 5 USDT and your friend gets 3 USDT if your friend verifies their identity and buys or sells coins worth 20 USDT for money within 60 days of joining.';
  expect((await screen.findAllByText(promise)).length).toBeGreaterThan(0);
  // A string matches the whole text of an element, so this finds the earned amount and not the "20
  // USDT" inside the promise.
  expect(await screen.findByText('20 USDT')).toBeOnTheScreen();
  expect(screen.getByTestId('own-referral-reward')).toHaveTextContent(
    /^A reward is waiting for you4 USDT.*worth 30 USDT for money.*So far: 12.5 USDT/,
  );
});

// The campaign asks for verified documents. At level 1 these are still to be proved, at level 2
// they are done, and in the last row the campaign spares whoever invites.
test.each([
  ['must, too', {}, 1, true],
  ['has done so', {}, 2, false],
  ['need not', { skip_referrer_kyc: true }, 1, false],
])('friends prove who they are; whoever invites them %s', async (_, terms, level, isAsked) => {
  server.answers(CAMPAIGN, { ...campaign, ...terms });
  server.answers('/api/v1/referrals/summary', {});
  server.answers(SUMMARY, { number_of_pending_referees: 0, number_of_processed_referees: 0, earned_amount: '0' });
  openPage(programmePage, {}, { ...linh, level });
  // Waits for the steps to appear first; on a page still loading, the absence of a step would
  // prove nothing.
  await screen.findByText('Share your link');
  expect(screen.queryAllByText('Verify your identity')).toHaveLength(isAsked ? 1 : 0);
});

// Each row pairs a state of the user's documents with the text that must replace the request to
// hand them in.
test.each([
  ['being checked', { level: 1, doc_status: 'awaiting_review', phone_number_verified: true }, /still checking/],
  ['refused for good', { level: 0, doc_status: 'permanently_rejected' }, /^We can't take new documents from you/],
  ['accepted, but a phone number is missing', { level: 0, doc_status: 'verified' }, 'We send you a code.'],
])('nobody is asked again for documents that are %s', async (_, proofs, text) => {
  server.answers(CAMPAIGN, campaign);
  server.answers('/api/v1/referrals/summary', {});
  server.answers(SUMMARY, { number_of_pending_referees: 0, number_of_processed_referees: 0, earned_amount: '0' });
  openPage(programmePage, {}, { ...linh, ...proofs });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/takes a few minutes/)).toBeNull();
});

test('what could not be loaded is never shown as nothing, and a missed campaign comes with the line', async () => {
  server.refuses(CAMPAIGN, 'Closed for an hour.');
  server.refuses('/api/v1/referrals/summary', 'Closed for an hour.');
  const { store } = openPage(programmePage, {}, linh);
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  // A refused answer must not read as earnings of zero.
  expect(screen.queryByText('0 USDT')).toBeNull();
  expect(screen.queryByText(/of our fee/)).toBeNull(); // a campaign may run, which pays otherwise
  // Now the exchange does say that nothing was earned, so the same "0 USDT" is right after the
  // retry.
  server.answers('/api/v1/referrals/summary', { referees_count: 2, verified_referees_count: 1, earnings: [] });
  press('Try again');
  await screen.findByText('0 USDT');

  server.answers(CAMPAIGN, campaign);
  server.answers(SUMMARY, { number_of_pending_referees: 0, number_of_processed_referees: 0, earned_amount: '0' });
  // Stands for a socket that has missed messages: the campaign has to be loaded again without a
  // press.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByTestId('referral-campaign')).toBeOnTheScreen();
});

test('users who look at another market are promised what their own country pays, and see it arrive', async () => {
  const earned = (amount: string) => ({
    referees_count: 2,
    verified_referees_count: 1,
    earnings: [{ coin_currency: 'usdt', amount }],
  });
  // The two answers differ by country alone: "vn" has a campaign, "za" has none. The user's
  // country_code is "za", so no campaign may appear.
  server.answers(`${CAMPAIGN}?countryCode=vn`, campaign);
  server.answers(`${CAMPAIGN}?countryCode=za`, null);
  // 1.004 and later 1.0052 have more than two decimals, and must be shown without rounding.
  server.answers('/api/v1/referrals/summary', earned('1.004'));
  // Adds the feature behind assignNewAccount, which is dispatched below.
  const features = [...(programmePage.features ?? []), accountsFeature];
  const { store } = openPage({ ...programmePage, features }, {}, { ...linh, country_code: 'za' });
  expect(await screen.findByText('1.004 USDT')).toBeOnTheScreen();
  expect(screen.queryByTestId('referral-campaign')).toBeNull();

  server.answers('/api/v1/referrals/summary', earned('1.0052'));
  const account = { user_id: 3, currency: 'usdt', coin_currency: 'usdt', balance: '7' } as CoinAccount;
  // The changed account is the sign that a reward may have come. The page then has to ask for the
  // summary again, as the new sum stands only there.
  act(() => void store.dispatch(assignNewAccount({ account })));
  expect(await screen.findByText('1.0052 USDT')).toBeOnTheScreen();
});

test('a friend gets one mail, however often the invitation is sent', async () => {
  const path = '/api/v1/referrals/send_email';
  server.answers(CAMPAIGN, null);
  server.answers('/api/v1/referrals/summary', { referees_count: 0, verified_referees_count: 0, earnings: [] });
  // The first attempt fails, and a failed invitation must remain open to another try.
  server.refuses(path, 'Not now.', { method: 'POST' });
  const features = [...(programmePage.features ?? []), referralSharingFeature];
  const { notices } = openPage({ ...programmePage, features }, {}, linh);
  const field = await screen.findByLabelText('Invite by email');
  fireEvent.changeText(field, 'mai@example.com');
  press('Send');
  await waitFor(() => expect(notices).toEqual(['Not now.']));

  server.answers(path, true, { method: 'POST' });
  // The first pass sends the same address again and succeeds, which makes two notices. The second
  // pass must do nothing, so the count stays at two; the request bodies compared at the end show
  // that no further mail was asked for.
  for (const sent of [2, 2]) {
    fireEvent(field, 'submitEditing');
    await waitFor(() => expect(notices).toHaveLength(sent));
  }
  // The block belongs to the address and not to the form: typing another one makes the button work
  // again.
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  fireEvent.changeText(field, 'tuan@example.com');
  press('Send');
  await waitFor(() => expect(notices).toHaveLength(3));
  // The refused try, the accepted one and the second friend make three requests, in that order.
  expect(asked(path).map(({ body }) => body)).toEqual(
    ['mai', 'mai', 'tuan'].map(name => ({ email: `${name}@example.com` })),
  );
});

/**
 * By default a pending friend who may be reminded and has traded 4 USDT; facts come last and
 * override this.
 */
const friend = (id: number, facts: Partial<CoinGiveAwayByStageOperation>): CoinGiveAwayByStageOperation => ({
  id,
  username: `friend${id}`,
  status: 'pending',
  may_remind_referee_now: true,
  reward_amount: '5',
  coin_currency: 'usdt',
  trade_volume_in_usdt: '4',
  created_at_timestamp: 1_800_000_000,
  expired_at_timestamp: 1_805_000_000,
  ...facts,
});

test('in a campaign, friends who still have to trade are reminded once, and each tab shows its own', async () => {
  // The first may be reminded, the second not now, and the third is done and has no such button.
  // That leaves two "Remind" buttons, in this order.
  const friends = [friend(1, {}), friend(2, { may_remind_referee_now: false }), friend(3, { status: 'processed' })];
  const meta = { current_page: 1, total_pages: 1 };
  server.answers(CAMPAIGN, campaign);
  server.answers(SUMMARY, {});
  server.answers(LIST, { coin_give_away_by_stage_operations: friends, meta });
  // The delay keeps the first reminder on its way while the second tap arrives.
  server.answers('/api/v1/coin_give_away_by_stage_operations/1/remind', {}, { method: 'POST', delay: 20 });
  const { notices } = openPage(friendsPage, {}, linh);
  expect(await screen.findByTestId('friend-friend3')).toHaveTextContent(/Done$/);
  // With a campaign running, the list by tiers must not be requested.
  expect(asked('/api/v1/referrals/friends_and_earning')).toEqual([]);

  const [first, second] = screen.getAllByRole('button', { name: 'Remind' });
  expect(second).toBeDisabled();
  for (let taps = 0; taps < 2; taps++) if (first) fireEvent.press(first);
  await waitFor(() => expect(notices).toEqual(["We've reminded friend1."]));
  expect(asked('/api/v1/coin_give_away_by_stage_operations/1/remind')).toHaveLength(1);

  // The tab adds its status to the query, and the page is 1 again because the change of tab
  // empties meta.
  server.answers(`${LIST}?status=expired&page=1`, { coin_give_away_by_stage_operations: [], meta });
  fireEvent.press(screen.getByTestId('tab-expired'));
  // Checked right after the press, without waiting: the old rows must go before the new answer is
  // there.
  expect(screen.queryByTestId('friend-friend1')).toBeNull();
  expect(await screen.findByText('No friends here.')).toBeOnTheScreen();
});

test('without a campaign, friends stand by tier, ten to a page', async () => {
  const path = '/api/v1/referrals/friends_and_earning';
  const page = (username: string) => ({
    friends_and_earning: [
      { username, tier: 1, joined_at_timestamp: 1_800_000_000, coin_currency: 'usdt', earned_amount: '1.5' },
    ],
    meta: { current_page: 1, total_pages: 1 },
  });
  server.answers(CAMPAIGN, null);
  // Each tier has its own answer under its full query, so tier, page and page size all have to be
  // sent as written here.
  server.answers(`${path}?tier=1&page=1&per_page=10`, page('mai'));
  server.answers(`${path}?tier=2&page=1&per_page=10`, page('tuan'));
  openPage(friendsPage, {}, linh);
  expect(await screen.findByTestId('friend-mai')).toHaveTextContent(/1.5 USDT/);
  fireEvent.press(screen.getByRole('tab', { name: 'Friends of friends' }));
  expect(await screen.findByTestId('friend-tuan')).toBeOnTheScreen();
  expect(screen.queryByTestId('friend-mai')).toBeNull();
});

test('another link is shared only once the exchange agrees, and then everywhere', async () => {
  // Builds links 3 and 4, of which the chosen one is the default.
  const links = (chosen: number) =>
    [3, 4].map(id => ({ id, code: `linh${id}`, is_default: id === chosen, referees_count: 0 }));
  const change = '/api/v1/user_referral_links/4/set_as_default';
  server.answers('/api/v1/user_referral_links', links(3));
  // The refusal comes as an answer with an error in its body, and has to count as a failure: the
  // notice appears and link 3 stays in use.
  server.answers(change, { error: 'Not yours.' }, { method: 'PUT' });
  const { notices } = openPage(linksPage, {}, linh);
  fireEvent.press(await screen.findByRole('button', { name: 'Use this link' }));
  await waitFor(() => expect(notices).toEqual(['Not yours.']));
  expect(screen.getByTestId('referral-link-3')).toHaveTextContent(/In use/);

  server.answers(change, {}, { method: 'PUT' });
  // From here the exchange names link 4 as the default, so the mark has to move from 3 to 4.
  server.answers('/api/v1/user_referral_links', links(4));
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  press('Use this link');
  await waitFor(() => expect(screen.getByTestId('referral-link-4')).toHaveTextContent(/In use/));
  // The user's record carries the default link as well, so it must be loaded again, and just once.
  expect(asked('/api/v1/users/me')).toHaveLength(1);
});

// A country named with an empty address or null gets no book, even beside a default; an unnamed
// one falls back to the default if there is one. The last two rows hold JSON that is null, and
// text that doesn't parse.
test.each([
  ['{"default":"/book","in":""}', 'vn', '/book'],
  ['{"default":"/book","in":""}', 'in', undefined],
  ['{"default":"/book","ng":null}', 'ng', undefined],
  ['{"ng":"/ng"}', 'ng', '/ng'],
  ['{"ng":"/ng"}', 'vn', undefined],
  ['null', 'vn', undefined],
  ['{', 'vn', undefined],
])('of the books in %s, %s has %s', (referralLinkDownloadEbookJson, currentCountry, url) => {
  expect(getEbookDownloadUrl({ referralLinkDownloadEbookJson, currentCountry })).toBe(url);
});
