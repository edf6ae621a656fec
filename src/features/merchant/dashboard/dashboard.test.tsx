import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { socketMessageReceived } from '@/core/socket';
import { onScreen } from '@/testing/onScreen';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { charge } from '../payment/example';
import type { MerchantCharge } from '../payment/records';
import { product } from '../products/example';
import * as dashboard from '.';

const CHARGES = '/api/v1/merchant/merchant_charges';
const PRODUCTS = '/api/v1/merchant/merchant_products';
const merchant = { allowed_payment_gateway_features: ['product', 'view_payment', 'charge', 'product'] };
const meta = { current_page: 1, per_page: 10, total_pages: 1 };
const sold = (facts: Partial<MerchantCharge> = {}) => charge({ payer_username: 'arjun', ...facts });
const rows = () => screen.queryAllByTestId(/^charge-[A-Z]/).map(one => one.props.testID.slice('charge-'.length));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('a payment stands in the list as soon as a customer begins it, and then says that the money is there', async () => {
  server.answers(CHARGES, { merchant_charges: [sold()], meta });
  const { store } = openPage(dashboard, { category: 'payment' }, merchant);
  await waitFor(() => expect(rows()).toEqual(['TEA7']));
  const hear = (news: MerchantCharge) => {
    const channel = '3:merchant_charges';
    const data = { channel, event: 'updated', merchant_charge: news };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  const later = { created_at_timestamp: sold().created_at_timestamp + 60 };
  hear(sold({ ref: 'NEW', ...later }));
  hear(sold({ ref: 'OLD', created_at_timestamp: 1 })); // stands on another page
  hear(charge({ ref: 'OWN', ...later })); // the merchant pays somebody else
  expect(rows()).toEqual(['NEW', 'TEA7']);
  hear(sold({ ref: 'NEW', status: 'completed', ...later }));
  expect(screen.getByTestId('charge-NEW')).toHaveTextContent(/Done/);
});

test('payments of another time never fill the list that was chosen last', async () => {
  server.answers(`${CHARGES}?timeline=7d&page=1&per_page=10`, { merchant_charges: [sold()], meta }, { delay: 60 });
  server.answers(`${CHARGES}?timeline=90d&page=1&per_page=10`, { merchant_charges: [sold({ ref: 'OLD' })], meta });
  openPage(dashboard, { category: 'payment' }, merchant);
  fireEvent.press(screen.getByRole('radio', { name: '90 days' }));
  await waitFor(() => expect(rows()).toEqual(['OLD']));
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(rows()).toEqual(['OLD']);
});

test('a list that could not be loaded is no empty shop, and a refused file says why', async () => {
  server.refuses(CHARGES, 'Not now.');
  server.refuses(`${CHARGES}/download`, 'Too many files today.');
  const { notices } = openPage(dashboard, { category: 'payment' }, merchant);
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
  expect(screen.queryByText('No payments here yet.')).toBeNull();
  press('Download');
  await waitFor(() => expect(notices).toEqual(['Too many files today.']));

  server.answers(CHARGES, { merchant_charges: [], meta });
  press('Try again');
  expect(await screen.findByText('No payments here yet.')).toBeOnTheScreen();
});

test('a product that was changed above the list is there when its merchant comes back', async () => {
  server.answers(PRODUCTS, { merchant_products: [product()], meta });
  const { turnTo } = openPage(onScreen(dashboard), { category: 'product' }, merchant);
  expect(await screen.findByText('Jasmine tea')).toBeOnTheScreen();
  turnTo({ category: 'product', isCovered: true });
  server.answers(PRODUCTS, { merchant_products: [product({ name: 'Green tea' })], meta });
  turnTo({ category: 'product' });
  expect(await screen.findByText('Green tea')).toBeOnTheScreen();
});

test('the lists follow the rights of the merchant, and lead to what stands in them', async () => {
  server.answers(PRODUCTS, { merchant_products: [product()], meta });
  const { moves } = openPage(dashboard, { category: 'product' }, merchant);
  fireEvent.press(await screen.findByText('Jasmine tea'));
  press('New product');
  const pills = screen.getAllByText(/^(Payments|Products)$/).map(one => one.props.children);
  expect(pills.slice(0, 2)).toEqual(['Products', 'Payments']);
  fireEvent.press(screen.getByText('Payments'));
  expect(moves).toEqual([
    { type: 'root.merchantProductDetails', payload: { id: 4 } },
    { type: 'root.merchantProductCreate' },
    { type: 'root.merchantDashboard', payload: { category: 'payment' } },
  ]);
});
