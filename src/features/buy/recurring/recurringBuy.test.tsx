/*
 * Renders the recurring buy pages with their features against a fake server, and checks the texts
 * on screen, the requests sent and the moves asked for. `schedule` and `record` supply the data,
 * and `open` mounts a page, logs a user in and records its moves. Server answers are set before
 * the step that triggers the request. Live changes are simulated by dispatching actions to the
 * store.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import type { Feature } from '@/core/store';
import { setToaster } from '@/core/toast';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { PageLocation } from '@/navigation/location/PageLocation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { openWalletMarket } from '@/testing/wallet';
import CreatePage, { features as createFeatures } from './create';
import { createRecurringBuyScheduleSuccess } from './create/actions';
import DetailsPage, { features as detailsFeatures } from './details';
import EditPage, { features as editFeatures } from './edit';
import ListPage, { features as listFeatures } from './list';
import { onUpdateSchedule } from './list/actions';
import type { RecurringBuyRecord, RecurringBuySchedule } from './records';
import { ownTimeZone } from './timeZone';

/**
 * Written out instead of imported, so a changed path in the code makes these tests fail.
 */
const PATH = '/api/v1/recurring_buy_schedules';

/**
 * By default an ongoing weekly schedule, Mondays at 06:00 in Ho Chi Minh City. `facts` is spread
 * last and so overrides any of it.
 */
const schedule = (facts: Partial<RecurringBuySchedule> = {}): RecurringBuySchedule => ({
  ...{ id: 7, source_coin: 'vnd', destination_coin: 'btc', repeat_source_amount: '200000' },
  ...{ repeat_frequency: 'weekly', day_of_week: 1, hour: 6, time_zone: 'Asia/Ho_Chi_Minh' },
  ...{ scope: 'ongoing', total_source_amount: '0', total_destination_amount: '0', next_run_at_timestamp: 1 },
  ...facts,
});

const record: RecurringBuyRecord = {
  ...{ id: 1, ref: 'RB1', amm_order_ref: 'AMM9', updated_at_timestamp: 1 },
  ...{ source_coin: 'vnd', source_amount: '200000', destination_coin: 'btc', destination_amount: '0.00016' },
};

/**
 * Collects the toasts, so tests can check what the user was told.
 */
const notices: unknown[] = [];
beforeEach(() => {
  // Emptied in place, since the tests and the toaster's callback share this one array.
  notices.length = 0;
  setToaster({ show: message => void notices.push(message), hide: () => {} });
  server.answers('/api/v1/accumulated_price_ladders', {});
  server.answers('/api/v1/order_books', {});
  server.answers('/api/v1/order_book_levels', {});
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  // Sets the minimum to 50,000 VND, which the amounts below are chosen around: 20,000 is too
  // little and 200,000 is enough.
  openWalletMarket({ recurring_buy_min_amounts: { vnd: 50000 } });
});

