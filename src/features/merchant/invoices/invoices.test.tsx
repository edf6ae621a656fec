/*
 * Runs the create and details pages whole, against a test server: text is typed and buttons are
 * pressed, then the requests, notices, moves and words on screen are checked. The first test
 * follows one form through a validation fault, a refusal and a success; the second turns one open
 * page from a good invoice to a failing one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { charge } from '../payment/example';
import * as create from './create';
import * as details from './details';

const INVOICES = '/api/v1/merchant/merchant_invoices';
/**
 * Reads the list anew at each call and includes refused requests, which the last count of the
 * first test relies on.
 */
const posted = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('an invoice is sent once, however often it is pressed, and a refusal leaves what was typed', async () => {
  const { moves, notices } = openPage(create, {}, { allowed_payment_gateway_features: ['product', 'invoice'] });
  const payer = screen.getByLabelText(/^Who is to pay/);
  fireEvent.changeText(payer, 'arjun@');
  await act(async () => press('Send invoice'));
  expect(screen.getByText('Enter an amount.')).toBeOnTheScreen();
  expect(screen.getByText(/^Enter a full email address/)).toBeOnTheScreen();
  // Both faults show at once, and neither lets a request out.
  expect(posted()).toEqual([]);

  fireEvent.changeText(payer, 'arjun');
  fireEvent.changeText(screen.getByLabelText('Amount'), '18.5');
  server.refuses(INVOICES, 'There is no such user.', { method: 'POST' });
  await act(async () => press('Send invoice'));
  await waitFor(() => expect(notices).toEqual(['There is no such user.']));
  expect(payer).toHaveDisplayValue('arjun');

  // The delay keeps the first request open while the second press comes in; with an instant answer
  // the test would not show that the second is dropped.
  server.answers(INVOICES, charge({ id: 9 }), { method: 'POST', delay: 20 });
  const send = screen.getByRole('button', { name: 'Send invoice' });
  fireEvent.press(send);
  fireEvent.press(send);
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.merchantInvoiceDetails', payload: { id: 9 } }]));
  const invoice = { coin_amount: '18.5', coin_currency: 'usdt', payer_username_or_email: 'arjun' };
  // Two bodies for three presses: one from the refused attempt and one from the double press. A
  // third would mean that the invoice went out twice.
  expect(posted()).toMatchObject([invoice, invoice]);
});

test('the invoice that the address names is shown, and a failed load can be tried again', async () => {
  const path = '/api/v1/merchant/merchant_charges';
  server.answers(`${path}/7`, charge({ description: 'Three boxes' }));
  server.refuses(`${path}/8`, 'Not now.');
  const { turnTo } = openPage(details, { id: '7' }, {});
  expect(await screen.findByText('Three boxes')).toBeOnTheScreen();
  turnTo({ id: '8' });
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  // The first invoice has to be gone, or it would stand under the address of the one that failed.
  expect(screen.queryByText('Three boxes')).toBeNull();
  // The answer is changed before the retry, so 'Done' can only come from a second request.
  server.answers(`${path}/8`, charge({ id: 8, status: 'completed' }));
  press('Try again');
  expect(await screen.findByText('Done')).toBeOnTheScreen();
});
