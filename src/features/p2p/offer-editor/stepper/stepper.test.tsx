/*
 * Drives the create and edit pages of the offer editor as a user would, through a real store and a
 * fake server. One helper sets the environment, rates and answers, draws the page and moves it to
 * a route; the tests then press, type and look at the screen. Results are checked in three places:
 * the moves that were noted, the prepared offer in the store, and the requests that the server
 * received. A test that needs another answer from the server sets it before the step that asks for
 * it.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { takeEvery } from 'typed-redux-saga';
import { accountsFeature } from '@/core/accounts';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { EventPool } from '@/core/market';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { socketFeature } from '@/core/socket/feature';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount } from '@/testing/wallet';
import { offerPreparatorFeature } from '../../offers/prepared-offer';
import Create, { features } from '../create';
import Edit from '../edit';
import type { OfferFormValues } from '../records';
import '.'; // fetched when it is needed, which takes its time in a test

const linh = { id: 3, username: 'linh', level: 2, doc_country: 'vn' };
/**
 * All but the id is what an offer keeps as its payment details.
 */
const saved = { id: 1, bank_name: 'BIDV', bank_account_number: '1200012345', bank_account_name: 'TRAN THI LINH' };

/** Linh is on a page of the editor; where the app leads her next is noted. */
function open(type: 'root.offerCreate' | 'root.offerEdit', payload = {}, user: Partial<CurrentUserRecord> = {}) {
  // Later numbers rest on these: the fee of 0.01, and the limits of 0.9 and 1.1 that a margin is
  // held to.
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      coin_currency: 'btc',
      country_currencies: { de: 'EUR', fr: 'EUR', vn: 'VND' },
      trading_fee: 0.01,
      published_features: { multiple_fiat_currencies_supported_offer_forms: true },
      country_has_terms_of_trade: { vn: true },
      all_offer_tags: ['fast release', 'online all day'],
      price_limit_rate: { dynamic: { min: 0.9, max: 1.1 } },
      offer_payment_methods: [
        { name: 'local_bank', group: 'local_bank' },
        { name: 'fiat_wallet', group: 'vantorix_wallet' },
      ],
    },
  });
  COIN_CURRENCY_CONFIG.precision_digits = { btc: 8 };
  COIN_CURRENCY_CONFIG.p2p_coins = ['btc', 'usdt'];
  EventPool.exchangeRates = { binance_BTCUSD: '100000' };
  // The same rates go to the pool and to the server, so a fetch brings no other figures than those
  // at the start.
  const rates = { vn: { btc_bid: '2480000000', btc_ask: '2550000000' } };
  EventPool.adsRates = rates;
  server.answers('/api/v1/rates/ads', rates);
  server.answers('/api/v2/country_banks', ['ACB', 'BIDV']);
  server.answers('/api/v1/offers', { offers: [] });
  server.answers('/api/v1/coin_accounts/me', coinAccount('btc', '2'));
  server.answers('/api/v1/fiat_accounts/me', { id: 2, currency: 'VND', available_balance: '0' });
  server.answers('/api/v1/my_payment_methods', { my_payment_methods: [saved] });

  // Records where the app wants to go; the page moves only when a test calls goTo.
  const went = jest.fn();
  // Does nothing until the page is drawn, which puts the setter of its state here.
  let comeToFront = (_: boolean) => {};
  // Picks the page by the route in the store, so goTo can lead from editing to creating within one
  // store. That is how a test sees whether something stays behind.
  const Page = () => {
    const [isInFront, setInFront] = useState(true);
    comeToFront = setInFront;
    const isEdited = useSelector(locationSlice.select).type === 'root.offerEdit';
    return <FocusedContext value={isInFront}>{isEdited ? <Edit /> : <Create />}</FocusedContext>;
  };
  const { store } = renderApp(
    <Page />,
    ...features,
    offerPreparatorFeature,
    sessionFeature,
    socketFeature,
    accountsFeature,
    {
      slices: [locationSlice],
      routines: {
        // Each move is only written down, with the payload that the action carried.
        *noteMoves() {
          yield* takeEvery(stateGo, ({ payload }) => void went(payload));
        },
      },
    },
  );
  // Puts the new route straight into the store, without a navigator.
  const goTo = (next: string, params = {}) =>
    act(() => {
      store.dispatch(locationChanged({ type: next, payload: params, query: {}, search: '', pathname: '' }));
    });
  act(() => void store.dispatch(setCurrentUser({ ...linh, ...user })));
  goTo(type, payload);
  // Reads the store at the time of the call, since there is no finished offer yet when the page
  // opens.
  const prepared = () =>
    (store.getState() as { offerPreparator: { pendingOffer: OfferFormValues } }).offerPreparator.pendingOffer;
  // Wrapped in a function of its own, so that it calls the setter in place by then and not the
  // empty one from the start.
  return { went, goTo, prepared, comeToFront: (isInFront: boolean) => act(() => comeToFront(isInFront)) };
}