function open(Page: React.ComponentType<never>, features: Feature[] = [], id?: string) {
  // Filled by `watchMoves` with the payload of each `stateGo`, in order. The location passed to
  // the page is fixed, so a recorded move does not change it.
  const moves: RouteAction[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
  }
  const location = { type: 'root', payload: { id }, query: {}, search: '', pathname: '' };
  const Any = Page as React.ComponentType<object>;
  // Shows the page only once somebody is logged in, so its first effects already run with a user.
  const OwnPage = () => useIsLoggedIn() && <Any {...{ match: { params: { id } } }} />;
  const app = renderApp(
    <PageLocation value={location}>
      <OwnPage />
    </PageLocation>,
    sessionFeature,
    { slices: [locationSlice], routines: { watchMoves } },
    ...features,
  );
  // This login is what mounts the page. The id 3 is also the start of the user's socket channel.
  act(() => void app.store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return { ...app, moves };
}
/**
 * Reads the requests made up to the moment of the call, so a request still to come has to be
 * awaited first.
 */
const sent = (method: string) => server.requests.filter(one => one.method === method);
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a schedule is set up once, its fee in sight, with the hour of its own clock, and its page opens', async () => {
  openSwapMarket({ recurring_buy_min_amounts: { vnd: 50000 } });
  // The fee of 0.003 is what the dialog is checked for later: 200,000 VND × 0.003 = 600 VND.
  const amm_pools = [{ id: 2, token0: 'btc', token1: 'vnd', price: 1_250_000_000, liquidity: 1e9, fee: '0.003' }];
  // The route pays with `token1` (vnd) and receives `token0` (btc), hence `zero_for_one: false`.
  server.answers('/api/v1/amm_pools', { amm_pools, swap_routes: { vnd_btc: [[{ pool_id: 2, zero_for_one: false }]] } });
  // The delayed answer leaves a gap between the confirmation and the saved schedule, so the move
  // has to be awaited.
  server.answers(PATH, schedule(), { method: 'POST', delay: 20 });
  const { moves } = open(CreatePage, createFeatures);
  press('Set up recurring buy');
  expect(await screen.findByText("This can't be empty.")).toBeOnTheScreen();
  const amount = screen.getByTestId('repeat_source_amount');
  // Below the minimum, so the fault changes from an empty field to one that names the 50,000 VND.
  fireEvent.changeText(amount, '20000');
  expect(await screen.findByText('Enter 50,000 VND or more.')).toBeOnTheScreen();
  fireEvent.changeText(amount, '200000');
  choose('Every week');
  // Waits until the fault has gone, so the next press meets a form that is valid again.
  await waitFor(() => expect(screen.queryByText(/or more/)).not.toBeOnTheScreen());
  press('Set up recurring buy');

  const confirm = await screen.findByTestId('dialog-confirm');
  // Neither day nor hour was chosen: Monday is filled in by the form, and 09:00 is its usual hour.
  expect(screen.getByText('Every week: Monday, 09:00')).toBeOnTheScreen();
  expect(within(screen.getByTestId('fee-of-buy')).getByText('600 VND')).toBeOnTheScreen();
  fireEvent.press(confirm);
  // The id comes from the server's answer, as the form has none to offer.
  await waitFor(() => expect(moves).toEqual([{ type: 'root.recurringBuyScheduleDetails', payload: { id: 7 } }]));
  // Compares the whole list of bodies, so a second POST or a leftover `day_of_month` would fail.
  // The key is different each time, so only its type is checked.
  expect(sent('POST').map(({ body }) => body)).toEqual([
    {
      ...{ source_coin: 'vnd', destination_coin: 'btc', repeat_source_amount: '200000' },
      ...{ repeat_frequency: 'weekly', day_of_week: 1, hour: 9, time_zone: ownTimeZone() },
      request_key: expect.any(String),
    },
  ]);
});

test('whoever has gone on to another page is not pulled off it by the schedule that they set up before', () => {
  // A context value of false stands for a page that lies behind another one.
  const Behind = () => (
    <FocusedContext value={false}>
      <CreatePage />
    </FocusedContext>
  );
  const { store, moves } = open(Behind, createFeatures);
  // Dispatches the success directly, as if the answer arrived after the user had gone on; the form
  // need not be filled in.
  act(() => void store.dispatch(createRecurringBuyScheduleSuccess(schedule())));
  expect(moves).toEqual([]);
});

test('a page below the form that changes its schedule loads nothing, which would empty the form', async () => {
  server.answers(`${PATH}/7`, schedule());
  server.answers(`${PATH}/7/records`, { records: [], meta: {} });
  const Behind = () => (
    <FocusedContext value={false}>
      <DetailsPage match={{ params: { id: '7' } } as never} location={{} as never} />
    </FocusedContext>
  );
  // The socket feature is registered along with the page's own, since the test dispatches one of
  // the socket's actions.
  const { store } = open(Behind, [...(detailsFeatures ?? []), socketFeature], '7');
  await screen.findByTestId('recurring-buy-details');
  // Drops the requests of the first load, so the check below sees only what `messagesMissed`
  // causes.
  server.requests.length = 0;
  // The async `act` lets the work that follows the action run before the requests are counted.
  await act(async () => void store.dispatch(messagesMissed()));
  expect(server.requests.filter(({ path }) => path === `${PATH}/7`)).toEqual([]);
});

test('what was entered stays when the server refuses it, and a closed dialog sends nothing', async () => {
  // Refuses the POST alone; the market data that the form needs is still answered.
  server.refuses(PATH, 'Not now.', { method: 'POST' });
  const { moves } = open(CreatePage, createFeatures);
  fireEvent.changeText(screen.getByTestId('repeat_source_amount'), '200000');
  press('Set up recurring buy');
  fireEvent.press(await screen.findByTestId('dialog-cancel'));
  // Checked before the second attempt, as the refused request also counts as sent.
  expect(sent('POST')).toEqual([]);

  press('Set up recurring buy');
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  await waitFor(() => expect(notices).toEqual(['Not now.']));
  // The field groups the digits, so the entered 200000 reads back as 200,000.
  expect(screen.getByTestId('repeat_source_amount')).toHaveDisplayValue('200,000');
  expect(moves).toEqual([]);
});

