/*
 * Drives the offer editor from the outside: the tests type and press on rendered pages, and check
 * the requests that reach a fake server and the moves the app asks for. `open` sets up settings,
 * rates, server answers and the store, and returns helpers to change the address or the user later
 * on. A requested move is only recorded, so a test that wants to follow it calls `goTo` itself.
 * Server answers have to be set before the step that asks for them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { accountsFeature } from '@/core/accounts';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice } from '@/core/flash';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { EventPool } from '@/core/market';
import { setCurrentUser, setUserLoading } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offerPreparatorFeature } from '../offers/prepared-offer';
import './classic/CreateAdvertisement'; // fetched when it is needed, which takes its time in a test
import Create, { features } from './create';
import Publish, { features as publishing } from './create-proceed';
import Edit from './edit';
import { QuickEdit } from './quick-edit';
import type { OfferFormValues } from './records';

const myOffers = '/api/v1/my_offers';
const proven = { phone_number_status: 'verified', doc_status: 'verified' };
/**
 * Fully proven, so that a test has to take proofs away with `become` if it is about missing ones.
 */
const linh = { id: 3, username: 'linh', level: 2, doc_country: 'vn', ...proven };

/** Linh is on a page of the editor; where the app leads her next is noted, and shown if it is one of them. */
function open(type: 'root.offerCreate' | 'root.offerEdit' | 'root.landing', payload = {}) {
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      coin_currency: 'btc',
      country_currencies: { vn: 'VND' },
      trading_fee: 0.01,
      country_has_terms_of_trade: { vn: true },
      offer_payment_methods: [{ name: 'local_bank', group: 'local_bank' }],
      fiat_wallet_banks: { vnd: ['BIDV'] },
      country_bank_account_resolving: { vn: true },
      new_offer_forms_fixed_coin_price_selection_field_enabled: true,
    },
  });
  // Eight decimals, which the amount 0.12345678 in `fillIn` uses up to the last one.
  COIN_CURRENCY_CONFIG.precision_digits = { btc: 8 };
  COIN_CURRENCY_CONFIG.p2p_coins = ['btc', 'usdt'];
  EventPool.exchangeRates = { binance_BTCUSD: '100000' };
  // Local money per coin. A sell offer is priced from the ask: 2550000000 / 1.01 is about
  // 2524752475, and divided by the rate of 100000 that makes a price of about 25247.52.
  EventPool.adsRates = { vn: { btc_bid: '2480000000', btc_ask: '2550000000' } };
  server.answers('/api/v2/country_banks', ['ACB', 'BIDV']);
  server.answers('/api/v1/offers', { offers: [] });
  server.answers('/api/v1/coin_accounts/me', { id: 1, coin_currency: 'btc', available_balance: '0.6' });
  server.answers('/api/v1/fiat_accounts/me', { id: 2, currency: 'VND', available_balance: '0' });

  const went = jest.fn();
  const closed = jest.fn();
  // A slice that holds nothing: its reducer sees each action that is dispatched, which makes it a
  // place to listen for `stateGo`.
  const follow: Feature['slices'] = [
    {
      key: 'follow',
      select: () => null,
      reducer: (_: unknown, action: { type: string; payload?: unknown }) => {
        if (action.type === stateGo.type) went(action.payload);
        // Null before and after, so listening never changes the state.
        return null;
      },
    } as never,
  ];
  // Stands in for the app's navigation: the type of the current address picks the page, and an
  // address that is not named here shows the form for a new offer.
  const Page = () => {
    const { type: shown } = useSelector(locationSlice.select);
    if (shown === 'root.landing') return <QuickEdit isOpened offerId={9} closeModal={closed} />;
    return shown === 'root.offerCreateProceed' ? <Publish /> : shown === 'root.offerEdit' ? <Edit /> : <Create />;
  };
  const slices = [locationSlice, flashMessagesSlice, ...follow];
  // Says that the address has changed, as opposed to `stateGo`, which asks for a change.
  const place = (next: string, params = {}) =>
    locationChanged({ type: next, payload: params, query: {}, search: '', pathname: '' });
  const { store } = renderApp(
    <Page />,
    ...features,
    ...publishing,
    offerPreparatorFeature,
    sessionFeature,
    socketFeature,
    accountsFeature,
    { slices },
  );
  // Both in one `act`, so that the pages meet the user and the address together.
  act(() => {
    store.dispatch(setCurrentUser(linh));
    store.dispatch(place(type, payload));
  });
  const goTo = (next: string, params = {}) => act(() => void store.dispatch(place(next, params)));
  // Reads the list anew at each call. The path takes in both the POST for a new offer and the PUT
  // for offer 9, while the question for a lost answer goes to another path and is not counted.
  const sent = (method: string) =>
    server.requests.filter(one => one.method === method && one.path.includes('my_offers'));
  // Two separate acts, so that the page renders in between and its effect sees the loading flag go
  // up and come down.
  const reloadUser = () => {
    act(() => void store.dispatch(setUserLoading(true)));
    act(() => void store.dispatch(setUserLoading(false)));
  };
  // Starts from `linh` each time, so facts from an earlier call do not add up: `become({})` makes
  // her fully proven again.
  const become = (facts: object) => act(() => void store.dispatch(setCurrentUser({ ...linh, ...facts })));
  return { went, closed, goTo, sent, reloadUser, become };
}

