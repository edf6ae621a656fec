/*
 * Opens the two mining pages against a pretend server and checks what a user would see, along with
 * the requests, notices and moves that follow. Each test sets the answers before the step that
 * asks for them, and replaces them midway to play a change on the servers. The order of those
 * lines is therefore part of the test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { selectMineKovraAvailableAtTimestamp } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import type { PageModule } from '@/navigation';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as miningPage from '.';
import { analyseKovra } from './actions';
import * as downlinersPage from './downliners';
import { calculateTutorialUrl } from './landing/KovraTutorial';

const PATH = '/api/v1/mining_kovras';
const linh = { id: 3, username: 'linh', level: 2, can_remind_friend_kyc: true };
const analysis = { total_mined: '12480113', total_users: 284503 };
/**
 * Sent along with the totals when somebody is logged in. A null time means that mining is possible
 * now.
 */
const own = { next_mine_at: null, kovra_user_balance: '1.2', inactive_downlines: 2, active_downlines: 1 };
/**
 * Paths are matched by their beginning, so asked('/mine') also takes in /mine_button_popup. That
 * is why counts of mining filter by POST.
 */
const asked = (path: string) => server.requests.filter(one => one.path.startsWith(PATH + path));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Waits 20 ms of real time inside act, so that late state changes are applied before a test says
 * that something did not happen.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

/**
 * A stranger gets the totals without any figures of their own.
 */
const open = (user?: object) => {
  server.answers(`${PATH}/analysis`, { ...analysis, ...(user && own) });
  server.answers(`${PATH}/mine_button_popup`, { popup_url: '', cta_url: '', cta_label: '' });
  return openPage(miningPage as PageModule, {}, user);
};

