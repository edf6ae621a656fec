/*
 * Runs the reward centre as a whole page, with its store and routines, against a server whose
 * answers each test sets. The open helper prepares the list before the page is mounted, because
 * the page asks for it on its own. An answer for a later reload has to be in place before the step
 * that causes that reload. Results are read from the screen, the store, the notices, the moves and
 * the requests that were sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { put } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { setUserLoading } from '@/core/session/actions';
import { messagesMissed } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { selectApplyingVoucher, selectCurrentTab } from '../vouchers';
import type { UserVoucher } from '../vouchers/records';
import * as page from '.';
import { formatTime } from './formatTime';

const LIST = '/api/v1/user/user_vouchers';
/**
 * Unix seconds for the first moment of 2026 in UTC. Vouchers made here end 3600 seconds later
 * unless a test says otherwise.
 */
const START = 1_767_225_600;

/**
 * The given facts are spread last, so they win over the defaults, which describe an active voucher
 * for swaps.
 */
const voucher = (id: number, facts: Partial<UserVoucher> = {}): UserVoucher => ({
  ...{ id, voucher_id: 100 + id, code: `BACK${id}`, title: `Voucher ${id}`, status: 'active', type: 'swap' },
  ...{ started_at_timestamp: START, expired_at_timestamp: START + 3600 },
  ...{ cashback_percentage: '1', min_volume_usdt: '20', max_cashback_usdt: '5' },
  ...facts,
});

const serverEnv = { current_country: 'vn', published_features: { reward_center: true } };
/**
 * An extra feature for the tests: it stands in for the start of the app by setting the environment
 * and ending the loading of the user.
 */
const published = {
  routines: {
    *publish() {
      // Set before the action below, so that whatever reacts to the user being settled finds the
      // country and the published features.
      setEnvConfig({ serverEnv });
      yield* put(setUserLoading(false));
    },
  },
};

function open(...user_vouchers: UserVoucher[]) {
  server.answers(LIST, { user_vouchers });
  return openPage({ ...page, features: [...(page.features ?? []), published] }, {}, {});
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Leaves out the GET requests, whose number changes with every reload of the list.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST');

test('a voucher for swaps says its condition, and waits in the swap form', async () => {
  const { store, moves } = open(voucher(1));
  expect(await screen.findByText('1% back on a swap of at least 20 USDT, up to 5 USDT.')).toBeOnTheScreen();
  press('Use');
  expect(selectApplyingVoucher(store.getState())?.id).toBe(1);
  expect(moves).toEqual([{ type: 'root.landing', payload: { mode: 'swap' } }]);
  // Using a voucher for swaps is a choice in the store and a move to another page; the server
  // hears nothing of it yet.
  expect(sent()).toEqual([]);
});

test('a gift comes to the wallet once, however often it is pressed', async () => {
  const gift = voucher(2, { type: 'other', max_cashback_usdt: '3' });
  const { notices } = open(gift);
  // The delay keeps the first request open while the second press arrives.
  server.answers(`${LIST}/2/redeem`, { user_voucher: { ...gift, status: 'used' } }, { method: 'POST', delay: 20 });
  expect(await screen.findByText('3 USDT for your wallet.')).toBeOnTheScreen();
  const use = screen.getByRole('button', { name: 'Use' });
  // Replaced before the presses, because the routine reloads the list as soon as the redemption is
  // answered.
  server.answers(LIST, { user_vouchers: [] });
  fireEvent.press(use);
  fireEvent.press(use);
  // The answer takes 20 ms, so a notice at this point would mean that success was announced too
  // early.
  expect(notices).toEqual([]);
  await waitFor(() => expect(notices).toEqual(['3 USDT is in your wallet.']));
  expect(await screen.findByText(/^No vouchers yet/)).toBeOnTheScreen();
  expect(sent()).toHaveLength(1);
});

test('a code is sent as it was typed, once, and its voucher stands in the first tab', async () => {
  const { store, notices } = open();
  fireEvent.press(screen.getByRole('tab', { name: 'Ended' }));
  // The request shows that the tab loaded its own vouchers, without any help from the list.
  await waitFor(() => expect(server.requests.at(-1)?.path).toBe(`${LIST}?country_code=vn&scoped=unavailable`));
  const field = screen.getByTestId('reward_center_input_voucher');
  // The field is still empty, and an empty code must not reach the server.
  press('Add');
  expect(sent()).toEqual([]);

  // Refuses the POST alone; the list is read with GET at the same path.
  server.refuses(LIST, 'No voucher has this code.', { method: 'POST' });
  fireEvent.changeText(field, ' hello ');
  press('Add');
  await waitFor(() => expect(notices).toEqual(['No voucher has this code.']));
  // The spaces around the code must survive: nothing trims what was typed.
  expect(sent()).toMatchObject([{ body: { code: ' hello ' } }]);
  // A refused code leaves the user in the tab where they were.
  expect(selectCurrentTab(store.getState())).toBe(1);

  // No code is typed again for this round: after the refusal the field still holds the old one.
  server.answers(LIST, { user_voucher: voucher(3) }, { method: 'POST', delay: 20 });
  server.answers(LIST, { user_vouchers: [voucher(3)] });
  // Looked up once and kept, so that the last press below hits the same button after the answer
  // has come.
  const add = screen.getByRole('button', { name: 'Add' });
  fireEvent.press(add);
  fireEvent.press(add);
  expect(await screen.findByText('Voucher 3')).toBeOnTheScreen();
  expect(selectCurrentTab(store.getState())).toBe(0);
  // Nor after the answer: it would be refused, and look as if nothing had been added.
  fireEvent.press(add);
  // One POST was refused and one accepted; the other two presses added none.
  expect(sent()).toHaveLength(2);
});

test.each([
  ['active', 'Use', true, /^Valid until: ../],
  ['new in the next version', 'Use', true, /^Valid until: ../],
  ['pending', 'Use', false, /^Valid from: ../],
  ['used', 'Ended', false, /^Valid until: ../],
  ['expired', 'Ended', false, /^Valid until: ../],
])('one that is %s has the button "%s"', async (status, title, isUsable, time) => {
  // The cast lets statuses through that the type doesn't know, such as the one from a later
  // version, which has to behave like an active one.
  open(voucher(1, { status: status as 'active' }));
  expect(await screen.findByText(time)).toBeOnTheScreen();
  const button = screen.getAllByRole('button', { name: title }).at(-1);
  // A button that carries no accessibility state counts as enabled.
  expect(button?.props.accessibilityState?.disabled ?? false).toBe(!isUsable);
});

test.each([
  ['used', 'You have used this voucher.'],
  ['expired', 'This voucher has expired.'],
] as const)('a voucher that is %s promises nothing more, also while its time runs', async (status, text) => {
  // The end lies a day ahead, so the text can come from the status alone and not from a comparison
  // of times.
  open(voucher(1, { status, expired_at_timestamp: Date.now() / 1000 + 86_400 }));
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/back on a swap/)).toBeNull();
});

