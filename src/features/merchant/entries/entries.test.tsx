/*
 * Runs four entry pages against a test server: a shop's checkout link, a payment by name, an order
 * for a product, and the confirmation that a stranger reads. The tests open a page with the params
 * of its address, press and type as a payer would, and then look at the moves made, the notices
 * shown, the bodies posted and the screen. `turnTo` gives an open page other params, which brings
 * out data left over from the address before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onScreen } from '@/testing/onScreen';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { charge } from '../payment/example';
import type { MerchantProduct } from '../products/records';
import * as byName from './by-name';
import * as checkout from './checkout';
import * as confirmation from './confirmation';
import * as order from './order';

const CHECKOUTS = '/api/v1/payer/merchant_checkouts';
const ORDERS = '/api/v1/payer/merchant_orders';
/**
 * Bodies alone, in the order they were sent. Loads by GET are left out, so an empty list means
 * that nothing was submitted.
 */
const posted = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const link = { merchant_username: 'chidi', coin_currency: 'usdt', coin_amount: '5', description: 'Tea' };

// A row is a name, the link's params and the terms that must arrive. In the first, '5' in coin
// beats '9' in money; in the second, the empty `coin_amount` is falsy, so the price in money
// counts.
test.each([
  ['its price in coin counts', { ...link, fiat_currency: 'ngn', fiat_amount: '9' }, { coinAmount: '5' }],
  ['without one, that in money', { fiat_currency: 'ngn', fiat_amount: '9', coin_amount: '' }, { fiatAmount: '9' }],
  [
    'the payer comes back to the shop',
    { cancelled_or_completed_callback_url: 'https://tea.example/paid' },
    { cancelledOrCompletedCallbackUrl: 'https://tea.example/paid' },
  ],
  ['nobody comes back to a script', { cancelled_or_completed_callback_url: 'javascript:alert(1)' }, {}],
])("a shop's link leads to its payment: %s", async (_, params, wanted) => {
  server.answers(CHECKOUTS, { ref: 'TEA7' }, { method: 'POST' });
  const { moves } = openPage(checkout, params);
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } }]));
  expect(posted()).toMatchObject([wanted]);
  // `toMatchObject` lets extra fields pass, so the names of the terms are compared as well: with
  // `coinAmount` there must be no `fiatAmount` beside it, and for the script address the list must
  // be empty.
  const terms = Object.keys(posted()[0] as object).filter(name => /Amount|Url/.test(name));
  expect(terms).toEqual(Object.keys(wanted));
});

test('a link that is refused says why', async () => {
  server.refuses(CHECKOUTS, "We can't find this shop.", { method: 'POST' });
  const { moves, notices } = openPage(checkout, link);
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.landing' }]));
  // The routine gives the notice before it moves, so it is already there once the move is seen.
  expect(notices).toEqual(["We can't find this shop."]);
});

test('a shop is paid by its name, once, and a refusal leaves what was typed', async () => {
  server.refuses('/api/v1/payer/merchants/chido', "We can't find this shop.", { status: 404 });
  const shop = { username: 'chidi', merchant_name: 'Tea house', merchant_logo_url: null, merchant_verified: true };
  server.answers('/api/v1/payer/merchants/chidi', shop);
  const { moves, notices, turnTo } = openPage(byName, { merchantUsername: 'chido' }, {});
  expect(await screen.findByText("We can't find this shop.")).toBeOnTheScreen();
  // No shop, no form: an amount can't be typed for a name that wasn't found.
  expect(screen.queryByLabelText('Amount')).toBeNull();
  turnTo({ merchantUsername: 'chidi' });
  expect(await screen.findByText('Verified merchant')).toBeOnTheScreen();
  // The amount is still empty, so validation stops this press and it adds nothing to what is
  // posted.
  await act(async () => press('Continue'));
  expect(screen.getByText('Enter an amount.')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Amount'), '1,250.5');
  server.refuses(CHECKOUTS, 'Not now.', { method: 'POST' });
  press('Continue');
  await waitFor(() => expect(notices).toEqual(['Not now.']));
  expect(screen.getByLabelText('Amount')).toHaveDisplayValue('1,250.5');
  expect(moves).toEqual([]);

  // The delay keeps the answer out while the second press falls, so the two presses have to come
  // to one request.
  server.answers(CHECKOUTS, { ref: 'TEA7' }, { method: 'POST', delay: 20 });
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  press('Continue');
  press('Continue');
  await waitFor(() => expect(moves).toEqual([{ type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } }]));
  const payment = { coin_amount: '1250.5', coin_currency: 'usdt', merchant_username: 'chidi' };
  // Two bodies: the refused submit and the one that went through. The double press added none, and
  // '1,250.5' was sent as '1250.5'.
  expect(posted()).toMatchObject([payment, payment]);
});