/**
 * Replaces the field's whole text. It throws if the field is not there yet, so the tests wait for
 * the form first.
 */
const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);

/**
 * Fills in all that a fixed-price sell offer needs but the largest amount, which is left to follow
 * the total.
 */
async function fillIn() {
  await screen.findByTestId('total_amount');
  // Has to come first: the field for a fixed price is shown only once this type is chosen.
  fireEvent.press(screen.getByText('Fixed price'));
  // Typed with separators, as is the account number below with spaces; what is sent must have
  // neither.
  type('fixed_coin_price', '2,525,000,000');
  type('total_amount', '0.12345678');
  type('min_amount', '0.001');
  fireEvent.press(screen.getByTestId('bank_name'));
  fireEvent.press(await screen.findByText('ACB'));
  type('bank_account_number', '0071 0012 34567');
  type('bank_account_name', 'TRAN THI LINH');
}
const save = () => fireEvent.press(screen.getByTestId('save-offer'));

test('a new offer goes out as it was typed, once, also when its answer gets lost', async () => {
  const { went, goTo, sent, reloadUser } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  await fillIn();
  // What the taker pays, with the fee of 0.01 on top: 2525000000 × 1.01 = 2550250000.
  expect(await screen.findByTestId('price-for-others')).toHaveTextContent(/2,550,250,000/);
  save();
  // A second press right after the first must not lead to a second offer.
  save();
  await waitFor(() => expect(went).toHaveBeenCalledWith({ type: 'root.offerCreateProceed' }));

  // The request still gets recorded, but its sender gets no answer and can't tell whether the
  // offer was published.
  server.isAway();
  goTo('root.offerCreateProceed');
  await waitFor(() => expect(sent('POST')).toHaveLength(1));
  // The key is made while sending, so it is taken out here: the rest is compared with what was
  // typed, and the key names the path of the outcome below.
  const { request_key, ...offer } = (sent('POST')[0]?.body ?? {}) as OfferFormValues & { request_key?: string };
  // `max_amount` was not typed: it took over the total.
  expect(offer).toMatchObject({
    offer_type: 'sell',
    coin_currency: 'btc',
    currency: 'VND',
    fixed_coin_price: '2525000000',
    total_amount: '0.12345678',
    min_amount: '0.001',
    max_amount: '0.12345678',
    payment_details: { bank_name: 'ACB', bank_account_number: '0071001234567', bank_account_name: 'TRAN THI LINH' },
  });
  const answer = { id: 7, canonical_name: 'buy-btc', is_action_confirmation: false };
  // The lost answer is fetched by the request's key, not by sending the offer again.
  server.answers(`/api/v1/requests/${request_key}/outcome`, { answer }, { method: 'POST' });
  await waitFor(
    () =>
      expect(went).toHaveBeenCalledWith({
        type: 'root.offerDetails',
        payload: { mode: 'btc', id: 7, canonical: 'buy-btc', redirect: true },
      }),
    { timeout: 12_000 },
  );
  reloadUser(); // on phones the page may still stand below the next one
  // That something does not happen can't be waited for, so a second request gets a moment to show
  // up before they are counted.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(sent('POST')).toHaveLength(1);
});