test('a voucher that is chosen for a swap stays chosen while the expired ones are looked at', async () => {
  const { store } = open(voucher(1));
  await screen.findByText('Voucher 1');
  press('Use');
  // The new list no longer holds voucher 1, so the choice has to survive without it.
  server.answers(LIST, { user_vouchers: [voucher(9, { status: 'expired' })] });
  fireEvent.press(screen.getByRole('tab', { name: 'Ended' }));
  expect(await screen.findByText('Voucher 9')).toBeOnTheScreen();
  expect(selectApplyingVoucher(store.getState())?.id).toBe(1);
});

test('a voucher can be used as soon as it begins', async () => {
  // The start passed 0.7 seconds ago although the first answer still says pending, so the page has
  // to ask again by itself. The end is 90 days off, which is 7,776,000,000 ms and more than the
  // 2,147,483,647 ms that one JavaScript timer can hold.
  const begins = {
    started_at_timestamp: Date.now() / 1000 - 0.7,
    expired_at_timestamp: Date.now() / 1000 + 90 * 86_400,
  };
  open(voucher(1, { ...begins, status: 'pending' }));
  expect(await screen.findByText(/^Valid from/)).toBeOnTheScreen();
  server.answers(LIST, { user_vouchers: [voucher(1, begins)] });
  expect(await screen.findByText(/^Valid until/)).toBeOnTheScreen();
});

test('what could not be loaded is no empty list, and comes with the line', async () => {
  const { store } = open();
  await screen.findByText(/^No vouchers yet/);
  server.refuses(LIST, 'Closed for an hour.');
  // Missed messages make the list load again, and this time the load is refused.
  await act(async () => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  server.answers(LIST, { user_vouchers: [voucher(1)] });
  press('Try again');
  expect(await screen.findByText('Voucher 1')).toBeOnTheScreen();
});

test('the details are those of the voucher that was pressed', async () => {
  open(voucher(1), voucher(2));
  server.answers(`${LIST}/1`, { user_voucher: voucher(1) });
  // The second answer has no voucher in it. Even then the code of the first one must not stay on
  // the screen.
  server.answers(`${LIST}/2`, {});
  await screen.findByText('Voucher 1');
  fireEvent.press(screen.getByText('Voucher 1'));
  expect(await screen.findByText('BACK1')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Voucher 2'));
  await waitFor(() => expect(screen.queryByText('BACK1')).not.toBeOnTheScreen());
});

test('a time that is missing is no day in 1970', () => {
  // Zero is treated like a missing time and gives no text, where formatting it would show a day
  // around the start of 1970.
  expect([formatTime(0), formatTime(null), formatTime(START, 'YYYY')]).toEqual(['', '', '2026']);
});
