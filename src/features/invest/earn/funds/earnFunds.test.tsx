import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { accountsFeature } from '@/core/accounts';
import { assignNewAccount } from '@/core/accounts/actions';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, openWalletMarket } from '@/testing/wallet';
import { earnHoldingChanged } from '../fund-money/actions';
import EarnLanding, { features } from '.';

const fund = { id: 1, name: 'Steady', coin_currency: 'usdt', current_user_asset_value: '10.05' };
const meta = { current_page: 1, total_pages: 1 };
const holds = (value: string) =>
  server.answers('/api/v1/earn_funds?page=1', {
    earn_funds: [{ ...fund, current_user_asset_value: value }],
    meta,
  });

async function open({ signedIn = true } = {}) {
  openWalletMarket();
  holds('10.05');
  const account = coinAccount('usdt', '50');
  server.answers('/api/v1/coin_accounts/me?coin_currency=usdt&coin_layer=', account);
  const core = [sessionFeature, socketFeature, accountsFeature, { slices: [locationSlice] }];
  const { store } = renderApp(<EarnLanding />, ...core, ...features);
  if (signedIn)
    act(() => {
      store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
      store.dispatch(assignNewAccount({ account }));
    });
  fireEvent.press(await screen.findByRole('button', { name: /^Steady/ }));
  return store;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const enter = async (text: string) => {
  fireEvent.changeText(screen.getByTestId('coinAmount'), text);
  await act(async () => fireEvent.press(within(screen.getByTestId('fund-amount')).getByTestId('dialog-confirm')));
};
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

test.each([
  ['Withdraw: Steady', '', 'Enter more than 0.'],
  ['Withdraw: Steady', '10.06', 'Enter 10.05 USDT or less.'],
  ['Deposit: Steady', '50.01', 'Enter 50.00 USDT or less.'],
])('%s of "%s" is not possible', async (way, amount, message) => {
  await open();
  press(way);
  await enter(amount);
  expect(screen.getByText(message)).toBeOnTheScreen();
});

test('all of it can be taken out: asked once more, sent once, and shown when it has happened', async () => {
  server.answers('/api/v1/earn_withdrawals', true, { method: 'POST' });
  const store = await open();
  press('Withdraw: Steady');
  await enter('10.05');
  expect(screen.getByTestId('confirm-fund-money')).toHaveTextContent(/withdrawing 10\.05 USDT from Steady/);
  fireEvent.press(screen.getByTestId('dialog-cancel'));
  expect(sent()).toEqual([]);

  press('Withdraw: Steady');
  expect(screen.getByTestId('coinAmount')).toHaveProp('value', '');
  await enter('10.05');
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(sent()).toMatchObject([{ earnFundId: 1, coinAmount: '10.05' }]));

  expect(screen.getByTestId('holding-1')).toHaveTextContent('10.05 USDT');
  holds('0');
  const data = { channel: '3:earn_withdrawals_channel', event: 'update', id: 1, status: 'processed' };
  act(
    () =>
      void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:earn_withdrawals_channel:update', data })),
  );
  await waitFor(() => expect(screen.getByTestId('holding-1')).toHaveTextContent('0 USDT'));
});

test('what a fund has earned by now can be taken out; news that do not come take nothing away', async () => {
  const store = await open();
  holds('10.07');
  press('Withdraw: Steady');
  const dialog = () => screen.getByTestId('fund-amount');
  await waitFor(() => expect(dialog()).toHaveTextContent(/Maximum: 10\.07 USDT/));
  server.isAway();
  await act(async () => void store.dispatch(earnHoldingChanged()));
  expect(dialog()).toHaveTextContent(/Maximum: 10\.07 USDT/);
});

test('a stranger reads the figures, unknown ones as such, and can only log in', async () => {
  await open({ signedIn: false });
  expect(screen.getAllByText('--')).toHaveLength(4);
  expect(screen.getByRole('button', { name: 'Log in or create account' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^(Deposit|Withdraw)/ })).toBeNull();
});