test('the offer of somebody who has proven nothing waits until they have, and is then published by itself', async () => {
  const { went, goTo, sent, become } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  await fillIn();
  save();
  await waitFor(() => expect(went).toHaveBeenCalled());
  // Her proofs go only after the form is done, so the page that publishes is the one to ask for
  // them.
  become({ phone_number_status: 'empty', doc_status: 'empty' });
  const documents = { document_statuses: { id: 'empty' }, required_document_specification: [{}] };
  server.answers('/api/v1/users/document', { user_document: documents });
  server.answers('/api/v1/phone_numbers', { phone_numbers: [] });
  server.answers(myOffers, { id: 7, canonical_name: 'buy-btc' }, { method: 'POST' });

  goTo('root.offerCreateProceed');
  // The phone is asked for before the documents, although both are missing.
  expect(await screen.findByText('Your phone number')).toBeOnTheScreen();
  // The phone counts as verified again here, because `become` starts from `linh`; that moves the
  // page on to the documents.
  become({ doc_status: 'empty', basic_doc_status: 'verified' });
  expect(await screen.findByText(/Before your offer goes live, verify your identity/)).toBeOnTheScreen();
  become({ doc_status: 'awaiting_review', basic_doc_status: 'verified' });
  expect(screen.queryByText(/verify your identity/)).toBeNull(); // they have just done it
  expect(sent('POST')).toHaveLength(0);
  // Nothing is pressed: the change of the user's record alone sets off the request.
  become({});
  await waitFor(() => expect(sent('POST')).toHaveLength(1));
  expect(sent('POST')[0]?.body).toMatchObject({ total_amount: '0.12345678' });
});