/**
 * Replaces the whole text of the field in one go.
 */
const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
const next = () => fireEvent.press(screen.getByTestId('next-step'));
/**
 * The dialog that asks before an account is deleted has a confirm button with this same id.
 */
const publish = () => fireEvent.press(screen.getByTestId('dialog-confirm'));

test('an offer is written in three steps, and nothing gets lost on the way back', async () => {
  const { went, prepared } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  await screen.findByText(/BIDV/); // the only account is chosen already
  next();

  fireEvent.press(screen.getByText('Fixed price'));
  // The decimals have to survive: the field shows 2,525,000,000.15 on the way back, and the offer
  // holds the plain 2525000000.15.
  type('unit-price', '2525000000.15');
  // More than the 2 btc in the wallet, so the step does not let go. The next amount uses all 8
  // digits of the coin.
  type('quantity', '2.5');
  next();
  expect(await screen.findByText(/You don't have that much BTC/)).toBeOnTheScreen();
  type('quantity', '0.12345678');
  next();

  fireEvent.press(screen.getByTestId('choose-tags'));
  fireEvent.press(screen.getByText('Fast Release'));
  fireEvent.press(screen.getByTestId('confirm-tags'));
  fireEvent.press(screen.getByTestId('previous-step'));
  expect(screen.getByDisplayValue('2,525,000,000.15')).toBeOnTheScreen();
  // From the second step, one press leads to the third and another opens the preview.
  next();
  next();
  const button = screen.getByTestId('dialog-confirm');
  // Pressed twice on purpose: the count below proves that a double press leads on only once.
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(went).toHaveBeenCalledWith({ type: 'root.offerCreateProceed' }));
  expect(went).toHaveBeenCalledTimes(1);
  // The id belongs to the saved record and must not be expected in the offer.
  const { id: _, ...payment_details } = saved;
  // The maximum was never typed; it has followed the total amount.
  expect(prepared()).toMatchObject({
    coin_price_type: 'fixed',
    fixed_coin_price: '2525000000.15',
    total_amount: '0.12345678',
    max_amount: '0.12345678',
    payment_details,
    tags: ['fast release'],
  });
});

test('who buys by bank transfer is asked for a bank, by name and at once', async () => {
  // A buyer has to name a bank where a seller names an account, so this first step cannot be left
  // with none chosen.
  open('root.offerCreate', { mode: 'btc', type: 'buy' });
  fireEvent.press(await screen.findByTestId('next-step'));
  expect(await screen.findByText('Choose at least one bank.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Choose banks' }));
  fireEvent.press(await screen.findByText('ACB'));
  // The bank ticked in the sheet counts only after this press, and then the fault goes away.
  fireEvent.press(screen.getByTestId('choose-payment-method'));
  expect(screen.queryByText('Choose at least one bank.')).toBeNull();
  next();
  expect(await screen.findByTestId('quantity')).toBeOnTheScreen();
});

test('whoever links a bank on the way can choose it when they are back, and sees it named before they publish', async () => {
  // The other tests open without these two fields and never look for linked accounts.
  const user = { country_code: 'vn', p2p_banking_enabled: true };
  server.answers('/api/v1/p2p_banking_clients', []);
  const { comeToFront } = open('root.offerCreate', { mode: 'btc', type: 'sell' }, user);
  fireEvent.press(await screen.findByRole('button', { name: 'Link a bank account' }));
  // The page stays drawn but is no longer in front, as when another page covers it on a phone.
  comeToFront(false);
  const account = { id: 7, bank_name: 'ACB', bank_account_number: '2345', status: 'verified', otp_activated: true };
  // Has to be set before the page comes back, because coming back is what loads the list again.
  server.answers('/api/v1/p2p_banking_clients', [account]);
  comeToFront(true);
  fireEvent.press(await screen.findByText('ACB ****2345'));
  next();
  type('quantity', '0.5');
  next();
  next();
  // No price was typed, so this is the btc_ask rate set at the start.
  expect(await screen.findByTestId('preview-price')).toHaveTextContent(/2,550,000,000.00 VND/);
  // What comes in is worth the price with the fee, and the fee leaves the wallet beside the coins.
  expect(screen.getByTestId('preview-fee')).toHaveTextContent(/0\.005 BTC/);
  expect(screen.getByTestId('preview-worth')).toHaveTextContent(/1,275,000,000.00 VND/);
  expect(screen.getByText('ACB ****2345')).toBeOnTheScreen();
});