const product = (ref: string, price: string): MerchantProduct => ({
  ...{ id: 1, ref, name: `Tea ${ref}`, price, coin_currency: 'usdt' },
  ...{ merchant_name: 'Tea house', created_at_timestamp: 1 },
});

test('the product that the address names is ordered, never the one before', async () => {
  server.answers('/api/v1/payer/merchant_products/A', product('A', '6.1'));
  // B answers late, which leaves a moment in which only A has been loaded: it must not be shown
  // under B's address.
  server.answers('/api/v1/payer/merchant_products/B', product('B', '0.1'), { delay: 30 });
  server.answers(ORDERS, { merchant_charge_ref: 'TEA7' }, { method: 'POST' });
  const { moves, turnTo } = openPage(order, { merchantProductRef: 'A' });
  expect(await screen.findByText('Tea A')).toBeOnTheScreen();

  turnTo({ merchantProductRef: 'B' });
  expect(screen.queryByText('Tea A')).toBeNull();
  expect(await screen.findByText('Tea B')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Quantity'), '0');
  await act(async () => press('Continue'));
  // A quantity of 0 is no order, so the press before must not have reached the server.
  expect(posted()).toEqual([]);
  fireEvent.changeText(screen.getByLabelText('Quantity'), '3');
  // In floating point 3 × 0.1 is 0.30000000000000004; the total has to read 0.30 all the same.
  expect(screen.getByTestId('order-total')).toHaveTextContent(/0\.30 USDT$/);
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  press('Continue');
  press('Continue');
  const payload = { ref: 'TEA7', merchant_product_ref: 'B' };
  await waitFor(() => expect(moves).toEqual([{ type: 'root.merchantPaymentPay', payload }]));
  // One body for two presses, with the quantity as a number although '3' was typed as text.
  expect(posted()).toEqual([{ quantity: 3, merchant_product_ref: 'B' }]);
});

test('a stranger reads what is to be paid, as long as it can be', async () => {
  const path = '/api/v1/payer/merchant_charges/anonymous/TEA7';
  const price = { price_type: 'fiat', fiat_amount: '40000', fiat_currency: 'vnd' } as const;
  server.answers(path, charge({ ...price, description: 'Two cups' }));
  const { moves, turnTo } = openPage(onScreen(confirmation), { ref: 'TEA7' });
  expect(await screen.findByText('Two cups')).toBeOnTheScreen();
  expect(screen.getByTestId('charge-amount')).toHaveTextContent('25 USDT ~ 40,000 VND');
  press('Pay');
  expect(moves).toEqual([{ type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } }]);

  // On the phone the page waits below the one on which the payment is made.
  turnTo({ ref: 'TEA7', isCovered: true });
  // The status changes on the server while the page is covered. Nothing tells the page so: it has
  // to load again when it comes back to the front.
  server.answers(path, charge({ status: 'completed' }));
  turnTo({ ref: 'TEA7' });
  expect(await screen.findByText('Done')).toBeOnTheScreen();
  // Only a pending or confirmed payment has the button; a completed one shows its status in that
  // place.
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();

  // The answer for TEA8 comes late, so the store still holds TEA7 when the address changes. The
  // refs differ, and the earlier payment has to be gone at once, not only when the new one
  // arrives.
  server.answers(path.replace('7', '8'), charge({ ref: 'TEA8', status: 'cancelled' }), { delay: 20 });
  turnTo({ ref: 'TEA8' });
  expect(screen.queryByText('Two cups')).toBeNull();
  expect(await screen.findByText('Cancelled')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();
});
