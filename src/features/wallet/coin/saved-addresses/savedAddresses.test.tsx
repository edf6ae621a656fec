/*
 * Runs the whole page with its real features against a fake server, from the user's side: by
 * button names, labels and texts. The helpers build answers, open the page for a given user and
 * read back what was posted or announced. The tests follow a removal, a new address with its
 * network, an empty or failed list, and a user without an authenticator. Answers are set before
 * the step that asks for them, as a removal loads the list again by itself.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { updateUrlQuery } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import SavedAddressesPage, { features } from '.';
import type { SavedAddress } from './records';

const path = '/api/v1/settings/saved_addresses';
/**
 * Fits a single network of the coin, so the form can find that network without asking.
 */
const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const address = (id: number): SavedAddress => ({
  id,
  address_name: `Wallet ${id}`,
  coin_address: ofTron,
  destination_tag: '',
  coin_currency: 'usdt',
  coin_layer: 'tron',
});
/**
 * Ids are given in the order in which the rows appear, newest first; without ids the page is
 * empty.
 */
const page = (current_page: number, ...ids: number[]) => ({
  saved_addresses: ids.map(address),
  meta: { current_page, total_pages: 2 },
});

/**
 * The authenticator is on unless a test says otherwise, because the form and the whitelist switch
 * need it. `settings` changes the market, for instance which networks are closed.
 */
