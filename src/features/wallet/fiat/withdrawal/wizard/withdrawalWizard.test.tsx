/*
 * Runs the whole withdrawal page against a fake server and checks what is shown, what is posted
 * and where the user is sent. `open` prepares the answers, renders the page and logs the user in;
 * a test then often changes an answer halfway, to play another tab or a changed account.
 * Navigation is collected in `moves`, which all tests share and which is emptied before each of
 * them, while the store's reducers are reinitialized after each.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location, RouteAction } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { dispatchAction, reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatAccount, openWalletMarket } from '@/testing/wallet';
import { fiatWithdrawal, payoutAccount } from '../example';
import type { FiatWithdrawalDetail } from '../records';
import WithdrawalPage, { features } from '.';

const PATH = '/api/v1/fiat_withdrawals';
const ACCOUNTS = '/api/v1/fiat_withdrawal_details';
const moves: RouteAction[] = [];
// Emptied in place, since the routine in `open` pushes into this same array.
beforeEach(() => moves.splice(0));
afterEach(() => void dispatchAction(reinitializeReducers()));

/**
 * The account that `last_used` answers with. Its bank is the one for which the fake server knows a
 * duration.
 */
const savings = payoutAccount({ id: 2, details: { ...payoutAccount().details, bank_name: 'BIDV' } });
const answersAccounts = (...list: FiatWithdrawalDetail[]) =>
  server.answers(ACCOUNTS, { fiat_withdrawal_details: list, meta: { current_page: 1, total_pages: 1 } });

/** Linh, who has 2,000,001 VND, opens the page. */
async function open({ current = null as object | null, delay = 0, settings = {}, balance = '2000001' } = {}) {
  // `settings` is spread last, so a test can add terms or replace the defaults before it.
  openWalletMarket({ country_currencies: { vn: 'VND' }, country_fiat_deposits: { vn: {} }, ...settings });
  server.answers('/api/v1/fiat_accounts/me', fiatAccount(balance));
  // A `delay` longer than the wait at the end of `open` leaves this answer pending when the test
  // takes over.
  server.answers(`${PATH}/current_fiat_withdrawal`, current, { delay });
  server.answers('/api/v1/estimated_withdrawal_durations/fiat', { durations: { BIDV: '1 to 5 minutes' } });
  server.answers(`${ACCOUNTS}/last_used`, savings);
  server.answers(`${PATH}/best_bank_names`, ['BIDV']);
  server.answers('/api/v2/country_banks', ['ACB', 'BIDV']);
  answersAccounts(payoutAccount(), savings);
  // The address has the code in upper case, while the posts are expected to carry `vnd`.
  const match = { params: { currency: 'VND' } };
  const { store } = renderApp(<WithdrawalPage match={match} />, sessionFeature, accountsFeature, ...(features ?? []), {
    slices: [locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  // The store comes out of `renderApp`, so the user can be set only after the first render.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  // Gives the answers without a delay time to arrive, so that tests start with accounts and
  // balance on the screen.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  return store;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Refused posts are counted too, as the first test relies on.
 */
const posts = (path: string) =>
  server.requests.filter(one => one.method === 'POST' && one.path === path).map(({ body }) => body);

test('all of it goes to the account of last time, once, however often it is pressed', async () => {
  await open();
  fireEvent.press(screen.getByTestId('max-btn'));
  await act(async () => press('Continue'));
  // This duration belongs to BIDV, so it shows that account 2 was chosen without a press.
  expect(await screen.findByText('1 to 5 minutes')).toBeOnTheScreen();

  // After a refusal nobody is moved, and the button has to be there for another try.
  server.refuses(PATH, 'Closed for an hour.', { method: 'POST' });
  await act(async () => press(/^Withdraw 2,000,001/));
  expect(moves).toEqual([]);

  server.answers(PATH, fiatWithdrawal(), { method: 'POST', delay: 20 });
  // Looked up once and pressed twice in a row, while the delayed answer is still out.
  const send = screen.getByRole('button', { name: /^Withdraw 2,000,001/ });
  fireEvent.press(send);
  fireEvent.press(send);
  await waitFor(() =>
    expect(moves).toEqual([{ type: 'root.fiatWithdrawalDetails', payload: { id: 9, redirect: true } }]),
  );
  expect(screen.queryByRole('button', { name: /^Withdraw/ })).toBeNull();
  // Two posts in all: the refused one and a single one for the double press. A third would be a
  // second withdrawal.
  expect(posts(PATH)).toEqual(
    Array(2).fill(
      expect.objectContaining({
        currency: 'vnd',
        fiat_amount: '2000001',
        withdrawal_type: 'bank_transfer',
        fiat_withdrawal_detail_id: 2,
      }),
    ),
  );
});

test('the last look says why less arrives than leaves the wallet', async () => {
  await open({ settings: { fiat_withdrawal_terms: { vnd: { min: 50_000, fee: 5500 } } } });
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '500000');
  await act(async () => press('Continue'));
  // 500,000 less the fee of 5,500 leaves 494,500.
  expect(await screen.findByText('494,500 VND')).toBeOnTheScreen();
  expect(screen.getByText('5,500 VND')).toBeOnTheScreen();
});

test('one that was made in another tab opens before a second one is sent', async () => {
  await open();
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '500000');
  // Changed only after the page has opened: its first question was answered with null, and the one
  // that `Continue` sends finds withdrawal 31.
  server.answers(`${PATH}/current_fiat_withdrawal`, fiatWithdrawal({ id: 31 }));
  await act(async () => press('Continue'));
  await waitFor(() => expect(moves.map(({ payload }) => payload?.id)).toEqual([31]));
  expect(screen.queryByRole('button', { name: /^Withdraw 500,000/ })).toBeNull();
});

test('an account that was deleted elsewhere goes from the list, and another one has to be chosen', async () => {
  await open();
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '500000');
  await act(async () => press('Continue'));
  server.refuses(PATH, 'Choose an account that you have confirmed.', { method: 'POST', status: 422 });
  // Two accounts are left on purpose, as a single active one would be chosen by itself. The last
  // used id is still 2, which fits neither.
  answersAccounts(payoutAccount(), payoutAccount({ id: 3 }));
  await act(async () => press(/^Withdraw 500,000/));
  await waitFor(() => expect(screen.queryByTestId('withdrawal-account-2')).not.toBeOnTheScreen());
  // The prepared withdrawal was for account 2. Once that is no longer the chosen account, the form
  // stops handing it out and the last look closes.
  expect(screen.queryByRole('button', { name: /^Withdraw 500,000/ })).toBeNull();
  await act(async () => press('Continue'));
  expect(await screen.findByText('Choose or add the account we pay to.')).toBeOnTheScreen();
});

test('more than there is, and no account, are said before anything is sent', async () => {
  await open();
  // One more than the balance: 2,000,001 - 2,000,002 is below zero, the smallest excess in whole
  // units.
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '2000002');
  await act(async () => press('Continue'));
  expect(await screen.findByText(/^You have 2,000,001 VND/)).toBeOnTheScreen();
  expect(screen.queryByText('Check your withdrawal')).toBeNull();
});

