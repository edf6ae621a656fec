/*
 * Renders the payment section of a trade, mostly beside TradeNow, and checks what each reader sees
 * by role, status and kind of payment. Most tests build a trade from the shared example, change
 * the few fields that matter and pass it to show, which sets up the server, the store and the
 * screen. The last ones call the rules for titles, names and night hours directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { getShowDelayMessage } from '@/core/payment-accounts';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { fiatDeposit } from '@/features/wallet/fiat/deposit/example';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { offer } from '../../offers/example';
import { createTradeSuccess } from '../../opening/page/actions';
import { loadTrade } from '../actions';
import { trade } from '../example';
import { tradeFeature } from '../feature';
import { TradeNow } from '../now/TradeNow';
import type { TradeWithRole } from '../records';
import { PaymentInformation } from '.';
import { fiatAmountTitle, formatBankAccountName } from './rules';

// Lists btc as a coin and vndk as a fiat token, the two kinds that the trades below are made in.
beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
    serverEnv: { currencies: ['VND'], fiat_tokens: ['vndk'], current_country: 'vn' },
  }),
);

/**
 * The server's answers are set before the first render, so that no request finds them missing. The
 * same trade is both the prop and the answer for T1, which keeps a reload from changing what is on
 * the screen. Through facts, a test can switch on settings of the user.
 */
function show(one: TradeWithRole, facts = {}) {
  const user = { id: 3, username: 'linh', p2p_v2_enabled: true, ...facts };
  server.answers('/api/v1/users/me', user);
  server.answers('/api/v1/loyalties/profile', {});
  server.answers('/api/v1/trades/T1', one);
  const app = renderApp(
    <>
      <TradeNow tradeWithRole={one} />
      <PaymentInformation tradeWithRole={one} />
    </>,
    sessionFeature,
    tradeFeature,
  );
  // Both actions run inside one act, so the user and the loading of the trade have reached the
  // screen before a test looks at it.
  act(() => {
    app.store.dispatch(setCurrentUser(user));
    app.store.dispatch(loadTrade({ ref: 'T1', silent: true }));
  });
}
/**
 * Seeing this number means that no step stands before the payment panel any more, so many tests
 * use it as their sign.
 */
const account = '0071001234567';
const withTerms = { offer_data: offer({ terms_of_trade: 'Only from your own account.' }) };

test('the buyer reads the terms of the other one before the account, and once', () => {
  show(trade(withTerms));
  expect(screen.getByText('Only from your own account.')).toBeOnTheScreen();
  expect(screen.queryByText(account)).toBeNull();

  const goOn = screen.getByRole('button', { name: 'I am ready to pay' });
  // Pressed three times in all: on, off and on again. After the second press the button must be
  // disabled once more, which shows that the consent can be taken back.
  const tick = () => fireEvent.press(screen.getByRole('checkbox'));
  tick();
  tick();
  expect(goOn).toBeDisabled();
  tick();
  fireEvent.press(goOn);
  expect(screen.getByText(account)).toBeOnTheScreen();
});

test('whoever opened the trade agreed to its terms: it begins with the account, before its page knows which trade it shows', () => {
  // Rendered without show, so no trade is loaded and the page knows of none. The terms therefore
  // stand first, and only the news that T2 was just created takes them away.
  const { store } = renderApp(<PaymentInformation tradeWithRole={trade({ ...withTerms, ref: 'T2' })} />, tradeFeature);
  expect(screen.queryByText(account)).toBeNull();
  act(() => void store.dispatch(createTradeSuccess({ ref: 'T2' })));
  expect(screen.getByText(account)).toBeOnTheScreen();
});

// Each row has the same terms as above and differs in one fact that makes reading them pointless,
// so the account must be there at once.
test.each([
  ['wrote them', trade({ ...withTerms, taker_side: 'sell' })],
  ['is paid', trade(withTerms, { role: 'seller' })],
  ['has paid already', trade({ ...withTerms, status: 'paid' })],
  ['may have paid already', trade(withTerms, { similar_vtxes: [{ amount: '1', currency: 'VND', description: 'T1' }] })],
])('nobody is asked for terms who %s', (_, one) => {
  show(one);
  expect(screen.getByText(account)).toBeOnTheScreen();
});

