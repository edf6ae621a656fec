/*
 * Opens the dashboard against a test server and checks the rows, texts and moves that result. The
 * server's answers are set before the page opens or turns, since that is when the list is asked
 * for. News comes in by one of two ways: as a socket message, which passes through the routine and
 * has its side worked out there, or as an update action sent straight to the store with the side
 * given.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { socketMessageReceived } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { charge } from '../payment/example';
import type { MerchantCharge } from '../payment/records';
import * as dashboard from '.';
import { updateMerchantCharge } from './actions';

const PAYER = '/api/v1/payer/merchant_charges';
const MERCHANT = '/api/v1/merchant/merchant_charges';
const payer = { allowed_payment_gateway_features: ['view_payment'] };
const merchant = { allowed_payment_gateway_features: ['view_payment', 'invoice'] };
const page = (...merchant_charges: MerchantCharge[]) => ({
  merchant_charges,
  meta: { current_page: 1, total_pages: 1 },
});
/**
 * The refs of the rows in the order drawn. The pattern wants a capital after "charge-", so other
 * test ids that go on in lower case are not counted as rows.
 */
const rows = () => screen.queryAllByTestId(/^charge-[A-Z]/).map(one => one.props.testID);

test('payments that could not be loaded are no empty list', async () => {
  server.refuses(PAYER, 'Not now.');
  openPage(dashboard, { category: 'payment', status: 'pending' }, payer);
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  expect(screen.queryByText('No payments here yet.')).toBeNull();

  server.answers(PAYER, page(charge()));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(rows()).toEqual(['charge-TEA7']));
});

test('an answer that comes late never fills another tab, and only what can be paid leads on', async () => {
  // The status in the address lets each tab have its own answer; per_page=10 is what the routine
  // adds to the query.
  const query = (status: string) => `${PAYER}?perpective=payer&status=${status}&category=charge&per_page=10`;
  // Held back for 60 ms, so that the completed tab's answer lands first.
  server.answers(query('pending'), page(charge()), { delay: 60 });
  server.answers(query('completed'), page(charge({ ref: 'OLD', status: 'completed' })));
  const { turnTo, moves } = openPage(dashboard, { category: 'payment', status: 'pending' }, payer);
  turnTo({ category: 'payment', status: 'completed' });
  await waitFor(() => expect(rows()).toEqual(['charge-OLD']));
  // Waiting 100 ms outlasts the delay of 60. Without it the next check would run before the late
  // answer had its chance to do harm.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(rows()).toEqual(['charge-OLD']);
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();

  turnTo({ category: 'payment', status: 'pending' });
  fireEvent.press(await screen.findByRole('button', { name: 'Pay' }));
  // TEA7 is the ref that charge() gives when none is passed.
  expect(moves).toEqual([{ type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } }]);
});

test('an invoice that comes stands among the payments at once; one that was sent does not', async () => {
  server.answers(PAYER, page());
  const { store } = openPage(dashboard, { category: 'payment', status: 'pending' }, merchant);
  expect(await screen.findByText('No payments here yet.')).toBeOnTheScreen();
  const hear = (news: MerchantCharge) => {
    const channel = '3:merchant_charges';
    const data = { channel, event: 'updated', merchant_charge: news };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  // The payer is somebody else, so the routine names the side 'merchant', and a list asked for as
  // 'payer' does not take it in.
  hear(charge({ ref: 'SENT', category: 'invoice', payer_username: 'arjun' }));
  expect(rows()).toEqual([]);
  // Here the user is the payer. On that side the category is not compared, so an invoice enters a
  // list that was asked for with category 'charge'.
  hear(charge({ ref: 'NEW', category: 'invoice' }));
  expect(rows()).toEqual(['charge-NEW']);
  // A completed charge no longer fits the pending tab, but its ref is already in the list, so the
  // row stays and only its text changes.
  hear(charge({ ref: 'NEW', category: 'invoice', status: 'completed' }));
  expect(screen.getByTestId('charge-NEW')).toHaveTextContent(/Done$/);
});

test('what is paid at last stands among the completed payments where a new answer would have it', async () => {
  const paid = (ref: string, created_at_timestamp: number) =>
    charge({ ref, created_at_timestamp, status: 'completed' });
  server.answers(PAYER, page(paid('NEW', 30), paid('OLD', 10)));
  const { store, turnTo } = openPage(dashboard, { category: 'payment', status: 'completed' }, merchant);
  await waitFor(() => expect(rows()).toHaveLength(2));
  const hear = (news: MerchantCharge) =>
    act(() => void store.dispatch(updateMerchantCharge({ charge: news, perpective: 'payer' })));
  // The timestamp 20 lies between 30 and 10, so the row goes in the middle, newest first, without
  // another request.
  hear(paid('LATE', 20));
  expect(rows()).toEqual(['charge-NEW', 'charge-LATE', 'charge-OLD']);

  // The new answer has to be in place before the turn, which asks for the pending list.
  server.answers(PAYER, page());
  turnTo({ category: 'payment', status: 'pending' });
  expect(await screen.findByText('No payments here yet.')).toBeOnTheScreen();
  // 'confirmed' is neither 'completed' nor 'cancelled', so it counts as pending and enters the
  // empty list.
  hear(charge({ status: 'confirmed' }));
  expect(rows()).toEqual(['charge-TEA7']);
});

test('with the first payment the menus lead to it', async () => {
  const me = { id: 3, username: 'linh', allowed_payment_gateway_features: ['view_payment'] };
  server.answers(PAYER, page(charge()));
  server.answers('/api/v1/users/me', me);
  // The user starts with no allowed feature. One payment in the answer is enough for the load to
  // go on to showOwnPayments, after which the feature from the user's own record is in the store.
  const { store } = openPage(dashboard, { category: 'payment', status: 'pending' }, {});
  await waitFor(() => expect(selectUserAllowedPaymentGatewayFeatures(store.getState())).toEqual(['view_payment']));
});

test('invoices have a list of their own', async () => {
  // With another payer the user stands on the merchant side. The id matters here: an invoice's
  // details are opened by id, while paying goes by ref.
  server.answers(MERCHANT, page(charge({ id: 9, category: 'invoice', payer_username: 'arjun' })));
  const { moves } = openPage(dashboard, { category: 'invoice', status: 'pending' }, merchant);
  fireEvent.press(await screen.findByRole('button', { name: 'View details' }));
  fireEvent.press(screen.getByRole('button', { name: 'New invoice' }));
  expect(moves).toEqual([
    { type: 'root.merchantInvoiceDetails', payload: { id: 9 } },
    { type: 'root.merchantInvoiceCreate' },
  ]);
  // Besides the address of the merchant side, the category must be in the query.
  expect(server.requests.find(({ path }) => path.startsWith(MERCHANT))?.path).toContain('category=invoice');
});