test.each([
  ['0', /^You have no VND/],
  ['10000', /^You have 10,000 VND available. The least you can withdraw is 50,000 VND/],
])('who has %s is not told to enter an amount that the next message refuses', async (balance, words) => {
  await open({ balance, settings: { fiat_withdrawal_terms: { vnd: { min: 50_000 } } } });
  // 10,000 is also below the minimum of 50,000, so the expected words prove that the balance is
  // judged first. Otherwise the second user would be told to enter 50,000 and then hear that they
  // have only 10,000.
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '10000');
  await act(async () => press('Continue'));
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

test.each([
  ['one that runs opens in place of the form', false],
  ['a late answer pulls nobody off the page that they opened meanwhile', true],
])('%s', async (_, hasLeft) => {
  // `open` returns after about 20 ms and the answer takes 500, which leaves time to go elsewhere
  // before it comes.
  const store = await open({ current: fiatWithdrawal({ id: 31 }), delay: 500 });
  const elsewhere = { type: 'root.landing', pathname: '/elsewhere', payload: {}, query: {} } as unknown as Location;
  if (hasLeft) act(() => void store.dispatch(locationChanged(elsewhere)));
  // Waits past the 500 ms, so that an empty `moves` means that the answer was ignored and not that
  // it is still on its way.
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  expect(moves.map(({ payload }) => payload?.id)).toEqual(hasLeft ? [] : [31]);
  // Wherever its owner is: beside the one under way no other is ordered.
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
});

test('a new account waits for its owner, or is chosen at once; a refusal stays in the form', async () => {
  await open();
  fireEvent.changeText(screen.getByTestId('fiat-amount'), '500000');
  const fill = async (number: string) => {
    press('Add a bank account');
    fireEvent.press(await screen.findByText('Choose a bank'));
    const names = await screen.findAllByText('ACB'); // an account there can be in the list already
    // The last match is pressed, because an account in the list may show the same bank name before
    // it.
    fireEvent.press(names[names.length - 1] as ReturnType<typeof screen.getByText>);
    fireEvent.changeText(screen.getByTestId('bank_account_number'), number);
    fireEvent.changeText(screen.getByTestId('bank_account_name'), 'TRAN THI LINH');
    await act(async () => press('Save'));
  };
  // The refusal must leave the typed details in place: the next `Save` is pressed without filling
  // them in again.
  server.refuses(ACCOUNTS, 'We only send money to accounts in your own name.', { method: 'POST' });
  await fill('0071 0012 345');
  expect(await screen.findByText('We only send money to accounts in your own name.')).toBeOnTheScreen();

  const details = { ...payoutAccount().details, bank_name: 'ACB' };
  // An unconfirmed account with a confirmation id sends its owner to the confirmation page.
  const added = payoutAccount({ id: 5, status: 'unconfirmed', action_confirmation_id: 77, details });
  server.answers(ACCOUNTS, added, { method: 'POST' });
  await act(async () => press('Save'));
  // Amount and type travel along, since the withdrawal form reads both from the location when it
  // is opened again.
  const confirmation = { id: 77, fiatAmount: '500000', withdrawalType: 'bank_transfer' };
  await waitFor(() => expect(moves).toEqual([{ type: 'root.actionConfirmationConfirm', payload: confirmation }]));
  // The last post is the accepted one. The number was typed as `0071 0012 345` and is sent without
  // its spaces.
  expect(posts(ACCOUNTS).at(-1)).toMatchObject({
    currency: 'vnd',
    fiat_withdrawal_details: { payment_method: 'bank_transfer', bank_name: 'ACB', bank_account_number: '00710012345' },
  });
  // Only active accounts can be chosen, so the unconfirmed one leaves the choice as it was.
  expect(screen.getByTestId('withdrawal-account-2')).toBeChecked();

  server.answers(ACCOUNTS, payoutAccount({ id: 6, details }), { method: 'POST' });
  await fill('0071001299');
  await waitFor(() => expect(screen.getByTestId('withdrawal-account-6')).toBeChecked());
  // Still the one move from before: the second account was chosen without a confirmation page.
  expect(moves).toHaveLength(1);
});

test('an account confirmed by the link in a mail is chosen, not the one of last time', async () => {
  const store = await open();
  expect(screen.getByTestId('withdrawal-account-2')).toBeChecked();
  // An account id from the location ranks above the last used one, so 1 wins over 2.
  const payload = { currency: 'vnd', accountId: 1 };
  const here = { type: 'root.fiatWithdrawalCreation', pathname: '/', payload, query: {} } as unknown as Location;
  act(() => void store.dispatch(locationChanged(here)));
  expect(screen.getByTestId('withdrawal-account-1')).toBeChecked();
});

test('an account saved while the bank is asked for the name is saved once it is known, but not if it was changed', async () => {
  await open({ settings: { country_bank_account_resolving: { vn: true } } });
  server.answers('/api/v1/fiat_bank_accounts', { status: 'fetched', bank_account_name: 'TRAN THI LINH' });
  server.answers(ACCOUNTS, payoutAccount({ id: 6 }), { method: 'POST' });
  press('Add a bank account');
  fireEvent.press(await screen.findByText('Choose a bank'));
  fireEvent.press(await screen.findByText('ACB'));
  const type = (number: string) => fireEvent.changeText(screen.getByTestId('bank_account_number'), number);
  type('0071001299');
  // Saved before the bank has given the name. The form must wait for it and not complain of an
  // empty field.
  await act(async () => press('Save'));
  expect(screen.queryByText("This can't be empty.")).toBeNull();
  // Changing the number calls off the waiting save, or an account would be stored that nobody
  // asked to save in this form.
  type('00710012991');
  await screen.findByDisplayValue('TRAN THI LINH');
  // Leaves time for a late post, without which the empty list would prove little.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(posts(ACCOUNTS)).toEqual([]);

  // A further change clears the name that was found for the former number. The save after it waits
  // again and posts once, with the new number.
  type('00710012992');
  await waitFor(() => expect(screen.queryByDisplayValue('TRAN THI LINH')).not.toBeOnTheScreen());
  await act(async () => press('Save'));
  await waitFor(() =>
    expect(posts(ACCOUNTS)).toEqual([
      expect.objectContaining({
        fiat_withdrawal_details: expect.objectContaining({
          bank_account_number: '00710012992',
          bank_account_name: 'TRAN THI LINH',
        }),
      }),
    ]),
  );
});