test('an old account leaves the list; a new one is kept for the next offer', async () => {
  open('root.offerCreate', { mode: 'btc', type: 'sell' });
  fireEvent.press(await screen.findByRole('button', { name: /Delete: BIDV/ }));
  // Both answers stand ready before the confirmation: one for the removal, one for a list that is
  // read afterwards.
  server.answers('/api/v1/my_payment_methods/1/remove', true, { method: 'PUT' });
  server.answers('/api/v1/my_payment_methods', { my_payment_methods: [] });
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(screen.queryByText(/BIDV/)).not.toBeOnTheScreen());

  fireEvent.press(await screen.findByTestId('new-payment-account'));
  // Looks inside the sheet only, so the bank field is the one of the new account.
  const dialog = within(screen.getByTestId('payment-account-dialog'));
  fireEvent.press(dialog.getByTestId('bank_name'));
  fireEvent.press(await screen.findByText('ACB'));
  // Typed with spaces, which the request below must no longer have.
  type('bank_account_number', '0071 0012 34567');
  type('bank_account_name', 'TRAN THI LINH');
  server.answers('/api/v1/my_payment_methods/create', true, { method: 'POST' });
  fireEvent.press(screen.getByTestId('add-payment-account'));
  // The new account is chosen without another press, and its number shows only the last four
  // digits.
  expect(await screen.findByRole('radio', { name: /ACB · \*+4567/, checked: true })).toBeOnTheScreen();
  // An array matches only at equal length, so this also proves that the account was stored exactly
  // once. The filter leaves out the PUT of the removal.
  await waitFor(() =>
    expect(server.requests.filter(one => one.method === 'POST')).toMatchObject([
      { body: { payment_method: 'local_bank', bank_name: 'ACB', bank_account_number: '0071001234567' } },
    ]),
  );
});

test('saved accounts that cannot be loaded can be asked for again', async () => {
  open('root.offerCreate', { mode: 'btc', type: 'sell' });
  // Comes after open, which sets an answer of its own for this path and would replace the refusal.
  server.refuses('/api/v1/my_payment_methods', 'Try again later.');
  expect(await screen.findByText('Try again later.')).toBeOnTheScreen();
  server.answers('/api/v1/my_payment_methods', { my_payment_methods: [saved] });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText(/BIDV/)).toBeOnTheScreen();
  // Loading again must also clear the message, not just bring the accounts.
  expect(screen.queryByText('Try again later.')).not.toBeOnTheScreen();
});

/**
 * The margin of 1.2 lies above the limit of 1.1 on purpose, and the country is not that of the
 * user, so that saving shows whether both are handled.
 */
const published: OfferFormValues = {
  id: 9,
  offer_type: 'buy',
  coin_currency: 'btc',
  currency: 'EUR',
  country_code: 'fr',
  margin: '1.2',
  reference_exchange: 'binance_BTCUSD',
  total_amount: '0.5',
  min_amount: '0.001',
  max_amount: '0.5',
  payment_method: 'local_bank',
  payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'BNP' }] }],
  payment_details: { bank_name: 'BNP' },
  payment_time: 60,
};

test('an own offer opens as it is, with what is wrong in it, and leaves nothing behind for a new one', async () => {
  server.answers('/api/v1/my_offers/9/edit', published);
  const { goTo } = open('root.offerEdit', { id: '9' });
  expect(await screen.findByText('BNP')).toBeOnTheScreen();
  expect(screen.getByText('60 minutes')).toBeOnTheScreen();
  // This first press leaves the payment step; the fault on the next page shows without another
  // one.
  next();
  expect(screen.getByText(/between 90% and 110%/)).toBeOnTheScreen();

  server.answers('/api/v1/my_offers/9', { id: 9, canonical_name: 'sell-btc' }, { method: 'PUT' });
  // Typed as a percentage and sent as a share: 95 becomes 0.95.
  type('margin', '95');
  next();
  next();
  publish();
  // Country, currency and time were never touched and have to go back as they came, not as the
  // user's own country would have them.
  await waitFor(() =>
    expect(server.requests.filter(one => one.method === 'PUT')).toMatchObject([
      { path: '/api/v1/my_offers/9', body: { margin: '0.95', country_code: 'fr', currency: 'EUR', payment_time: 60 } },
    ]),
  );

  // The store is the same as before, so an amount of 0.5 left from the edited offer would show up
  // in the quantity below.
  goTo('root.offerCreate', { mode: 'btc', type: 'sell' });
  fireEvent.press(await screen.findByText(/BIDV/));
  next();
  expect(screen.getByTestId('quantity')).toHaveProp('value', '');
});

test('an offer that cannot be loaded says so, and can be tried again', async () => {
  // Set before the page opens, as the offer is asked for right away.
  server.refuses('/api/v1/my_offers/9/edit', 'Too busy.', { status: 503 });
  open('root.offerEdit', { id: '9' });
  expect(await screen.findByText('Too busy.')).toBeOnTheScreen();
  // Takes the place of the refusal on the same path, so the second try succeeds.
  server.answers('/api/v1/my_offers/9/edit', published);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('BNP')).toBeOnTheScreen();
});
