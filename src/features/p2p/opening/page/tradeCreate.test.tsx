/*
 * Plays the opening of a trade from the prepared offer to the page it leads to, with the real
 * slices and routines against a fake server. `start` fills the store and returns three handles:
 * `went` records navigation, `opened` lists the trade requests sent, and `store` lets a test
 * dispatch by hand. Most tests register the server's answers, walk through the steps, press the
 * last button with `openIt` and then look at the request body or the page reached. The table at
 * the end calls `openingStep` directly, without drawing anything.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice } from '@/core/flash';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUser } from '@/core/session';
import { setCurrentUser, setUserLoading } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../../offers/example';
import { offerDetailsFeature } from '../../offers/offer-details';
import { tradePreparatorFeature } from '../../offers/prepared-trade';
import { prepareTradeWithErrorRedirect } from '../../offers/prepared-trade/actions';
import type { OfferRecord } from '../../offers/records';
import { selectIsTermsOfTradeConfirmed } from '../../trade-room/state';
import TradeCreatePage, { features } from '.';
import { createTrade } from './actions';
import { type OpeningStep, openingStep } from './openingStep';

// What is fetched when it is first drawn is there from the start: a busy machine takes its time.
import '@/features/verification/phone/PhoneVerifyWizard';

/**
 * Where a refusal leads back to. The id is that of the example offer, so the reload after a
 * refusal asks for `/api/v1/offers/1`.
 */
const offerPage = { type: 'root.offerDetails', payload: { id: 1 } };

/** Linh has chosen an offer and comes to the page that opens the trade. */
function start(chosen: Partial<OfferRecord> = {}, user = {}, serverEnv = {}) {
  // Set before drawing, so the steps find the countries and fields of this test from the first
  // render on.
  setEnvConfig({ serverEnv: { current_country: 'vn', ...serverEnv } });
  const went = jest.fn();
  // A slice made only to listen: its reducer sees each action that reaches the store, and its own
  // state stays null.
  const follow = {
    key: 'follow',
    select: () => null,
    reducer: (_: unknown, action: { type: string; payload?: unknown }) => {
      // Navigation is recorded as the payload of `stateGo`, so the tests compare type, payload and
      // query and need no real page behind them.
      if (action.type === stateGo.type) went(action.payload);
      return null;
    },
  };
  const { store } = renderApp(
    <TradeCreatePage />,
    ...features,
    offerDetailsFeature,
    tradePreparatorFeature,
    sessionFeature,
    socketFeature,
    {
      slices: [locationSlice, flashMessagesSlice, follow],
    },
  );
  // `user` is spread last, so a test can override the verified phone or the unverified documents.
  const linh = { id: 3, username: 'linh', phone_number_status: 'verified', doc_status: 'unverified', ...user };
  // The server knows the same user as the store; a reload in the middle of a test would otherwise
  // change who is trading.
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  // Until this has run the page has no prepared trade and shows its empty box. The user is set
  // first, so the steps know whose phone and documents count once the trade is there.
  act(() => {
    store.dispatch(setCurrentUser(linh));
    store.dispatch(
      prepareTradeWithErrorRedirect({
        pendingTrade: { coin_amount: '0.001', fiat_amount: '1642176' },
        pendingTradeOffer: offer(chosen),
        locationErrorRedirect: offerPage,
      }),
    );
  });
  // A function and not a list, because requests are still being added when `start` returns; each
  // call filters what has been sent by then.
  const opened = () => server.requests.filter(one => one.method === 'POST' && one.path === '/api/v1/trades');
  return { went, opened, store };
}

/**
 * Waits for the button, since it belongs to the last step and is drawn only when the earlier ones
 * are done.
 */
const openIt = async () => fireEvent.press(await screen.findByRole('button', { name: 'Open the trade' }));

test('whoever sells says where to be paid, and the trade opens with it', async () => {
  const { went, opened, store } = start({ offer_type: 'buy' });
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
  // The two are the account number and the name on the account.
  expect(await screen.findAllByText("This can't be empty.")).toHaveLength(2); // the offer names one bank only

  fireEvent.changeText(screen.getByLabelText('Account number'), 'abc 007100 1234567 <b>');
  expect(await screen.findByText(/^This doesn't look right/)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Account number'), '0071 0012 34567');
  fireEvent.changeText(screen.getByLabelText('Name on the account'), 'TRAN THI LINH');
  // They look something up in another app: when they come back, the user is loaded anew.
  act(() => void store.dispatch(setUserLoading(true)));
  // The form must stay mounted during this reload: `TradeCreateSteps` shows its spinner only
  // without a user or at the 'warning' step, and here the step is still 'input_payment_details'.
  act(() => void store.dispatch(setUserLoading(false)));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await openIt();

  await waitFor(() => expect(went).toHaveBeenCalledWith(expect.objectContaining({ type: 'root.trade' })));
  // The bank was never typed, it comes from the offer. The number has lost its spaces: '0071 0012
  // 34567' is sent as '0071001234567'.
  const payment_details = {
    bank_name: 'Vietcombank',
    bank_account_number: '0071001234567',
    bank_account_name: 'TRAN THI LINH',
  };
  expect(opened()).toMatchObject([{ body: { offer_id: 1, coin_amount: '0.001', payment_details } }]);
});