test('whoever travels reads one clock: that of the place where the schedule was set up', async () => {
  // 06:00 in Kiritimati, where a new day begins first.
  const next_run_at_timestamp = Date.UTC(2027, 0, 3, 16) / 1000;
  // Kiritimati is 14 hours ahead of UTC: 16:00 UTC on 3 January 2027 is 06:00 there on the 4th, a
  // Monday, as the plan says.
  server.answers(`${PATH}/7`, schedule({ time_zone: 'Pacific/Kiritimati', next_run_at_timestamp }));
  // Exactly one week earlier in seconds, hence 28/12/2026 at the same hour.
  const bought = { ...record, updated_at_timestamp: next_run_at_timestamp - 7 * 24 * 3600 };
  server.answers(`${PATH}/7/records`, { records: [bought], meta: {} });
  open(DetailsPage, detailsFeatures, '7');
  // The place in brackets appears because the schedule's zone is not the one the test runs in.
  expect(await screen.findByText('Every week: Monday, 06:00 (Kiritimati)')).toBeOnTheScreen();
  expect(screen.getByText('04/01/2027 06:00')).toBeOnTheScreen();
  // Matches the end of the text alone, since the amount paid stands before the time in the same
  // line.
  expect(await screen.findByText(/28\/12\/2026 06:00$/)).toBeOnTheScreen();
});

test('a schedule that is changed elsewhere keeps its own clock', async () => {
  // A zone unlike the default of `schedule`, so the request shows whether the loaded one was kept.
  server.answers(`${PATH}/7`, schedule({ time_zone: 'America/New_York' }));
  server.answers(`${PATH}/7/edit`, schedule(), { method: 'PUT' });
  open(EditPage, editFeatures, '7');
  expect(await screen.findByText(/New York/)).toBeOnTheScreen();
  // Changes only the frequency. Hour and zone must come through from the loaded schedule, and the
  // day of the month from the form's starting value.
  choose('Every month');
  press('Change recurring buy');
  fireEvent.press(await screen.findByTestId('dialog-confirm'));
  await waitFor(() => expect(sent('PUT')).toHaveLength(1));
  const body = sent('PUT')[0]?.body;
  expect(body).toMatchObject({ id: 7, hour: 6, time_zone: 'America/New_York', day_of_month: 1 });
  // The loaded schedule was weekly with `day_of_week` 1; `planOf` leaves that out once the
  // frequency is monthly.
  expect(body).not.toHaveProperty('day_of_week');
});

test('the list follows what happens: a schedule that was paused leaves those that run', async () => {
  const meta = { current_page: 1, total_pages: 1 };
  // Different coins, so each schedule can be told apart by its coin's name.
  server.answers(PATH, { recurring_buy_schedules: [schedule(), schedule({ id: 8, destination_coin: 'eth' })], meta });
  const { store } = open(ListPage, listFeatures);
  expect(await screen.findByText('Bitcoin')).toBeOnTheScreen();
  expect(server.requests.map(({ path }) => path)).toContain(`${PATH}?page=1&scope=ongoing`);
  // Schedule 7 is now paused while the ongoing list is loaded, so it has to go without a request
  // to the server.
  act(() => void store.dispatch(onUpdateSchedule(schedule({ scope: 'paused' }))));
  expect(screen.queryByText('Bitcoin')).toBeNull();
  expect(screen.getByText('Ethereum')).toBeOnTheScreen();

  // Set before the tab is pressed, because the press starts the load.
  server.answers(PATH, { recurring_buy_schedules: [], meta });
  fireEvent.press(screen.getByTestId('scope-paused'));
  expect(await screen.findByText('No recurring buy is paused.')).toBeOnTheScreen();
  expect(server.requests.at(-1)?.path).toBe(`${PATH}?page=1&scope=paused`);
  // The paused list is loaded and empty on page 1, so a schedule of that scope joins it, with its
  // explanation.
  act(() => void store.dispatch(onUpdateSchedule(schedule({ scope: 'paused', status_explanation: 'Too little VND' }))));
  expect(screen.getByText('Too little VND')).toBeOnTheScreen();
});

