/*
 * Runs the whole deposit choice against a pretend server and checks what the reader sees, what the
 * page is handed and which requests go out. Most tests call open, which sets the configuration,
 * prepares the answers, renders a small page and signs a user in, in that order. It returns the
 * recorded choices and moves, with functions to dispatch an action or change the amount. The last
 * test calls the naming helpers directly, without rendering.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { rootSlice } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import type { Action } from '@/core/store';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { generateFiatDeposit, generateSuccess } from '../deposit/actions';
import { fiatDeposit } from '../deposit/example';
import DepositSelectMethod, { type DepositOption, depositMethodFeatures } from '.';
import { generateDataTestId, getBankIconForMethod, getDepositValue, translatedDepositText } from './depositMethod';
import type { DepositMethodsAnswer, DepositSource } from './records';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the other code and lets its
 * factory use only such outer variables. It is read when WebPage is drawn, by which time it has a
 * value.
 */
const mockBank: { goTo?: WebPageProps['onRequest'] } = {};
jest.mock('@/platform/WebPage', () => ({
  WebPage({ onRequest }: WebPageProps) {
    // Keeps the handler of the latest drawing, so a test can play the bank and ask whether an
    // address may be opened.
    mockBank.goTo = onRequest;
    return null;
  },
}));

/**
 * Its two names differ on purpose: "VCB" is what the reader sees, "Vietcombank" is what the keys
 * and test ids use. The next bank has no display name and falls back to its transacting name.
 */
const vietcombank = { payment_method: 'local_bank', transacting_name: 'Vietcombank', display_name: 'VCB' };
const techcombank = { payment_method: 'local_bank', transacting_name: 'Techcombank' };
const METHODS = '/api/v2/banking/available_deposit_methods';
const WITHDRAWALS = '/api/v1/fiat_withdrawals/awaiting';

interface Scene {
  options?: DepositOption[];
  answer?: DepositMethodsAnswer;
  from?: DepositSource;
  settings?: object;
  user?: object;
  isOffline?: boolean;
}