test('whoever sells once more is paid at the account from before with one press, and it is kept once', async () => {
  const account = {
    bank_name: 'Vietcombank',
    bank_account_number: '0071001234567',
    bank_account_name: 'TRAN THI LINH',
  };
  const other = { ...account, id: 2, bank_name: 'ACB' }; // this buyer pays from Vietcombank only
  // Registered before `start`, so the saved accounts are there when the form first asks for them.
  server.answers('/api/v1/my_payment_methods', { my_payment_methods: [{ id: 1, ...account }, other] });
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
  const { opened } = start({ offer_type: 'buy' });
  expect(await screen.findAllByRole('radio')).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio'));
  const bank_account_name = 'TRẦN THỊ LINH'; // as the bank knows it
  fireEvent.changeText(screen.getByLabelText('Name on the account'), bank_account_name);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await openIt();
  await waitFor(() =>
    expect(opened()).toMatchObject([{ body: { payment_details: { ...account, bank_account_name } } }]),
  );
  // The corrected name goes into the trade, but no second account is saved for the same number.
  expect(server.requests.some(({ path }) => path.endsWith('/create'))).toBe(false);
});

test('whoever buys from somebody with several services says with which one they pay', async () => {
  // `|||` joins the names, so `openingStep` counts two ways to pay and asks, though the offer is a
  // "sell" one. With a single name it would go straight on.
  const { opened } = start({ payment_method: 'MoMo|||ZaloPay', payment_info: undefined });
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
  expect(await screen.findByText('Which one will you pay with?')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('payment_method'));
  fireEvent.press(await screen.findByText('ZaloPay'));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await openIt();
  await waitFor(() => expect(opened()).toMatchObject([{ body: { payment_details: { payment_method: 'ZaloPay' } } }]));
});

test('a phone number is verified on the way, and nothing has to be entered again', async () => {
  // For a "buy" offer the details are asked before the phone, so this passes through
  // 'input_payment_details', 'verify_phone' and 'warning' in that order.
  const { opened } = start({ offer_type: 'buy' }, { phone_number_status: 'empty' });
  const awaited = { number: '+84912345678', verification_method: 'sms', otp_retry_count: 1 };
  server.answers('/api/v1/phone_numbers', { awaited });
  server.answers('/api/v1/phone_numbers/verify', { success: true }, { method: 'POST' });
  // Registered after `start`, which gave this path the user without a number: from now on a reload
  // finds the phone verified.
  server.answers('/api/v1/users/me', { id: 3, username: 'linh', phone_number_status: 'verified' });
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
  fireEvent.changeText(await screen.findByLabelText('Account number'), '0071001234567');
  fireEvent.changeText(screen.getByLabelText('Name on the account'), 'TRAN THI LINH');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.changeText(await screen.findByTestId('phone-code'), '123456');
  await openIt();
  // Typed before the phone step and sent after it, so the details have outlived the change of
  // step.
  const payment_details = { bank_account_number: '0071001234567' };
  await waitFor(() => expect(opened()).toMatchObject([{ body: { coin_amount: '0.001', payment_details } }]));
});

