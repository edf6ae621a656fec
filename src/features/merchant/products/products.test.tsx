/*
 * Runs the create, details and edit pages against a test server, from what is typed to what is
 * sent and shown. openPage hands back the moves and notices that a page caused, and
 * server.requests shows what went out.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as create from './create';
import * as details from './details';
import * as edit from './edit';
import { product } from './example';

const PRODUCTS = '/api/v1/merchant/merchant_products';
/**
 * The bodies of all requests with this method, in the order they were sent.
 */
const sent = (method: string) => server.requests.filter(one => one.method === method).map(({ body }) => body);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The move expected after both creating and updating, with the id as the number from the server's
 * answer.
 */
const page = (id: number) => ({ type: 'root.merchantProductDetails', payload: { id, redirect: true } });

test('a product is put on sale once, in USDT, and a refusal leaves the form as it is', async () => {
  const { moves, notices } = openPage(create, {}, { allowed_payment_gateway_features: ['product', 'invoice'] });
  await act(async () => press('Add product'));
  expect(screen.getByText('Enter a price above 0.')).toBeOnTheScreen();
  // An empty price counts as 0, so validation stops the form before any request.
  expect(sent('POST')).toEqual([]);

  fireEvent.changeText(screen.getByLabelText('Name'), ' Jasmine tea ');
  fireEvent.changeText(screen.getByLabelText('Price'), '6.50');
  server.refuses(PRODUCTS, 'Not now.', { method: 'POST' });
  await act(async () => press('Add product'));
  await waitFor(() => expect(notices).toEqual(['Not now.']));
  // The refusal must not clear or rewrite the field.
  expect(screen.getByLabelText('Price')).toHaveDisplayValue('6.50');

  // The delay keeps the first request open while the second press arrives; with an instant answer
  // the double press would prove nothing.
  server.answers(PRODUCTS, product(), { method: 'POST', delay: 20 });
  const add = screen.getByRole('button', { name: 'Add product' });
  fireEvent.press(add);
  fireEvent.press(add);
  await waitFor(() => expect(moves).toEqual([page(4)]));
  // One refused request and one accepted: the second of the two quick presses adds none.
  expect(sent('POST')).toHaveLength(2);
  // The spaces around the name are gone, the price goes out as '6.5' though '6.50' was typed, and
  // the coin is added.
  expect(sent('POST')[1]).toMatchObject({ name: 'Jasmine tea', price: '6.5', coin_currency: 'usdt' });
});

test('a product page shows the product of its address, with the link for customers', async () => {
  server.answers(`${PRODUCTS}/4`, product());
  // Answers late, which leaves time to see that product 4 has already gone from the screen.
  server.answers(`${PRODUCTS}/8`, product({ id: 8, name: 'Green tea' }), { delay: 30 });
  const { turnTo } = openPage(details, { id: '4' }, {});
  Object.assign(SERVER_ENV, { beta_domain: 'https://exchange.test', current_country: 'ng' });
  expect(await screen.findByText('https://exchange.test/home/ng/merchant/order/LEAVES')).toBeOnTheScreen();
  turnTo({ id: '8' });
  // Checked before product 8 arrives: the slice drops a record whose id differs from the one asked
  // for.
  expect(screen.queryByText('Jasmine tea')).toBeNull();
  expect(await screen.findByText('Green tea')).toBeOnTheScreen();
});

test('a changed price goes to the product that is open, whose page then shows it', async () => {
  server.answers(`${PRODUCTS}/4`, product());
  server.answers(`${PRODUCTS}/4`, product({ price: '7' }), { method: 'PUT' });
  const { moves } = openPage(edit, { id: '4' }, {});
  fireEvent.changeText(await screen.findByLabelText('Price'), '7');
  press('Save');
  await waitFor(() => expect(moves).toEqual([page(4)]));
  // Untouched fields are sent along with the new price.
  expect(sent('PUT')).toMatchObject([{ name: 'Jasmine tea', price: '7', description: 'From the first harvest' }]);
  // The id belongs in the address of the request, not in its body.
  expect(sent('PUT')[0]).not.toHaveProperty('id');
});