test('whoever must be ready types the amount and the message as they have to stand on the transfer', async () => {
  show(trade(), { remittance_readiness_confirmation_enabled: true });
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'I am ready to pay' }));
  // The first four digits of 1642176, so a check that only compared beginnings would let it pass.
  // The step has to wait for the user's setting, hence the find.
  fireEvent.changeText(await screen.findByTestId('confirm-amount'), '1642');
  expect(screen.queryByText(/to the account below/)).toBeNull();
  fireEvent.changeText(screen.getByTestId('confirm-memo'), 'bitcoin');
  confirm();
  // Both mistakes are reported together after one press. The right values then pass, and the
  // amount may be typed with its separators.
  expect(await screen.findByText(/^Enter 1,642,176/)).toBeOnTheScreen();
  expect(screen.getByText('Enter T1')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByTestId('confirm-amount'), '1,642,176');
  fireEvent.changeText(screen.getByTestId('confirm-memo'), 'T1');
  confirm();
  expect(await screen.findByText(account)).toBeOnTheScreen();
  expect(screen.getByText(/to the account below/)).toBeOnTheScreen();
});

test('whoever may have paid already has nothing to get ready for, and reads no demand beside the account', () => {
  // A reopened trade may have been paid before. The readiness setting is on, so the missing step
  // comes from the trade and not from the user.
  show(trade({ is_reopened: true }), { remittance_readiness_confirmation_enabled: true });
  expect(screen.getByText(account)).toBeOnTheScreen();
  expect(screen.queryByText('Pay here')).toBeNull();
  expect(screen.queryByTestId('buyer-notice-same-bank')).toBeNull();
});