test('whoever pays with a gift card says which one, and reads nothing of banks', async () => {
  // For 'Gift Cards' the ways to pay are read from `gift_card_type`; Steam and Xbox make two, so
  // the question comes up.
  const { opened } = start({ payment_method: 'Gift Cards', payment_info: undefined, gift_card_type: 'Steam|||Xbox' });
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
  expect(await screen.findByText('Which gift card will you pay with?')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('gift_card_type'));
  fireEvent.press(await screen.findByText('Xbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText(/^Send the code of the gift card/)).toBeOnTheScreen();
  expect(screen.queryByText(/account in your own name/)).toBeNull();
  await openIt();
  await waitFor(() => expect(opened()).toMatchObject([{ body: { payment_details: { gift_card_type: 'Xbox' } } }]));
});

test('what a bank abroad asks for is called by its name, and in words where we have none', async () => {
  // Keyed by the country in lower case, while the offer says 'IN'. Only `ifsc_code` has a label of
  // its own; `branch_city` is turned into words.
  const additional_bank_fields = { in: ['ifsc_code', 'branch_city'] };
  start({ offer_type: 'buy', country_code: 'IN' }, {}, { additional_bank_fields });
  expect(await screen.findByLabelText('IFSC code')).toBeOnTheScreen();
  expect(screen.getByLabelText('Branch city')).toBeOnTheScreen();
});

test.each([
  ['is found by its key', { ref: 'T1' }, 'root.trade'],
  ['never arrived, and leads back to the offer', undefined, offerPage.type],
])('a trade whose answer got lost %s; it is never opened twice', async (_, answer, page) => {
  const { went, opened } = start();
  // The request goes out but gets no answer, so the client cannot know whether the trade exists.
  server.isAway();
  await openIt();
  await screen.findByText('Opening the trade');
  // The routine does not put this key into its request; `postOnce` adds it, and with it the
  // outcome can be asked for afterwards.
  const [request_key] = opened().map(({ body }) => (body as { request_key: string }).request_key);
  server.answers(`/api/v1/requests/${request_key}/outcome`, { answer }, { method: 'POST' });
  // `waitFor` gives up after one second by default, too short for a lost answer to be noticed and
  // looked up.
  await waitFor(() => expect(went).toHaveBeenCalledWith(expect.objectContaining({ type: page })), { timeout: 12_000 });
  // Asking for the outcome goes to another path, so a second entry here would mean that the trade
  // was sent again.
  expect(opened()).toHaveLength(1);
});

test('two presses open one trade, and its terms are not asked for again', async () => {
  const { went, opened, store } = start({ terms_of_trade: 'Only from your own account.' });
  // The delay keeps the first request under way while the second `createTrade` arrives.
  server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST', delay: 20 });
  expect(await screen.findByText('Only from your own account.')).toBeOnTheScreen();
  // Dispatched directly, because after one press the button is gone. Without a payload the routine
  // falls back to an empty object and sends no payment details.
  act(() => {
    store.dispatch(createTrade());
    store.dispatch(createTrade());
  });
  await waitFor(() => expect(went).toHaveBeenCalledWith(expect.objectContaining({ type: 'root.trade' })));
  expect(opened()).toHaveLength(1);
  // The terms were on the screen before the opening, so the new trade, known by its ref 'T1',
  // starts with them confirmed.
  expect(selectIsTermsOfTradeConfirmed('T1')(store.getState())).toBe(true);
});

test.each([
  ['sell', /^1,642,176.* VND leaves your wallet as soon as you open/, /^Pay 1,642,176.* VND now$/],
  ['buy', /Your BTC goes to the buyer automatically/, /^Sell .* BTC$/],
] as const)(
  'a "%s" offer paid from the wallet says what the press does, each time',
  async (offer_type, words, button) => {
    // The user has already seen 'before_buying', and the words about the wallet must still appear.
    // A wallet needs no details, so the first step drawn is the warning.
    start({ offer_type, payment_method: 'fiat_wallet' }, { settings: { seen_warnings: ['before_buying'] } });
    expect(await screen.findByText(words)).toBeOnTheScreen();
    server.answers('/api/v1/trades', { ref: 'T1' }, { method: 'POST' });
    fireEvent.press(screen.getByRole('button', { name: button }));
    // Looked for without waiting: the step has to change with the press itself, before the server
    // has answered.
    expect(screen.getByText('Opening the trade')).toBeOnTheScreen();
    expect(screen.queryByText(/don't pay anything yet/)).toBeNull(); // they just did, or have nothing to pay
  },
);

test('whoever deposits money reads of the money, not of its token', async () => {
  // The offer trades the token 'vndk', which the map ties to VND; the text has to name the
  // currency.
  start({ coin_currency: 'vndk' }, {}, { currency_to_fiat_token: { VND: 'vndk' } });
  expect(await screen.findByText(/^We lock the seller's VND for you/)).toBeOnTheScreen();
  expect(screen.queryByText(/VNDK/)).toBeNull();
});

test('a refused trade leads back to the offer as it is now, with the reason', async () => {
  const { went } = start();
  // The offer is loaded again after the refusal, and this is the answer it finds.
  server.answers('/api/v1/offers/1', offer());
  server.refuses('/api/v1/trades', 'The price has moved.', { method: 'POST' });
  await openIt();
  await waitFor(() =>
    expect(went).toHaveBeenCalledWith({ type: offerPage.type, payload: { ...offerPage.payload, redirect: true } }),
  );
  // The refusal came with a status and leads to the offer's page, so the routine's last request is
  // `loadOffer`; from another page it would have reloaded the market.
  expect(server.requests.at(-1)).toMatchObject({ method: 'GET', path: '/api/v1/offers/1' });
});

test('documents are asked for when the trade needs them, and not of somebody who has them', async () => {
  // The error code decides, not the text: `isAboutDocuments` compares it, and a refusal without it
  // would lead back to the offer.
  const refuse = () =>
    server.refuses('/api/v1/trades', 'Documents', { method: 'POST', error_code: 'verified_documents_required' });
  refuse();
  const documents = { document_statuses: { id: 'empty', face: 'empty' }, required_document_specification: [{}] };
  server.answers('/api/v1/users/document', { user_document: documents });
  const { went, store } = start({}, { doc_country: 'vn' }, { level_1b_enabled: true });
  await openIt();
  expect(await screen.findByText('Verify your ID')).toBeOnTheScreen();
  // The routine returns after raising the flag, so the page and the prepared trade stay for
  // another try.
  expect(went).not.toHaveBeenCalled();

  // Basic documents may be enough: the servers are asked again.
  const linh = selectCurrentUser(store.getState());
  act(() => void (linh && store.dispatch(setCurrentUser({ ...linh, basic_doc_status: 'verified' }))));
  expect(await screen.findByRole('button', { name: 'Open the trade' })).toBeOnTheScreen();
  // The second half needs a store of its own, and `screen` should find only the page drawn last.
  screen.unmount();

  // The same refusal still answers, but these documents are verified already. Asking again would
  // lead nowhere, so the routine goes back to the offer with the message.
  const verified = start({}, { doc_status: 'verified' });
  await openIt();
  await waitFor(() => expect(verified.went).toHaveBeenCalledWith(expect.objectContaining({ type: offerPage.type })));
});

test('somebody who is barred is asked for no proof that would be in vain', async () => {
  // For others these facts would make `openingStep` answer 'verify_phone'. Here the last button
  // has to appear although neither phone nor documents are in order.
  start({ verified_documents_required: true }, { phone_number_status: 'empty', is_in_blacklist: true });
  expect(await screen.findByRole('button', { name: 'Open the trade' })).toBeOnTheScreen();
});

/**
 * The base for each row: a "sell" offer paid by bank in a country that is on both lists, so both
 * bank steps are due until a row settles them.
 */
const facts = {
  offer: offer(),
  hasPaymentDetails: false,
  isPhoneVerified: true,
  needsDocuments: false,
  slowTradeAccepted: false,
  transferBankConfirmed: false,
  isSubmitting: false,
  slowCountries: ['vn'],
  bankCountries: { vn: true },
};
const buyOffer = offer({ offer_type: 'buy' });

// Each row changes only the facts it names. With 'VN' and no slow countries, the code is lowered
// to 'vn', the slow step is skipped and `bankCountries.vn` gives 'confirm_transfer_bank'. In the
// last row `isSubmitting` is true as well, yet documents win because they are checked earlier.
test.each<[string, Partial<typeof facts>, OpeningStep]>([
  ['a slow transfer comes first', {}, 'need_to_accept_slow_trade_on_different_bank'],
  ['then the bank', { slowTradeAccepted: true }, 'confirm_transfer_bank'],
  ['then the warnings', { slowTradeAccepted: true, transferBankConfirmed: true }, 'warning'],
  [
    'countries are written either way',
    { offer: offer({ country_code: 'VN' }), slowCountries: [] },
    'confirm_transfer_bank',
  ],
  ['a card needs no bank', { offer: offer({ payment_method: 'Gift Cards' }) }, 'warning'],
  ['a seller is paid somewhere', { offer: buyOffer, isPhoneVerified: false }, 'input_payment_details'],
  ['but for the wallet', { offer: offer({ offer_type: 'buy', payment_method: 'fiat_wallet' }) }, 'warning'],
  ['a phone number is needed', { offer: buyOffer, hasPaymentDetails: true, isPhoneVerified: false }, 'verify_phone'],
  ['documents before all', { offer: buyOffer, needsDocuments: true, isSubmitting: true }, 'need_verify'],
])('%s', (_, some, step) => {
  expect(openingStep({ ...facts, ...some })).toBe(step);
});