/** Somebody in Vietnam wants to deposit 500,000 dong. */
function open({ options = [], answer, from = 'OfferDetail', settings, user, isOffline }: Scene) {
  // The scene's settings are spread last and win over these defaults. A minimum score is named for
  // "vn" alone, so switching the country to "ng" leaves no score to compare with.
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      country_currencies: { vn: 'VND' },
      fiat_token_name: 'vndk',
      fiat_token_pair_enabled: true,
      creating_fiat_offer_required_banker_min_score: { vn: 50 },
      ...settings,
    },
    coinCurrencyConfig: { coin_currencies: [], coin_names: {}, not_coin_modes: [], domain: 'https://vantorix.test' },
    currencyPrecisions: { VND: 0 },
  });
  server.answers(METHODS, answer ?? { deposit_options: options });
  // One bonus above zero and one of "0", to show that only the first gets a line of its own.
  server.answers(WITHDRAWALS, [
    { id: 7, fiat_amount: '300000', bonus_amount: '600', bank_name: 'ACB' },
    { id: 8, fiat_amount: '200000', bonus_amount: '0', bank_name: 'ACB' },
  ]);
  if (isOffline) server.isAway();

  // Holds both what is taken automatically and what is pressed, in order, so its length tells
  // whether something was taken twice.
  const chosen: DepositOption[] = [];
  const moves: object[] = [];
  // Replaced by the state setter once Page is drawn, which lets a test change the amount from
  // outside.
  const page = { drawWith(_amount: string) {} };
  function Page() {
    const [fiatAmount, setAmount] = useState('500000');
    page.drawWith = setAmount;
    // A new handler with each drawing, as careless pages give.
    const choose = (method: DepositOption) => chosen.push(method);
    // An empty amount removes the deposit choice altogether, so the next amount mounts a new one
    // with fresh local state.
    if (!fiatAmount) return null;
    return <DepositSelectMethod countryCode="vn" fromSource={from} {...{ fiatAmount }} handleMethodSelected={choose} />;
  }
  const { store } = renderApp(<Page />, sessionFeature, ...depositMethodFeatures, {
    slices: [rootSlice, locationSlice],
    routines: {
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  // The void keeps act from being handed the dispatched action as a return value.
  const put = (action: Action) => act(() => void store.dispatch(action));
  // Signed in after rendering, with the newer pages on unless the scene's user says otherwise.
  put(setCurrentUser({ id: 3, username: 'linh', p2p_v2_enabled: true, ...user }));
  return { put, chosen, moves, drawWith: (amount: string) => act(() => page.drawWith(amount)) };
}

const picking = { p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries: { vn: true } };
const ordered = generateSuccess({ fiatDeposit: fiatDeposit({ id: 12 }) });
/**
 * Gives requests 20 ms to be answered inside act. Tests that expect nothing to happen need this,
 * because waitFor would be satisfied before the answer arrived.
 */
const answers = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

test('the only way is taken at once and only once; after a refusal the reader can take it again', async () => {
  const { put, chosen, drawWith } = open({ options: [vietcombank] });
  await waitFor(() => expect(chosen).toEqual([vietcombank]));
  expect(screen.queryByText('VCB')).toBeNull();

  // The page's handler only records a choice, so the order that the server refuses has to be
  // dispatched here. The refusal is what brings up the button.
  const formData = { currency: 'vnd', fiat_amount: 500000, payment_method: 'local_bank' };
  server.refuses('/api/v1/fiat_deposits/', 'Not now.', { method: 'POST' });
  put(generateFiatDeposit({ formData }));
  fireEvent.press(await screen.findByText('VCB'));
  // One taken automatically and one pressed: the refusal itself must not cause another.
  expect(chosen).toHaveLength(2);

  // Another amount is another question, and the answer to the last one says nothing about it.
  server.answers(METHODS, { deposit_options: [techcombank] });
  drawWith('900000');
  await waitFor(() => expect(chosen.slice(2)).toEqual([techcombank]));
  expect(server.requests.at(-1)?.path).toBe(`${METHODS}?amount=900000&country_code=vn`);
  server.answers(METHODS, { deposit_options: [vietcombank] });
  // Emptying the amount unmounts the choice. The same 500,000 then counts as a new question, and
  // its only method is taken again as the fourth entry.
  drawWith('');
  drawWith('500000');
  await waitFor(() => expect(chosen.slice(3)).toEqual([vietcombank]));
});

test('beside a deposit that is under way nothing is taken by itself, and the reader can still go on', async () => {
  const { put, chosen } = open({ options: [vietcombank] });
  // Dispatched before the methods are awaited, so the deposit is already known when their answer
  // arrives.
  put(ordered);
  await answers();
  expect(chosen).toEqual([]);
  fireEvent.press(screen.getByText('VCB'));
  expect(chosen).toEqual([vietcombank]);
});

test('from the wallet somebody can pay out a withdrawal instead', async () => {
  // The source and the country's setting are both given here. With withdrawals on offer, even a
  // single bank method is left for the reader to choose.
  const { chosen, moves } = open({ options: [vietcombank], from: 'Wallet', settings: picking });
  const withdrawal = await screen.findByText('Send 300,000 VND to ACB');
  expect(screen.getByText('VCB')).toBeOnTheScreen();
  expect(screen.getAllByText(/^You get a bonus/)).toHaveLength(1);
  expect(screen.getByText('You get a bonus of 600 VND')).toBeOnTheScreen();
  expect(chosen).toEqual([]);

  // The list is fetched from the same path, so the method is named to make only the creation of
  // the trade fail.
  server.refuses(WITHDRAWALS, 'Somebody was faster.', { method: 'POST' });
  fireEvent.press(withdrawal);
  expect(await screen.findByText('Somebody was faster.')).toBeOnTheScreen();
  server.answers(WITHDRAWALS, { ref: 'T1' }, { method: 'POST' });
  await waitFor(() => {
    fireEvent.press(screen.getByText('Send 300,000 VND to ACB')); // at first still taken for a part of the last press
    expect(moves).toEqual([{ type: 'root.trade', payload: { ref: 'T1', redirect: true } }]);
  });
  // The id stays a number and the currency is sent in capitals.
  expect(server.requests.at(-1)?.body).toMatchObject({ id: 7, currency: 'VND' });
});

const offerForm = { type: 'root.offerCreate', payload: { mode: 'vndk', type: 'buy' } };
// With a minimum of 50, a score of 80 leads to the offer form and 40 doesn't. The last row repeats
// the first with the classic pieces.
test.each<[string, Scene, object[]]>([
  ['who may publish offers is led to one', { user: { banker_score: 80 } }, [offerForm]],
  ['who has too low a score is not', { user: { banker_score: 40 } }, []],
  ['nor where no score is named', { user: { banker_score: 80 }, settings: { current_country: 'ng' } }, []],
  ['the older pages do the same', { user: { banker_score: 80, p2p_v2_enabled: false } }, [offerForm]],
])('nobody takes the amount: %s', async (_, scene, expected) => {
  const { moves } = open(scene);
  await screen.findByText(/^There's no way to deposit/);
  // queryAllByTestId gives an empty list when there is no button, so the same loop serves the rows
  // that expect no move.
  for (const button of screen.queryAllByTestId('create-offer')) fireEvent.press(button);
  expect(moves).toEqual(expected);
});

test('methods that cannot be loaded are not taken for none', async () => {
  open({ isOffline: true });
  // A failed request leaves loaded false, so selectHasNoMethod stays false and the error is shown
  // instead.
  expect(await screen.findByText("We couldn't load this. Please try again.")).toBeOnTheScreen();
  expect(screen.queryByText(/^There's no way to deposit/)).toBeNull();
});

test('an account at another bank is linked on the pages of the bank, and can be chosen then', async () => {
  const LINKED = '/api/v1/stitch_linked_bank_accounts';
  const account = { id: 5, payment_method: 'stitch', bank_name: 'Capitec', account_number: '4471' };
  // Two methods keep either from being taken automatically, so chosen stays empty until the linked
  // account is pressed.
  const { chosen } = open({
    answer: { deposit_options: [vietcombank, techcombank], stitch_supported_banks: [{ name: 'Capitec' }] },
  });
  server.answers(LINKED, { par_url: 'https://bank.test/ask' }, { method: 'POST' });
  server.answers(`${LINKED}/activate`, account, { method: 'PUT' });
  fireEvent.press(await screen.findByRole('button', { name: 'Link a bank account' }));
  // The handler exists only once the bank's page is drawn; until then the optional call gives
  // undefined and waitFor tries again.
  await waitFor(() => expect(mockBank.goTo?.('https://bank.test/step-2')).toBe(true));

  const back = 'https://vantorix.test/fiat-deposit-creation/stitch-lba-redirect';
  // The right path on another host is no return from the bank, so the page may simply open it.
  expect(mockBank.goTo?.(`${back.replace('vantorix', 'stranger')}?code=C&state=S`)).toBe(true);
  // False stops the page from loading, and the same call starts the activation, which sets state
  // and therefore runs inside act.
  act(() => void expect(mockBank.goTo?.(`${back}?code=C&state=S`)).toBe(false));
  fireEvent.press(await screen.findByText('•••• 4471'));
  expect(server.requests.at(-1)).toMatchObject({ path: `${LINKED}/activate`, body: { code: 'C', state: 'S' } });
  expect(chosen).toEqual([account]);

  fireEvent.press(screen.getByRole('button', { name: 'Link a bank account' }));
  await waitFor(() => expect(mockBank.goTo?.('https://bank.test/step-2')).toBe(true));
  // An answer without a code means the user declined. Its state has to differ from "S", since a
  // repeated state is ignored.
  act(() => void mockBank.goTo?.(`${back}?state=T`));
  await waitFor(() => expect(server.requests.at(-1)).toMatchObject({ path: `${LINKED}/cancel_activation` }));
});

test('an address with the answer of a bank links an account once, even after a reload', async () => {
  const activate = '/api/v1/stitch_linked_bank_accounts/activate';
  server.answers(activate, { id: 5, payment_method: 'stitch', account_number: '4471' }, { method: 'PUT' });
  const { put } = open({
    answer: { deposit_options: [vietcombank, techcombank], stitch_supported_banks: [{ name: 'FNB' }] },
  });
  // Looks at activations alone, because opening the page sends other requests too.
  const sent = () => server.requests.filter(({ path }) => path === activate).map(({ body }) => body);
  const openAddress = async (state: string) => {
    put(
      locationChanged({
        type: '',
        payload: { code: 'C', state },
        query: {},
        search: '',
        pathname: '/',
      } as unknown as Location),
    );
    await answers();
  };
  await screen.findByText('VCB');
  // Stored before the address is opened, as if an earlier visit had linked the account. The states
  // here also differ from those of the previous test, because the last one is remembered in the
  // module and outlives a render.
  await saveItem('link_stitch_account_linked_by', 'before');
  await openAddress('before');
  expect(sent()).toEqual([]);
  await openAddress('new');
  expect(sent()).toMatchObject([{ code: 'C', state: 'new' }]);
  // The state is stored after linking, which is what makes a reload of this address do nothing.
  expect(await getAsyncStorageItem('link_stitch_account_linked_by')).toBe('new');
});

// The text prefers the display name, the value and test id the transacting name, and the icon
// takes the transacting name before bank_name. With neither of those two, the id ends in "unknown"
// and the icon is the default. MoMo is no bank transfer, so it goes by its own name, yet its icon
// still comes from "ACB".
test.each<[DepositOption, text: string, value: string, testID: string, icon: string]>([
  [vietcombank, 'VCB', 'Vietcombank', 'btn-send-money-to-Vietcombank', 'bank-vietcombank'],
  [
    { payment_method: 'local_bank', transacting_name: 'First National Bank' },
    'First National Bank',
    'First National Bank',
    'btn-send-money-to-FirstNationalBank',
    'bank-first-national-bank',
  ],
  [{ payment_method: 'local_bank', display_name: 'FNB' }, 'FNB', 'FNB', 'btn-send-money-to-unknown', 'bank'],
  [{ payment_method: 'MoMo', bank_name: 'ACB' }, 'MoMo', 'MoMo', 'btn-send-money-by-MoMo', 'bank-acb'],
])('a method is named for the bank that receives the money: %j', (method, text, value, testID, icon) => {
  expect(translatedDepositText(method)).toBe(text);
  expect(getDepositValue(method)).toBe(value);
  expect(generateDataTestId(method)).toBe(testID);
  expect(getBankIconForMethod(method)).toBe(icon);
});
