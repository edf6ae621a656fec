/*
 * Plays the card purchase through the rendered page against a fake server, and checks the
 * partner's form and the limits on their own. The page tests share one path: open() renders the
 * page with a logged-in user, a typed amount brings the quote, submit opens the dialog and
 * confirming asks for the payment. Answers have to be set before the step that requests them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { PageLocation } from '@/navigation/location/PageLocation';
import { DOUBLE_PRESS } from '@/platform/doublePress';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import CardPage, { features } from '.';
import { resetPayment } from './actions';
import { simplexTerms, validate } from './limits';
import { paymentPage } from './paymentPage';
import type { SimplexPaymentData } from './records';
import { simplexCreate } from './slice';

/**
 * The prefix "mock" is needed: Jest lifts jest.mock above the other code and lets its factory use
 * outer variables with such names only. Until something listens to the network, calling this does
 * nothing.
 */
let mockTell = (_isUp: boolean) => {};
jest.mock('@/platform/network', () => ({
  listenNetworkAccess(tell: typeof mockTell) {
    mockTell = tell;
    return () => {};
  },
}));
beforeAll(() => import('@/ui/base/answers')); // knows of the line

/**
 * Two values are awkward on purpose: the mail address holds a quote and a script tag, and the
 * return address holds "&copy", which HTML can read as a sign.
 */
const payment: SimplexPaymentData = {
  ...{ quote_id: 'Q1', payment_id: 'PAY1', payment_post_url: 'https://partner.test/pay', version: '1' },
  ...{ partner: 'vantorix', payment_flow_type: 'wallet', user_id: '3', email: 'li nh"><script>@example.com' },
  return_url: 'https://exchange.test/simplex/create/payment_status?a=1&copy=2',
  destination_wallet: { address: 'bc1q', currency: 'btc' },
  fiat_total_amount: { amount: '100', currency: 'USD' },
  digital_total_amount: { amount: '0.002', currency: 'btc' },
};
const settings = { simplex_limits: { min: 50, max: 20000 }, simplex_fiat_currency: 'USD' };

beforeEach(() => openWalletMarket(settings));

/**
 * The user is set after rendering; without one, submitting would lead to the login and not to the
 * dialog.
 */
function open() {
  const location = { type: 'root.simplexCreate', payload: {}, query: {}, search: '', pathname: '' };
  const app = renderApp(
    <PageLocation value={location}>
      <CardPage />
    </PageLocation>,
    sessionFeature,
    { slices: [locationSlice] },
    ...features,
  );
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return app;
}
const quoteFor = (coin_amount: string, fiat_amount: string) =>
  server.answers('/api/v1/simplex/quotes', { quote_id: 'Q1', coin_amount, fiat_amount }, { method: 'POST' });
/**
 * Requests that reached the fake server for one path, to count them or look into their bodies.
 */
const asked = (path: string) => server.requests.filter(one => one.path === path);

test('an amount brings its price, and one payment however often it is confirmed; left, it is forgotten', async () => {
  quoteFor('0.002', '100');
  server.answers('/api/v1/simplex/payments', payment, { method: 'POST', delay: 20 });
  const { store, unmount } = open();
  // The second text follows at once, so "1" must never be quoted: one request in all, for "100".
  fireEvent.changeText(screen.getByTestId('fiatAmount'), '1');
  fireEvent.changeText(screen.getByTestId('fiatAmount'), '100');
  await waitFor(() => expect(screen.getByTestId('coinAmount')).toHaveDisplayValue('0.002'));
  expect(asked('/api/v1/simplex/quotes')).toHaveLength(1);

  fireEvent.press(screen.getByTestId('simplex-submit'));
  const confirm = await screen.findByTestId('dialog-confirm');
  // The answer takes 20 ms, so the second press falls into the time when the first payment is
  // still being prepared.
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(await screen.findByTestId('simplex-payment')).toBeOnTheScreen();
  expect(asked('/api/v1/simplex/payments').map(({ body }) => body)).toMatchObject([
    { quote_id: 'Q1', coin_amount: '0.002', fiat_amount: '100' },
  ]);
  // Unmounting runs the container's cleanup, which resets the payment but leaves the quote's id.
  unmount();
  expect(simplexCreate.select(store.getState())).toMatchObject({
    isSubmitingToSimplex: false,
    paymentData: { quote_id: 'Q1' },
  });
});

test('a refused payment says why, and going back asks for a new price', async () => {
  quoteFor('0.002', '100');
  server.refuses('/api/v1/simplex/payments', 'This price has expired.', { method: 'POST' });
  open();
  fireEvent.changeText(screen.getByTestId('coinAmount'), '0.002');
  await waitFor(() => expect(screen.getByTestId('fiatAmount')).toHaveDisplayValue('100'));
  fireEvent.press(screen.getByTestId('simplex-submit'));
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  // The form and the dialog both show the slice's error, so the text can be found more than once.
  expect((await screen.findAllByText('This price has expired.')).length).toBeGreaterThan(0);
  expect(screen.queryByTestId('simplex-payment')).toBeNull();

  // The new answer is set before cancelling, because closing the dialog with an error asks for a
  // quote at once. The fiat field going from 100 to 101 shows that it did.
  quoteFor('0.002', '101');
  fireEvent.press(screen.getByTestId('dialog-cancel'));
  await waitFor(() => expect(screen.getByTestId('fiatAmount')).toHaveDisplayValue('101'));
});