test('a press mines once, makes the balance grow, and the button counts down to the next time', async () => {
  const { store } = open(linh);
  // Until the servers have answered, nobody reads that they mine nothing.
  expect(screen.getByText(/^-- KOVRA\//)).toBeOnTheScreen();
  // The balance is sent as 1.2 and shown with two decimals.
  expect(await screen.findByText('1.20 KOVRA')).toBeOnTheScreen();
  expect(screen.getByTestId('kovra-analysis-section-total-mined')).toHaveTextContent(/12,480,113 KOVRA/);

  // Unix seconds, two minutes ahead, hence the division by 1000.
  const next_mine_at = Math.floor(Date.now() / 1000) + 120;
  const mined = { next_mine_at, kovra_user_balance: '1.6' };
  // This answer still carries the old balance of 1.2 and takes 50 ms, so it arrives after the
  // press below.
  server.answers(`${PATH}/analysis`, { ...analysis, ...own }, { delay: 50 });
  act(() => void store.dispatch(analyseKovra())); // the answer comes late, and knows nothing of the press
  // Any analysis asked for from here on knows of the mining, so 1.60 is right whether it comes
  // from the post or from a fresh analysis.
  server.answers(`${PATH}/analysis`, { ...analysis, ...own, ...mined });
  server.answers(`${PATH}/mine`, mined, { method: 'POST' });
  press('Mine KOVRA');
  // Pressed again with no wait in between; one POST is expected further down all the same.
  press('Mine KOVRA');
  expect(await screen.findByText('1.60 KOVRA')).toBeOnTheScreen();
  // 60 ms outlasts the delay of 50, so the old balance would have shown by now if it could
  // overwrite the new one.
  await act(() => new Promise(resolve => setTimeout(resolve, 60)));
  expect(screen.getByText('1.60 KOVRA')).toBeOnTheScreen();
  // The minutes read 02 at the full 120 seconds and 01 just after, so both are accepted.
  expect(screen.getByRole('button', { name: /^Mine again in 0[12]:/ })).toBeDisabled();
  expect(asked('/mine').filter(({ method }) => method === 'POST')).toHaveLength(1);
  expect(selectMineKovraAvailableAtTimestamp(store.getState())).toBe(next_mine_at); // the phone's reminder goes by it

  press('Hide balances');
  expect(screen.queryByText('1.60 KOVRA')).toBeNull();

  server.answers(`${PATH}/remind_friends`, {}, { method: 'POST' });
  press('Remind friends to mine');
  // Checked without waiting: the button must be disabled by the press, not by the answer.
  expect(screen.getByTestId('remind-mine-kovra')).toBeDisabled();
});

test('who is refused reads why and can press again; a wrong code stays correctable', async () => {
  const { notices } = open(linh);
  await screen.findByText('1.20 KOVRA');
  server.refuses(`${PATH}/mine`, 'Closed for an hour.', { method: 'POST' });
  press('Mine KOVRA');
  await waitFor(() => expect(notices).toContain('Closed for an hour.'));

  // The error code is what opens the dialog; the plain refusal above ended in a notice.
  server.refuses(`${PATH}/mine`, 'A code is on its way.', { method: 'POST', error_code: 'otp_required' });
  press('Mine KOVRA');
  const field = await screen.findByLabelText('Enter the code');
  // Without that error code, a refusal that follows a sent code is shown in the dialog, which
  // stays open for another try.
  server.refuses(`${PATH}/mine`, 'This code is wrong.', { method: 'POST' });
  fireEvent.changeText(field, '111111');
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByText('This code is wrong.')).toBeOnTheScreen();

  // Both answers carry 1.6, so the order in which they are applied doesn't matter.
  server.answers(`${PATH}/analysis`, { ...analysis, ...own, kovra_user_balance: '1.6' });
  server.answers(`${PATH}/mine`, { next_mine_at: 0, kovra_user_balance: '1.6' }, { method: 'POST' });
  fireEvent.changeText(field, '222222');
  // The first code went in by the dialog's button; this one is sent from the keyboard, so both
  // ways are covered.
  fireEvent(field, 'submitEditing');
  expect(await screen.findByText('1.60 KOVRA')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Enter the code')).toBeNull();
  expect(asked('/mine').at(-1)?.body).toMatchObject({ otp: '222222' });
});

test('who was faster on another device is asked for no code', async () => {
  const { notices } = open(linh);
  await screen.findByText('1.20 KOVRA');
  server.refuses(`${PATH}/mine`, 'A code is on its way.', { method: 'POST', error_code: 'otp_required' });
  press('Mine KOVRA');
  fireEvent.changeText(await screen.findByLabelText('Enter the code'), '111111');
  const next_mine_at = Math.floor(Date.now() / 1000) + 120;
  // The refusal brings no time with it, so the countdown expected below has to come from a newly
  // read analysis.
  server.answers(`${PATH}/analysis`, { ...analysis, ...own, next_mine_at });
  server.refuses(`${PATH}/mine`, "You've mined already.", { method: 'POST', error_code: 'mined_already' });
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByRole('button', { name: /^Mine again in/ })).toBeDisabled();
  expect(notices).toContain("You've mined already.");
  expect(screen.queryByLabelText('Enter the code')).toBeNull();
});

test('a stranger reads the figures, and is sent to the login and back', async () => {
  const { moves } = open();
  expect(await screen.findByText('284,503')).toBeOnTheScreen();
  press('Mine KOVRA');
  // Gives an unwanted POST the time to appear before its absence is checked.
  await settle();
  expect(moves).toMatchObject([{ type: 'root.login' }]);
  expect(asked('/mine').filter(({ method }) => method === 'POST')).toEqual([]);
});

test.each([
  ['es', 'Anuncio: Vantorix Network (KOVRA) Mainnet', 107625, 'vantorix-network-kovra-mainnet-announcement-es'],
  ['fr', 'Vantorix Network (KOVRA) Mainnet Announcement', 107295, 'vantorix-network-kovra-mainnet-announcement'],
])('in "%s" the news of the network has a post of its own', async (locale, title, id, canonical) => {
  const { moves } = open();
  // The locale changes after the page has been drawn, so the announcement has to follow it.
  act(() => setEnvConfig({ serverEnv: { locale } }));
  // Neither Spanish nor French has a film of its own, so both rows expect the general one.
  expect(calculateTutorialUrl(locale, { vi: 'viet', en: 'others' })).toBe('others');
  await settle();
  fireEvent.press(screen.getByText(title));
  expect(moves).toMatchObject([{ type: 'root.postDetails', payload: { id, canonical } }]);
});

test('the first series of the operator’s choice is read here, and goes on in the forum', async () => {
  // The ids become others 4, second 5 and first 6. The posts are answered for series 5 alone, so
  // the test passes when the order of this list decides and not the order of the slugs.
  const post_series = ['others', 'second', 'first'].map((slug, at) => ({ id: at + 4, slug }));
  server.answers('/api/v1/post_series', { post_series });
  server.answers('/api/v1/post_series/5/posts?label=&page=1&perPage=3', {
    posts: [{ id: 1, slug: 'a-coin', title: 'What is a coin?' }],
  });
  const { moves } = open();
  act(() => setEnvConfig({ serverEnv: { kovra_series_slugs: ['first', 'second'] } }));
  expect(await screen.findByText('What is a coin?')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Show more'), { nativeEvent: {} });
  expect(moves.at(-1)).toEqual({ type: 'root.landing', payload: { mode: 'forum' } });
});

test('friends are listed by tier, and reminded once a visit', async () => {
  const friend = (buyer_id: number) => ({ buyer_id, username: `friend${buyer_id}`, kyc_level: 1 });
  const list = Array.from({ length: 10 }, (_, at) => ({ ...friend(at + 1), registration_time: '2026-02-01 10:00' }));
  // 23 friends at 10 to a page make 3 pages, and the heading must say 23 although ten are listed.
  const meta = { current_page: 1, per_page: 10, total_pages: 3, total_items: 23 };
  server.answers(`${PATH}/downliners?tier=1&page=1&per_page=10`, { mining_kovras: list, meta });
  server.answers(`${PATH}/downliners?tier=2&page=1&per_page=10`, {
    mining_kovras: [],
    meta: { ...meta, total_pages: 0, total_items: 0 },
  });
  // The user starts without the right to remind, which accounts for the first disabled button.
  const { notices, store } = openPage(downlinersPage as PageModule, {}, { ...linh, can_remind_friend_kyc: false });
  expect(await screen.findByText('friend10')).toBeOnTheScreen();
  expect(screen.getByTestId('remind-downliners-kyc')).toBeDisabled();
  act(() => void store.dispatch(setCurrentUser(linh))); // enough time has passed since the last time
  expect(screen.getByText(/^Your team: 23 in tier 1/)).toBeOnTheScreen();
  // The reminder fails on purpose: the user's flag stays true, so the button found disabled at the
  // end can be explained by the press alone.
  server.refuses(`${PATH}/remind_downliners_kyc`, '', { method: 'POST' });
  press('Remind them to verify');
  await waitFor(() => expect(notices).toHaveLength(1));

  fireEvent.press(screen.getByRole('tab', { name: 'Tier 2' }));
  expect(await screen.findByText(/^No one here yet/)).toBeOnTheScreen();
  // An empty tier shows its message without any button.
  expect(screen.queryByTestId('remind-downliners-kyc')).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Tier 1' }));
  // Back in tier 1 the list is loaded anew, yet the press is still remembered, because it is kept
  // above the list.
  expect(await screen.findByTestId('remind-downliners-kyc')).toBeDisabled();
});
