/*
 * Runs the order screens against a scripted server and checks what the user reads. An answer is
 * set first, then the page is opened with its own features and a signed-in user, and later answers
 * replace earlier ones in the middle of a test. The last two tests check the status rules without
 * a screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { locationSlice } from '@/core/location';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openWalletMarket } from '@/testing/wallet';
import type { AmmOrder } from '../records';
import OrderPage, { features as orderFeatures } from './detail';
import HistoryPage, { features as historyFeatures } from './history';
import { recentOrdersFeature } from './recent/feature';
import { RecentOrders } from './recent/RecentOrders';
import { getVantorixExpressStatusLocaleKey, isUnfinished, LOOK_AGAIN } from './standing';

const LIST = '/api/v1/amm_orders';
/**
 * The facts come last and so override the defaults. Months count from 0 in Date.UTC, so 3 is
 * April, and the division turns milliseconds into seconds.
 */
const order = (id: number, facts: Partial<AmmOrder> = {}) =>
  ({
    ...{ id, ref: `AMM${id}`, status: 'filled', source_coin: 'vnd', destination_coin: 'btc' },
    ...{ source_amount: '5000000', destination_amount: '0.004', filled_amount: '5000000' },
    ...{ created_at_timestamp: Date.UTC(2024, 3, 20) / 1000, filled_at_timestamp: 0, ...facts },
  }) as AmmOrder;
/**
 * Takes the month as people count it: on(2024, 4) is 15 April. The middle of the month keeps the
 * heading the same in every time zone.
 */
const on = (year: number, month: number) => ({ created_at_timestamp: Date.UTC(year, month - 1, 15) / 1000 });

async function open(page: ReactElement, ...features: NonNullable<typeof historyFeatures>) {
  openWalletMarket();
  const { store } = renderApp(page, { slices: [locationSlice] }, sessionFeature, ...features);
  // Signing in needs the store that rendering creates, so it comes second. Without it RecentOrders
  // would show the promise and no orders.
  await act(async () => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
}

test('the history stands under its months; one that could not be loaded says so and can be asked again', async () => {
  server.refuses(LIST, 'Closed for a moment.');
  await open(<HistoryPage />, ...(historyFeatures ?? []));
  expect(await screen.findByText('Closed for a moment.')).toBeOnTheScreen();
  // A failed load must not pass for a history without orders.
  expect(screen.queryByTestId('vantorix-express-history-no-order')).toBeNull();

  // Two orders share April 2024, so four orders give three headings. March stands twice because
  // the year counts too.
  const amm_orders = [order(4, on(2024, 4)), order(3, on(2024, 4)), order(2, on(2024, 3)), order(1, on(2023, 3))];
  server.answers(LIST, { amm_orders, meta: { current_page: 1, total_pages: 1 } });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  await waitFor(() => expect(screen.getAllByTestId('vantorix-express-order')).toHaveLength(4));
  const months = screen.getAllByText(/^\w+, \d{4}$/).map(one => one.props.children);
  expect(months).toEqual(['April, 2024', 'March, 2024', 'March, 2023']);
  // Page 1 is the routine's default, 10 is PER_PAGE, and %5B%5D is the encoded pair of brackets
  // that marks a list.
  expect(server.requests.at(-1)?.path).toBe(`${LIST}?page=1&per_page=10&sources%5B%5D=vantorix_express`);
});

test('a running order is asked after until it is done, and a broken line takes nothing from the screen', async () => {
  jest.useFakeTimers();
  // Moves the clock by one full interval of 30,000 ms, enough for one more look.
  const later = () => act(() => jest.advanceTimersByTimeAsync(LOOK_AGAIN));
  const asked = () => server.requests.length;
  // Four orders come back and three are shown. Order 9 is under way and among the three, which
  // keeps the interval running.
  server.answers(LIST, { amm_orders: [order(9, { status: 'executing' }), order(8), order(7), order(6)] });
  await open(<RecentOrders />, recentOrdersFeature);
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(screen.getAllByTestId('vantorix-express-order')).toHaveLength(3);
  expect(screen.getByRole('button', { name: 'View all' })).toBeOnTheScreen();

  // The next look fails, but the slice keeps the old rows on failure, so order 9 must still read
  // as in progress.
  server.isAway();
  await later();
  expect(screen.getByText('In progress')).toBeOnTheScreen();
  // The fourth only says that there are more.
  server.answers(LIST, { amm_orders: [order(9), order(8), order(7), order(6, { status: 'executing' })] });
  await later();
  expect(screen.queryByText('In progress')).toBeNull();
  // Order 9 is filled by now. Order 6 is executing but is cut off from the three shown, so another
  // interval must send no request.
  const before = asked();
  await later();
  expect(asked()).toBe(before);
  // The tests below wait for answers in real time and would inherit the fake clock.
  jest.useRealTimers();
});

test('the page of an order shows what its address names, and nothing of the order before', async () => {
  // The reference lives in state, so pressing Next gives the same mounted page a new address
  // instead of mounting a fresh one.
  const Page = () => {
    const [orderRef, setRef] = useState('AMM1');
    return (
      <>
        <Text onPress={() => setRef('AMM2')}>Next</Text>
        <OrderPage match={{ params: { orderRef } } as never} location={{} as never} />
      </>
    );
  };
  server.answers(`${LIST}/AMM1`, order(1));
  server.refuses(`${LIST}/AMM2`, "We couldn't find this order.", { status: 404 });
  await open(<Page />, ...(orderFeatures ?? []));
  expect(await screen.findByText('0.004 BTC')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Next'));
  // Checked right after the press, without waiting: the old amount must be gone before the answer
  // for AMM2 is there.
  expect(screen.queryByText('0.004 BTC')).toBeNull();
  expect(await screen.findByText("We couldn't find this order.")).toBeOnTheScreen();
});

test('the page of an order that came to nothing says where its money is', async () => {
  // The source coin is vnd, so the money to be returned is VND, and there is no amount of coins to
  // show.
  server.answers(`${LIST}/AMM1`, order(1, { status: 'rejected', destination_amount: null }));
  await open(
    <OrderPage match={{ params: { orderRef: 'AMM1' } } as never} location={{} as never} />,
    ...(orderFeatures ?? []),
  );
  expect(await screen.findByText('Your VND is back in your wallet.')).toBeOnTheScreen();
});

test.each([
  ['filled', 'status_processed'],
  ['verifying', 'status_processing'],
  ['cancelled', 'status_cancelled'],
  ['rejected', 'status_unknown'],
  [undefined, 'status_unknown'],
])('an order that is %s reads "%s"', (status, key) => {
  // A rejected order has no entry in the table of words, so it ends at the same fallback as a
  // missing status.
  expect(getVantorixExpressStatusLocaleKey(status)).toBe(key);
});

test('nothing more happens to an order that was refused', () => {
  // Of the four statuses the filter drops the three final ones, which leaves pending.
  expect((['pending', 'filled', 'cancelled', 'rejected'] as const).filter(status => isUnfinished({ status }))).toEqual([
    'pending',
  ]);
});
