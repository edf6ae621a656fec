import { act, screen } from '@testing-library/react-native';
import { socketMessageReceived } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { charge } from '../payment/example';
import * as details from '.';

test('the payment of the address is shown, and says by itself when the money is there', async () => {
  const path = '/api/v1/merchant/merchant_charges';
  const second = charge({ id: 8, ref: 'CAKE8', payer_username: 'arjun', description: 'A cake' });
  server.answers(`${path}/7`, charge({ description: 'A pot of tea' }));
  server.answers(`${path}/8`, second, { delay: 20 });
  const { store, turnTo } = openPage(details, { id: '7' }, {});
  expect(await screen.findByText('A pot of tea')).toBeOnTheScreen();
  turnTo({ id: '8' });
  expect(screen.queryByText('A pot of tea')).toBeNull();
  expect(await screen.findByText('A cake')).toBeOnTheScreen();

  const channel = '3:merchant_charges';
  for (const merchant_charge of [charge({ status: 'cancelled' }), { ...second, status: 'completed' }])
    act(() => {
      const data = { channel, event: 'updated', merchant_charge };
      store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data }));
    });
  expect(screen.getByTestId('charge-status')).toHaveTextContent('Done');
  expect(screen.getByText('A cake')).toBeOnTheScreen();
});