test('who was refused for good hears it before they write an offer, and is asked for nothing', async () => {
  const documents = { document_statuses: { id: 'permanently_rejected' }, required_document_specification: [] };
  server.answers('/api/v1/users/document', { user_document: documents });
  const { become } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  become({ doc_status: 'permanently_rejected' });
  expect(await screen.findByText(/^We can't take new documents from you/)).toBeOnTheScreen();
  expect(screen.queryByText(/before your offer goes live/)).toBeNull();
  // The form itself must be absent, not just covered by the message.
  expect(screen.queryByTestId('total_amount')).toBeNull();
});

test('who may not trade now hears it before they write an offer, not after its last step', async () => {
  const { become } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  become({ is_in_blacklist: true });
  expect(await screen.findByText(/^Your account can't trade right now/)).toBeOnTheScreen();
  expect(screen.queryByTestId('total_amount')).toBeNull();
  // The same page, not opened again: it must follow the user's record when the block is lifted.
  become({ is_in_blacklist: false });
  expect(await screen.findByTestId('total_amount')).toBeOnTheScreen();
});

test('what the exchange refuses comes back to the form, as it was written', async () => {
  const { went, goTo } = open('root.offerCreate', { mode: 'btc', type: 'sell' });
  await fillIn();
  save();
  await waitFor(() => expect(went).toHaveBeenCalled());
  // Set before the move, because the page sends the offer as soon as it is shown.
  server.refuses(myOffers, 'Try a smaller amount.', { method: 'POST' });
  goTo('root.offerCreateProceed');
  const form = { mode: 'btc', type: 'sell' };
  await waitFor(() =>
    expect(went).toHaveBeenCalledWith({ type: 'root.offerCreate', payload: { ...form, redirect: true } }),
  );
  goTo('root.offerCreate', form);
  expect(await screen.findByDisplayValue('2,525,000,000')).toBeOnTheScreen();
  // Twice, as the total and as the largest amount, which had followed it.
  expect(screen.getAllByDisplayValue('0.12345678')).toHaveLength(2);
});

test('the name that a bank gave for one account does not stay with another', async () => {
  const holders = '/api/v1/fiat_bank_accounts';
  server.answers(holders, { status: 'fetched', bank_account_name: 'TRAN THI LINH' });
  open('root.offerCreate', { mode: 'btc', type: 'sell' });
  fireEvent.press(await screen.findByTestId('bank_name'));
  fireEvent.press(await screen.findByText('BIDV'));
  type('bank_account_number', '0071001234567');
  expect(await screen.findByDisplayValue('TRAN THI LINH')).toBeOnTheScreen();

  // Set before the number changes, as the new number is what sets off the next question to the
  // bank.
  server.answers(holders, { status: 'error' });
  type('bank_account_number', '0071001234568');
  // The name came with the first number, so a change of one digit has to remove it.
  await waitFor(() => expect(screen.queryByDisplayValue('TRAN THI LINH')).not.toBeOnTheScreen());
  type('bank_account_name', 'Nguyen Van Nam');
  // One wrong digit, and a buyer's money goes to a stranger.
  expect(await screen.findByText(/whose account this is\. Check the number/)).toBeOnTheScreen();
  // A name typed by hand stays beside the warning: the bank's failure must not wipe it.
  expect(screen.getByDisplayValue('Nguyen Van Nam')).toBeOnTheScreen();
});

test('an attempt to save marks all that is missing, and what fills two fields unmarks both', async () => {
  open('root.offerCreate', { mode: 'btc', type: 'sell' });
  await screen.findByTestId('total_amount');
  save();
  const empty = "This can't be empty.";
  await waitFor(() => expect(screen.getAllByText(empty)).toHaveLength(5)); // two amounts, and the account
  // One entry clears two marks, the total's and the largest amount's: 5 - 2 = 3, which leaves the
  // bank, the number and the name.
  type('total_amount', '0.1');
  await waitFor(() => expect(screen.getAllByText(empty)).toHaveLength(3));
});

/**
 * An offer as the server returns it for editing. Tests spread over it what they need to differ, so
 * it must not be changed in place.
 */
const published: OfferFormValues = {
  id: 9,
  offer_type: 'sell',
  coin_currency: 'btc',
  currency: 'VND',
  country_code: 'vn',
  coin_price_type: 'fixed',
  fixed_coin_price: '2525000000',
  reference_exchange: 'binance_BTCUSD',
  total_amount: '0.5',
  min_amount: '0.001',
  max_amount: '0.5',
  payment_method: 'fiat_wallet',
  payment_time: 60,
};

test('a price by which one loses is saved only after a clear yes; the saved offer opens', async () => {
  server.answers(`${myOffers}/9/edit`, published);
  const { went, sent } = open('root.offerEdit', { id: '9' });
  await screen.findByTestId('fixed_coin_price');
  expect(screen.getByText('60 min')).toBeOnTheScreen(); // what the list offers no more stays as it is
  // A digit too few: about a tenth of the market's rate of some 2.5 billion, hence the 90% in the
  // warning.
  type('fixed_coin_price', '252,500,000');
  expect(await screen.findByText(/90% below the market price/)).toBeOnTheScreen();
  save();
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  // Confirming without ticking the box must send nothing.
  expect(sent('PUT')).toHaveLength(0);

  server.answers(`${myOffers}/9`, { id: 9, canonical_name: 'buy-btc' }, { method: 'PUT' });
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() =>
    expect(went).toHaveBeenCalledWith({
      type: 'root.offerDetails',
      payload: { mode: 'btc', id: 9, canonical: 'buy-btc', redirect: true },
    }),
  );
  // The payment time goes back as 60, though the list no longer offers it: an edit of the price
  // must not change it.
  expect(sent('PUT')).toMatchObject([{ body: { fixed_coin_price: '252500000', payment_time: 60 } }]);
});

test('an offer that cannot be loaded says so, and can be tried again', async () => {
  // Status 503 is not among those that count as missing, so the page offers another try; 403 in
  // the next test is, and leads elsewhere.
  server.refuses(`${myOffers}/9/edit`, 'Too busy.', { status: 503 });
  open('root.offerEdit', { id: '9' });
  expect(await screen.findByText('Too busy.')).toBeOnTheScreen();
  // Replaces the refusal before the press, which asks the server at once.
  server.answers(`${myOffers}/9/edit`, published);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('fixed_coin_price')).toBeOnTheScreen();
});

test("an offer that is gone, or another's, leads to the own ones", async () => {
  server.refuses(`${myOffers}/9/edit`, 'This offer belongs to someone else.', { status: 403 });
  const { went } = open('root.offerEdit', { id: '9' });
  fireEvent.press(await screen.findByRole('button', { name: 'My offers' }));
  expect(went).toHaveBeenCalledWith({ type: 'root.dashboard.escrow.offers' });
});

test('in the market only the price is changed, and nobody leaves it', async () => {
  const account = { bank_name: 'ACB', bank_account_number: '0071001234567', bank_account_name: 'TRAN THI LINH' };
  server.answers(`${myOffers}/9/edit`, { ...published, payment_method: 'local_bank', payment_details: account });
  const { went, closed, sent } = open('root.landing');
  await screen.findByTestId('fixed_coin_price');
  type('fixed_coin_price', '25,300,000,000');
  // 25300000000 is ten times the intended 2530000000, and the hint asks about just that digit.
  expect(await screen.findByTestId('price-far-from-market')).toHaveTextContent(/Is there a digit too many/);
  server.refuses(`${myOffers}/9`, 'This offer is being checked.', { method: 'PUT' });
  type('fixed_coin_price', '2,530,000,000');
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  // The refusal is shown in the dialog, which stays open for the second attempt.
  expect(await screen.findByText('This offer is being checked.')).toBeOnTheScreen();

  server.answers(`${myOffers}/9`, { id: 9 }, { method: 'PUT' });
  await new Promise(resolve => setTimeout(resolve, 700)); // two presses that are closer count as one
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(closed).toHaveBeenCalled());
  // The refused attempt was recorded too, so the last request is the one that counts. It carries
  // the whole offer, account included, and not just the new price.
  expect(sent('PUT').at(-1)?.body).toMatchObject({ fixed_coin_price: '2530000000', payment_details: account });
  // A save from the market ends with closing the dialog; the offer's own page must not open.
  expect(went).not.toHaveBeenCalled();
});

test('a price that keeps its distance to the market is changed in per cent', async () => {
  // The margin is a factor in the data and per cent on the screen: 1.02 is shown as 102, and 101.5
  // is sent as 1.015. The price stays null, as the margin takes its place.
  const moving = { coin_price_type: 'dynamic', fixed_coin_price: null, price: null, margin: '1.02' };
  server.answers(`${myOffers}/9/edit`, { ...published, ...moving });
  server.answers(`${myOffers}/9`, { id: 9, canonical_name: 'buy-btc' }, { method: 'PUT' });
  const { sent } = open('root.offerEdit', { id: '9' });
  expect(await screen.findByDisplayValue('102')).toBeOnTheScreen();
  type('margin', '101.5');
  save();
  await waitFor(() => expect(sent('PUT')).toMatchObject([{ body: { price: null, margin: '1.015' } }]));
});