function open(facts: object = { authenticator_enabled: true }, settings: object = {}) {
  openWalletMarket(settings);
  const session = { slices: [currentUserSlice, locationSlice, flashMessagesSlice] };
  const { store } = renderApp(<SavedAddressesPage />, session, ...features);
  // The user arrives only after the page is drawn.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', email: 'linh@example.com', ...facts })));
  // Reads the location at the time of the call, so it builds on the present query and not on the
  // one at opening.
  const turnTo = (to: number) => act(() => updateUrlQuery(locationSlice.select(store.getState()), 'page', to));
  return { store, turnTo, notices: () => selectFlashMessages(store.getState()) };
}
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const enterCode = (code: string) => fireEvent.changeText(screen.getByLabelText('Authenticator code'), code);
/**
 * Bodies of POST requests alone, in order, so that loading the list doesn't count as sending.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

test('the eleventh address is reached, and leaves the list with a right code alone', async () => {
  // Twelve addresses at ten a page: ids 12 to 3 fill the first, 2 and 1 are left for the second.
  server.answers(`${path}?page=1&per_page=10`, page(1, 12, 11, 10, 9, 8, 7, 6, 5, 4, 3));
  server.answers(`${path}?page=2&per_page=10`, page(2, 2, 1));
  const { turnTo, notices } = open();
  await screen.findByText('Wallet 12');
  turnTo(2);
  fireEvent.press(await screen.findByRole('button', { name: 'Delete: Wallet 1' }));

  // The answer is a success in HTTP terms and refuses only the code, so the dialog must stay and
  // the row with it.
  server.answers(`${path}/1/remove`, { wrong_authy: true }, { method: 'POST' });
  enterCode('111111');
  press('Confirm');
  expect(await screen.findByText(/^This code isn't right/)).toBeOnTheScreen();
  expect(screen.getByTestId('saved-address-1')).toBeOnTheScreen();

  server.answers(`${path}/1/remove`, { success: true }, { method: 'POST' });
  enterCode('222222');
  // The second try is sent from the keyboard, not with the button; both ways have to work.
  fireEvent(screen.getByLabelText('Authenticator code'), 'submitEditing');
  // The newest ones are shown again.
  expect(await screen.findByText('Wallet 12')).toBeOnTheScreen();
  // The dialog closes even though a code was refused before, because the second try cleared it
  // from the slice.
  expect(screen.queryByLabelText('Authenticator code')).toBeNull();
  // The list must match in length, so this also shows that the refused code raised no notice.
  expect(notices()).toMatchObject([{ type: 'info', message: 'Wallet 1 has been deleted.' }]);
  expect(sent()).toMatchObject([{ authy_code: '111111' }, { authy_code: '222222' }]);
});

test('an address that another device deleted goes from this list too', async () => {
  server.answers(path, page(1, 2, 1));
  const { notices } = open();
  fireEvent.press(await screen.findByRole('button', { name: 'Delete: Wallet 2' }));
  server.refuses(`${path}/2/remove`, 'This address was deleted before.', { method: 'POST', status: 404 });
  // Set before the code is sent: the 404 makes the app load the list again, and by then Wallet 2
  // has to be missing.
  server.answers(path, page(1, 1));
  enterCode('111111');
  press('Confirm');
  await waitFor(() => expect(screen.queryByText('Wallet 2')).not.toBeOnTheScreen());
  expect(notices()).toMatchObject([{ type: 'danger', message: 'This address was deleted before.' }]);
});

test('a new address finds its own network, and is sent once', async () => {
  server.answers(path, page(1));
  // The delay keeps the first request under way while the button is pressed again.
  server.answers(path, { success: true }, { method: 'POST', delay: 20 });
  const { notices } = open();
  press('Save address');
  fireEvent.press(await screen.findByTestId('saved-address-coin'));
  fireEvent.press(await screen.findByText(/^Tether/));
  const submit = () => screen.getByRole('button', { name: 'Continue' });
  // Only the coin is chosen so far, so the form can't be sent yet.
  expect(submit()).toBeDisabled();

  // One letter too many makes the address wrong, but the form is filled in: the button can be
  // pressed, and the fault is told without a request.
  fireEvent.changeText(screen.getByLabelText('Address'), `${ofTron}x`);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Mine');
  enterCode('123456');
  fireEvent.press(submit());
  expect(await screen.findByText(/^We can't send USDT to this address/)).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  // The spaces around the address must be gone from what is sent.
  fireEvent.changeText(screen.getByLabelText('Address'), ` ${ofTron} `);
  fireEvent.press(submit());
  // Pressed twice in a row; the length check below expects one request.
  fireEvent.press(submit());
  await waitFor(() => expect(notices()).toMatchObject([{ type: 'success' }]));
  expect(sent()).toMatchObject([
    { coin_currency: 'usdt', coin_layer: 'tron', coin_address: ofTron, address_name: 'Mine', authy_code: '123456' },
  ]);
  expect(sent()).toHaveLength(1);
  await waitFor(() => expect(screen.queryByLabelText('Name')).not.toBeOnTheScreen());
});

// Both cases close the same two networks. The 0x address fits more than one, so closing bsc must
// not pick another for the user. The other fits tron alone, so there is nothing to choose and the
// closure is named instead.
test.each([
  ['is not guessed because others are closed', '0x52908400098527886E0F7030069857D2E4169EE7', /^Choose the network for/],
  ['is not asked for when its only one is closed', ofTron, /^You can't withdraw USDT \(TRON\) right now/],
])('the network of an address %s', async (_, address, fault) => {
  server.answers(path, page(1));
  // `undefined` leaves the default facts in place, so the authenticator is on and the form can be
  // filled in.
  open(undefined, { coin_restrictions: { withdrawal: { bsc: ['usdt'], tron: ['usdt'] } } });
  press('Save address');
  fireEvent.press(await screen.findByTestId('saved-address-coin'));
  fireEvent.press(await screen.findByText(/^Tether/));
  fireEvent.changeText(screen.getByLabelText('Address'), address);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Mine');
  enterCode('123456');
  press('Continue');
  expect(await screen.findByText(fault)).toBeOnTheScreen();
  expect(sent()).toEqual([]);
});

test('whoever sends to saved addresses only reads that a new one keeps their money here for a day', async () => {
  server.answers(path, page(1));
  // The warning depends on the whitelist being on for this user, which is why the default facts
  // don't do here.
  open({ authenticator_enabled: true, withdrawal_whitelist_enabled: true });
  press('Save address');
  expect(await screen.findByText(/^For 24 hours after this step/)).toBeOnTheScreen();
});

test('a list that did not come does not say that nothing is saved', async () => {
  server.refuses(path, 'Closed for an hour.');
  open();
  // The error has to be on screen first, or the missing text below would prove nothing.
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  expect(screen.queryByText('Nothing here yet')).toBeNull();
  // The same path now answers with an empty list, so the words for nothing saved are true this
  // time.
  server.answers(path, page(1));
  press('Try again');
  expect(await screen.findByText('Nothing here yet')).toBeOnTheScreen();
});

test('without an authenticator there is no whitelist, and no form that could not be sent', async () => {
  server.answers(path, page(1, 1));
  // No facts about an authenticator count as having none.
  open({});
  await screen.findByText('Wallet 1');
  expect(screen.queryByTestId('withdrawal-whitelist-setting')).toBeNull();
  press('Save address');
  // Looks inside the dialog alone, so nothing on the page behind it can satisfy or spoil the
  // checks.
  const sheet = within(await screen.findByTestId('modal-dialog'));
  expect(sheet.getByRole('button', { name: 'Turn on the authenticator app' })).toBeOnTheScreen();
  expect(sheet.queryByLabelText('Name')).toBeNull();
});