test('a payment that never left the device is sent by the next press', async () => {
  quoteFor('0.002', '100');
  open();
  fireEvent.changeText(screen.getByTestId('coinAmount'), '0.002');
  await waitFor(() => expect(screen.getByTestId('fiatAmount')).toHaveDisplayValue('100'));
  fireEvent.press(screen.getByTestId('simplex-submit'));
  // The app is told that the line is down and the server stops answering, so the payment counts as
  // unsent and the dialog stays usable.
  act(() => mockTell(false));
  server.isAway();
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  expect((await screen.findAllByText(/Press again when you're back online/)).length).toBeGreaterThan(0);

  act(() => mockTell(true));
  server.answers('/api/v1/simplex/payments', payment, { method: 'POST' });
  // Waits out the span in which a second press counts as part of a double one; a press before that
  // could be ignored.
  await act(() => new Promise(resolve => setTimeout(resolve, DOUBLE_PRESS)));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(await screen.findByTestId('simplex-payment')).toBeOnTheScreen();
});

test('a payment that was left while it was prepared opens no page of the partner for the next amount', async () => {
  quoteFor('0.002', '100');
  server.answers('/api/v1/simplex/payments', payment, { method: 'POST', delay: 200 });
  const { store } = open();
  fireEvent.changeText(screen.getByTestId('fiatAmount'), '100');
  await waitFor(() => expect(screen.getByTestId('coinAmount')).toHaveDisplayValue('0.002'));
  fireEvent.press(screen.getByTestId('simplex-submit'));
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  // The reset has to come after the request has left and before its answer, which takes 200 ms.
  await waitFor(() => expect(asked('/api/v1/simplex/payments')).toHaveLength(1));
  act(() => void store.dispatch(resetPayment())); // the browser's way back
  // After 250 ms the late answer is in. It must neither open the partner's page nor leave the form
  // loading.
  await act(() => new Promise(resolve => setTimeout(resolve, 250)));
  expect(screen.queryByTestId('simplex-payment')).toBeNull();
  expect(simplexCreate.select(store.getState())).toMatchObject({ loading: false, paymentData: { quote_id: 'Q1' } });
});

test('an address that is no page of the web is never posted to', async () => {
  quoteFor('0.002', '100');
  const unsafe = { ...payment, payment_post_url: 'javascript:alert(1)' };
  server.answers('/api/v1/simplex/payments', unsafe, { method: 'POST' });
  // Keeps the expected report out of the test's output, and tells when the refusal has happened:
  // checking for the missing page any earlier would prove nothing.
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  open();
  fireEvent.changeText(screen.getByTestId('fiatAmount'), '100');
  await waitFor(() => expect(screen.getByTestId('coinAmount')).toHaveDisplayValue('0.002'));
  fireEvent.press(screen.getByTestId('simplex-submit'));
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  await waitFor(() => expect(report).toHaveBeenCalled());
  expect(screen.queryByTestId('simplex-payment')).toBeNull();
  report.mockRestore();
});

// Eight plain fields and three pairs, for wallet, fiat and digital amount, make 8 + 6 = 14 inputs.
// encodeURI turns the quote into %22 and the angle brackets into %3C and %3E but leaves "&" alone,
// which is why that one is replaced separately.
test('no value of a payment can end its attribute, and the partner gets all fourteen', () => {
  const page = paymentPage(payment);
  expect(page.match(/<input /g)).toHaveLength(14);
  expect(page).toContain('name="destination_wallet[currency]" value="btc"');
  expect(page).toContain('value="li%20nh%22%3E%3Cscript%3E@example.com"');
  expect(page).toContain('?a=1&amp;copy=2"');
});

// Both limits are themselves allowed: 50 and 20000 pass, 49.99 and 20000.01 do not. The VND rows
// count 25,000 to the dollar, so 1250000 is worth exactly 50, 1000000 is worth 40 and 500010000 is
// worth 20,000.4, whose cents must stay visible.
test.each([
  ['USD', '', "This can't be empty."],
  ['USD', '0', 'Enter more than 0.'],
  ['USD', '49.99', 'Enter 50 USD or more.'],
  ['USD', '50', undefined],
  ['USD', '20000', undefined],
  ['USD', '20000.01', 'Enter 20,000 USD or less.'],
  ['VND', '1250000', undefined],
  ['VND', '1000000', 'Enter an amount worth 50 USD or more. Yours is worth 40 USD.'],
  ['VND', '500010000', 'Enter an amount worth 20,000 USD or less. Yours is worth 20,000.4 USD.'],
  ['VND', '1000000000', 'Enter an amount worth 20,000 USD or less. Yours is worth 40,000 USD.'],
])('%s %s: %s', (fiatCurrency, fiatAmount, fault) => {
  // The coin amount is a valid 1 throughout, so the fiat amount alone decides. The terms are built
  // inside the test because they read the server's settings, which beforeEach puts in place.
  expect(validate({ coinAmount: '1', fiatAmount }, simplexTerms(fiatCurrency)).fiatAmount).toBe(fault);
});