test('a gift card is paid with its code, which the seller gets in the chat', async () => {
  const card = { offer_data: offer({ payment_method: 'Gift Cards', terms_of_trade: '' }), gift_card_type: 'Steam' };
  show(trade(card, { payment_method: 'Gift Cards', payment_details: {} }));
  expect(screen.queryByText('Pay here')).toBeNull();
  expect(screen.queryByTestId('payment-memo')).toBeNull();
  expect(screen.getByText(/^Enter the code of your Steam gift card/)).toBeOnTheScreen();

  // The exact text that the seller gets: the card's type and the code, without the spaces typed
  // around it below.
  const content = 'Gift card code · Steam: ABCD-1234';
  const message = { id: 7, user_id: 3, sender_name: 'linh', trade_ref: 'T1', content };
  server.answers('/api/v1/messages', message, { method: 'POST' });
  fireEvent.changeText(screen.getByTestId('card-code'), ' ABCD-1234 ');
  fireEvent.press(screen.getByRole('button', { name: 'Send the code' }));
  // Searches anew at each call, because waitFor repeats it until the request has been made.
  const sent = () => server.requests.find(({ method }) => method === 'POST')?.body;
  await waitFor(() => expect(sent()).toEqual({ trade_ref: 'T1', content }));
  expect(await screen.findByText(/don't send another/)).toBeOnTheScreen();
});

// The warning belongs to those who pay into an account. A gift card has none, and the seller is
// not the one who pays.
test.each([
  ['who pays a bank', trade({ offer_data: offer() }), true],
  ['who pays with a gift card', trade({ gift_card_type: 'Steam' }, { payment_details: {} }), false],
  ['who is paid', trade({}, { role: 'seller' }), false],
])('%s reads that no other account counts, whatever the other one writes: %#', (_, one, isTold) => {
  show(one);
  expect(screen.queryAllByText(/^Only pay into the account shown in this trade/)).toHaveLength(isTold ? 1 : 0);
});

test('whoever chose a bank that takes no money reads where else to pay', () => {
  show(trade({ source_data: { from_bank_name: 'Sacombank' } }));
  expect(screen.getByText(/^No account at Sacombank can take this payment/)).toBeOnTheScreen();
});

// The account shows in both rows, so the missing notice for cash is not just a panel that failed
// to appear.
test.each([
  ['local_bank', 1],
  ['cash_deposit', 0],
])('only who pays by transfer is told from which bank: %s', (payment_method, notices) => {
  show(trade({ offer_data: offer({ payment_method }) }));
  expect(screen.getByText(account)).toBeOnTheScreen();
  expect(screen.queryAllByTestId('buyer-notice-same-bank')).toHaveLength(notices);
});

test('somebody who has paid is not told to pay', () => {
  show(trade({ status: 'paid' }));
  expect(screen.getByText('You paid here')).toBeOnTheScreen();
  expect(screen.queryByTestId('buyer-notice-same-bank')).toBeNull();
});

// The status is the same in both rows; only paid_at decides between the neutral title and the one
// that says the buyer paid.
test.each([
  [null, /gets paid here$/],
  ['2022-01-14T10:00:00Z', 'You paid here'],
])('a dispute says that the buyer has paid only if they did: %s', (paid_at, title) => {
  show(trade({ status: 'disputed', paid_at }));
  expect(screen.getByText(title)).toBeOnTheScreen();
});

// The deposit asks for pay_via in every row. The link goes away once the appendix answers it, or
// once the deposit is processed.
test.each([
  ['is asked for more about the transfer', {}, 1],
  ['has told it', { appendix: { pay_via: 'ibank' } }, 0],
  ['has the money', { status: 'processed' }, 0],
] as const)('whether somebody who %s is asked for it', (_, fields, count) => {
  const deposit = fiatDeposit({ status: 'informed', required_appendix_fields: ['pay_via'], ...fields });
  show(trade({ status: 'paid' }, { fiat_deposit: deposit }));
  expect(screen.queryAllByText(/^Tell us more about your transfer/)).toHaveLength(count);
});

test('what comes on top for paying out a withdrawal is money, no points', () => {
  show(trade({ coin_currency: 'vndk', taker_side: 'sell', supported_fiat_point: '5000' }));
  expect(screen.getByText('5,000.00 VND')).toBeOnTheScreen();
});

test('what the money of a trade is, for whom', () => {
  // With btc, the buyer pays and the seller receives. With vndk, the words depend on who took the
  // offer: the taker withdraws or deposits, while the partner receives or sends.
  const money = (role: 'buyer' | 'seller', taker_side: 'buy' | 'sell', coin_currency = 'vndk') =>
    fiatAmountTitle(role, { taker_side, coin_currency });
  expect([money('buyer', 'sell', 'btc'), money('seller', 'sell', 'btc')]).toEqual(['You pay:', 'You receive:']);
  expect([money('seller', 'sell'), money('seller', 'buy')]).toEqual(['You withdraw:', 'You receive:']);
  expect([money('buyer', 'sell'), money('buyer', 'buy')]).toEqual(['You send:', 'You deposit:']);
});

test('numbers in a name are for its owner, and banks rest late in the evening', () => {
  // The owner reads the name in full, the buyer gets a star for each digit with the hyphen kept,
  // and a guest gets nothing.
  const names = ['seller', 'buyer', 'guest'].map(role => formatBankAccountName('Nguyen An 84-2', role));
  expect(names).toEqual(['Nguyen An 84-2', 'Nguyen An **-*', '']);
  // Times without a zone are read as local time. The message starts at 22:00:00 sharp and ends at
  // midnight, so 23:59:59 still counts and 00:00:00 no longer does.
  const at = (time: string) => getShowDelayMessage(trade(), new Date(`2026-03-01T${time}`));
  expect([at('21:59:59'), at('22:00:00'), at('23:59:59'), at('00:00:00')]).toEqual([false, true, true, false]);
});