// Each row gives the wallet's currency and the number of create buttons expected with it.
test.each([
  ['vnd', 1],
  ['idr', 0],
])('nobody sets up buys from a wallet that does not exist: %s', async (current_currency, buttons) => {
  // Replaces the market of `beforeEach`, so that only the current currency differs between the two
  // runs.
  openWalletMarket({ recurring_buy_enabled: true, current_currency });
  server.answers(PATH, { recurring_buy_schedules: [schedule()], meta: {} });
  open(ListPage, listFeatures);
  expect(await screen.findByText('Bitcoin')).toBeOnTheScreen(); // what runs can still be stopped
  // `queryAll` returns an empty array where `getAll` would throw, so 0 buttons can be checked too.
  // The wait above makes sure the page has been drawn by then.
  expect(screen.queryAllByRole('button', { name: 'Set up recurring buy' })).toHaveLength(buttons);
});

test('a schedule is paused once it is confirmed; what the server refuses can be tried again', async () => {
  server.answers(`${PATH}/7`, schedule());
  server.answers(`${PATH}/7/records`, { records: [record], meta: {} });
  // Refuses the first attempt only; a success replaces this answer further down.
  server.refuses(`${PATH}/7/pause`, 'Try again soon.', { method: 'PUT' });
  const { moves } = open(DetailsPage, detailsFeatures, '7');
  fireEvent.press(await screen.findByText(/^200,000 VND ·/), { nativeEvent: {} });
  // The press leads to the order by `amm_order_ref`, AMM9, and not by the record's own ref, RB1.
  expect(moves).toEqual([{ type: 'root.swapAmmDetails', payload: { ref: 'AMM9' } }]);

  press('Pause');
  // The page has a Pause button as well, so the search is limited to the sheet.
  const sheet = within(await screen.findByTestId('recurring-buy-status'));
  fireEvent.press(sheet.getByRole('button', { name: 'Pause' }));
  await waitFor(() => expect(notices).toEqual(['Try again soon.']));

  server.answers(`${PATH}/7/pause`, schedule({ scope: 'paused', next_run_at_timestamp: null }), { method: 'PUT' });
  // Uses the sheet found earlier, which works only if the refusal left it open.
  fireEvent.press(sheet.getByRole('button', { name: 'Pause' }));
  expect(await screen.findByText('Paused')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Resume' })).toBeOnTheScreen();
  // Success closes the sheet, unlike the refusal before.
  expect(screen.queryByTestId('recurring-buy-status')).toBeNull();
});

test('a question about a schedule goes away when it was changed in another window', async () => {
  server.answers(`${PATH}/7`, schedule());
  server.answers(`${PATH}/7/records`, { records: [], meta: {} });
  const { store } = open(DetailsPage, detailsFeatures, '7');
  await screen.findByText('Running');
  press('Pause');
  await screen.findByTestId('recurring-buy-status');
  // Only the total has changed, not the scope, so the question still applies and stays.
  act(() => void store.dispatch(onUpdateSchedule(schedule({ total_source_amount: '200000' }))));
  expect(screen.getByTestId('recurring-buy-status')).toBeOnTheScreen();
  // Now the scope itself has changed, and a question about pausing no longer fits.
  act(() => void store.dispatch(onUpdateSchedule(schedule({ scope: 'paused' }))));
  await waitFor(() => expect(screen.queryByTestId('recurring-buy-status')).not.toBeOnTheScreen());
});

test('a schedule that buys while its page is open shows it by itself', async () => {
  server.answers(`${PATH}/7`, schedule());
  server.answers(`${PATH}/7/records`, { records: [], meta: {} });
  // Without the socket feature the message dispatched below would have nothing to pass it on.
  const { store } = open(DetailsPage, [...(detailsFeatures ?? []), socketFeature], '7');
  expect(await screen.findByText(/^Nothing bought yet/)).toBeOnTheScreen();

  // Replaced after the first load, so the record can appear only if the page asks again.
  server.answers(`${PATH}/7/records`, { records: [record], meta: {} });
  // Message and schedule share one flat object. The channel starts with 3, the id that `open` logs
  // in with.
  const data = {
    ...{ channel: '3:recurring_buy_schedules_channel', event: 'update' },
    ...schedule({ total_source_amount: '200000', total_destination_amount: '0.00016' }),
  };
  act(() => {
    store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:recurring_buy_schedules_channel:update', data }));
  });
  // The row shows what was paid for the new record, which proves that the history was loaded
  // again.
  expect(await screen.findByText(/^200,000 VND ·/)).toBeOnTheScreen();
});

test('an address without a schedule leads to the list, and the way back does not lead to it again', () => {
  // Opened without an id, so the route's params hold `undefined`.
  const { moves } = open(DetailsPage, detailsFeatures);
  // Nothing is awaited: the move is made while `open` mounts the page, before any request could be
  // answered.
  expect(moves).toEqual([{ type: 'root.recurringBuy', payload: { redirect: true } }]);
});
