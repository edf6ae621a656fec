/*
 * Runs the history against a fake server, with the real store, session, socket and wallet
 * features. Each test sets the server's answer first and then causes a load by opening, by a
 * socket message, by a cancel or by a switch of kind. It then checks the rows on screen and, where
 * it matters, how many requests went out.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { updateUrlQuery } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import type { CoinGift, CoinWithdrawal } from '../../../coin/withdrawal/records';
import { reloadBalances } from '../../wallets/actions';
import { walletsFeature } from '../../wallets/feature';
import { CoinWithdrawalHistory } from './CoinWithdrawalHistory';
import { coinWithdrawalHistoryFeature } from './feature';

/**
 * The id is also the amount and the end of the address, so rows can be told apart by their text:
 * withdrawal(8) reads "8.00 USDT" and its address shortens to "T9yD14…KHx8".
 */
const withdrawal = (id: number, facts: Partial<CoinWithdrawal> = {}): CoinWithdrawal => ({
  id,
  coin_currency: 'usdt',
  coin_amount: `${id}`,
  withdrawal_fee: '1',
  withdrawal_type: 'withdraw_to_wallet',
  coin_address: `T9yD14Nj9j7xAB4dbGeiX9h8unkKHx${id}`,
  status: 'approved',
  created_at_timestamp: 1_800_000_000,
  processed_at_timestamp: 1_800_000_090,
  ...facts,
});
const list = (...coin_withdrawals: CoinWithdrawal[]) => ({
  coin_withdrawals,
  meta: { current_page: 1, total_pages: 1 },
});
const PATH = '/api/v1/coin_withdrawals';

/**
 * Holds the history back until somebody is logged in, because the routine builds its channel names
 * from the user id at the moment it subscribes.
 */
const OwnWithdrawals = () => useIsLoggedIn() && <CoinWithdrawalHistory coinCurrency="usdt" />;

function open() {
  openWalletMarket();
  const { store } = renderApp(
    <OwnWithdrawals />,
    sessionFeature,
    socketFeature,
    walletsFeature,
    coinWithdrawalHistoryFeature,
    {
      slices: [locationSlice],
    },
  );
  // The query is set before the user, so the history type is already chosen when the login lets
  // the history mount.
  act(() => {
    updateUrlQuery(locationSlice.select(store.getState()), 'historyType', 'withdrawal');
    store.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
  });
  // Plays a socket message for user 3. Channel and event travel inside the data too, as the
  // routine strips them off to get at the record.
  const changes = (one: CoinWithdrawal) => {
    const [channel, event] = ['3:coin_withdrawals', 'updated'];
    const data = { ...one, channel, event };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:${event}`, data })));
  };
  return { store, changes };
}
const amounts = () => screen.getAllByText(/ USDT$/).map(one => one.props.children);
/**
 * Matches by the start of the path, so queries and deeper paths count as well: asking for the list
 * path also finds its cancel requests.
 */
const asked = (path: string) => server.requests.filter(one => one.path.startsWith(path));

test('what changes stays in its place, what is new comes in, and a cut line leaves nothing out', async () => {
  server.answers(PATH, list(withdrawal(8, { status: 'pending' }), withdrawal(5)));
  const { store, changes } = open();
  await screen.findByText('Being sent');
  changes(withdrawal(8));
  expect(screen.queryByText('Being sent')).toBeNull();
  // This one is in another coin than the open list, so it is dropped: there is still just the
  // first request.
  changes(withdrawal(6, { coin_currency: 'btc' }));
  expect(asked(PATH)).toHaveLength(1);

  // Id 9 is not among the rows, so the whole page is asked for again. The answer has to be in
  // place before the message arrives.
  server.answers(PATH, list(withdrawal(9), withdrawal(8), withdrawal(5)));
  changes(withdrawal(9));
  await waitFor(() => expect(amounts()).toEqual(['9.00 USDT', '8.00 USDT', '5.00 USDT']));

  // The new answer has two rows, so three rows right after the dispatch can only be the old ones.
  server.answers(PATH, list(withdrawal(10), withdrawal(9)));
  act(() => void store.dispatch(messagesMissed()));
  expect(amounts()).toHaveLength(3); // the rows stay while they are loaded anew
  await waitFor(() => expect(amounts()).toEqual(['10.00 USDT', '9.00 USDT']));
});

test('whoever pulls the wallet down has its open history loaded anew', async () => {
  server.answers(PATH, list(withdrawal(8)));
  const { store } = open();
  await screen.findByText('8.00 USDT');
  server.answers(PATH, list(withdrawal(9)));
  act(() => void store.dispatch(reloadBalances({ currency: 'usdt' })));
  expect(await screen.findByText('9.00 USDT')).toBeOnTheScreen();
});

test('a withdrawal that has not left is taken back once, and shows how it stands even if that was refused', async () => {
  // An unconfirmed withdrawal with a confirmation id is the case in which both buttons show.
  server.answers(PATH, list(withdrawal(8, { status: 'unconfirmed', action_confirmation_id: 4 })));
  open();
  const cancel = await screen.findByRole('button', { name: 'Cancel' });
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeOnTheScreen();
  // The cancel is refused, yet the list is loaded again afterwards. The second answer says
  // approved, which is why "Sent" appears and Cancel goes away.
  server.refuses(`${PATH}/8/cancel`, 'Too late.', { method: 'POST' });
  server.answers(PATH, list(withdrawal(8)));
  fireEvent.press(cancel);
  const confirm = screen.getByTestId('dialog-confirm');
  fireEvent.press(confirm);
  // The button was looked up once and is pressed twice, like a quick double tap; one request is
  // expected all the same.
  fireEvent.press(confirm);
  expect(await screen.findByText('Sent')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  expect(asked(`${PATH}/8/cancel`)).toHaveLength(1);
});

test('gifts have a list of their own, and come as a file of their own', async () => {
  server.answers(PATH, list(withdrawal(8)));
  // The gift has the same id as the withdrawal, 8, so a mix-up of the two lists would show.
  const gift = { ...withdrawal(8), withdrawal_type: 'lucky_money', receiver_username: 'hoa', status: 'received' };
  const coin_gifts = [gift as unknown as CoinGift];
  server.answers('/api/v1/coin_gifts', { coin_gifts, meta: { current_page: 1, total_pages: 1 } });
  server.answers('/api/v1/coin_gifts/download', true, { method: 'POST' });
  open();
  await screen.findByText('To T9yD14…KHx8');
  fireEvent.press(screen.getByRole('radio', { name: 'Gifts' }));
  expect(await screen.findByText('To hoa')).toBeOnTheScreen();
  expect(screen.queryByText('To T9yD14…KHx8')).toBeNull();
  // Checked before the download, whose path starts the same way and would be counted here too.
  expect(asked('/api/v1/coin_gifts').map(({ path }) => path)).toEqual(['/api/v1/coin_gifts?coin_currency=usdt&page=1']);

  fireEvent.press(screen.getByRole('button', { name: 'Download' }));
  fireEvent.press(screen.getByText(/Only completed/));
  expect(await screen.findByText(/to your email/)).toBeOnTheScreen();
  // A completed gift is asked for as "received", and the chosen kind shows in the path, not in the
  // body.
  expect(asked('/api/v1/coin_gifts/download')[0]?.body).toEqual({ status: 'received' });
});
