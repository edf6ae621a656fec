/*
 * Runs the real form feature in a rendered app, with a made-up market, fake timers and the mocked
 * device storage, and checks what the state, the address and the device hold afterwards. Each test
 * opens the form through open(), dispatches actions as the screen would, and moves the clock by
 * hand, since a quote only comes after a pause of 200 ms. Prices are built so that one BTC is
 * worth about 50,000 USDT, which the expected amounts rest on.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { assignAllNewCoinAccounts, assignNewAccount } from '@/core/accounts/actions';
import { accountManagerSlice } from '@/core/accounts/slice';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { updateAmmPoolStates } from '@/core/market/actions';
import { ammPoolStatesSlice } from '@/core/market/slices';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { reinitializeReducers } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { openSwapMarket, setPoolPrice } from '@/testing/swapMarket';
import { coinAccount, fiatAccount } from '@/testing/wallet';
import {
  FormQuote,
  selectSwapFormError,
  selectSwapFormState,
  selectSwapQuoteStatus,
  swapFormFeature,
  useNextUser,
} from '.';
import {
  addUpMirvalo,
  clearMirvalo,
  initSwapFormStatus,
  setSourceCoinFromDialog,
  setSwapFormCalculatedData,
  setSwapFormDestinationCoin,
  setSwapFormInputTouched,
  setSwapFormInputValues,
  setSwapFormLastAmountInputName,
  setSwapFormOrderType,
  swapFormRequestSwapCoinAction,
  validateSlippageTolerance,
} from './actions';

// The website, whose address says what the form shows.
jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target'), isNativeApp: false }));

/**
 * One token0 is worth 50,000 USDT and one token1 is worth 2; the tests that use this put btc and
 * kovra there.
 */
const dollars = { token0_exchange_rate: '50000', token1_exchange_rate: '2' };
/**
 * The key under which the device keeps the form. Tests write to it to play an earlier visit.
 */
const KEPT = 'CURRENT_SWAP_PAGE_STATE_LOCAL_STORAGE_KEY';

/**
 * Renders nothing to look at for these tests; it is there so that quotes are made and a change of
 * user is noticed while the form is open.
 */
function OpenForm() {
  useNextUser();
  return <FormQuote />;
}

/**
 * Opens the form with the given address parameters and returns the tools of a test. What "went"
 * collects are the moves to another address, each as a pair of payload and query.
 */
async function open(params: object = {}) {
  const went: unknown[] = [];
  const watchMoves = function* () {
    yield* takeEvery(stateGo, ({ payload }) => void went.push([payload.payload, payload.query]));
  };
  const slices = [locationSlice, currentUserSlice, accountManagerSlice, ammPoolStatesSlice];
  const { store } = renderApp(<OpenForm />, swapFormFeature, { slices, routines: { watchMoves } });
  // Each action gets its own act, so the sagas it starts have run as far as they can before the
  // next one is dispatched.
  const put = async (...actions: { type: string; payload: unknown }[]) => {
    for (const action of actions) await act(async () => void store.dispatch(action));
  };
  // This has to come before the opening: navigateWith leaves the address alone unless the mode is
  // "swap".
  await put(locationChanged({ ...locationSlice.select({}), payload: { mode: 'swap' } }));
  await put(initSwapFormStatus({ params: { mode: 'swap', ...params } }));
  const form = () => selectSwapFormState(store.getState());
  // Inside act, because a timer that fires may start a quote and render anew.
  const wait = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
  const status = () => selectSwapQuoteStatus(store.getState());
  const error = (name: Parameters<typeof selectSwapFormError>[1]) => selectSwapFormError(store.getState(), name);
  return { put, form, wait, status, error, went };
}

beforeEach(async () => {
  jest.useFakeTimers();
  openSwapMarket();
  // Otherwise the pair kept by one test would be found by the next one's empty address.
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('what an amount brings is there 200 ms after the last key, and follows the market', async () => {
  const { put, form, wait, status } = await open();
  expect(form()).toMatchObject({ sourceCoin: 'btc', destinationCoin: 'usdt', orderType: 'market', loaded: true });
  // Every key starts the pause again. When the status is read below, 300 ms have passed since
  // "0.1" but only 100 since "0.100", so there is no result yet.
  for (const sourceAmount of ['0', '0.', '0.1', '0.10', '0.100']) {
    await put(setSwapFormInputValues({ sourceAmount }));
    await wait(100);
  }
  expect([status(), form().inputValues.destinationAmount]).toEqual(['waiting', undefined]);
  await wait(100);
  expect(status()).toBe('ready');
  expect(form()).toMatchObject({ swapEngine: 'amm', priceImpact: expect.any(Number) });
  // 0.1 BTC at 50,000 would be 5000; the pool gives about 15 less.
  expect(Number(form().inputValues.destinationAmount)).toBeCloseTo(4985, 0);

  // It moves more often than the form waits, and is heard all the same.
  for (let price = 50_100; price <= 51_000; price += 100) {
    // Ten moves, 50 ms apart. If each of them restarted the pause of 200 ms, no new quote would
    // come before the loop ends.
    setPoolPrice(price);
    await wait(50);
  }
  // At the last price 0.1 BTC is 5100 before what the pool takes. More than 5050 needs a price
  // above 50,600, so a quote from the first moves is not enough.
  expect(Number(form().inputValues.destinationAmount)).toBeGreaterThan(5050);
});

test('a typed destination says what has to be paid; an emptied one, or one beyond the pools, leaves no old amount', async () => {
  const { put, form, wait, status } = await open();
  // The name of the field goes first: it decides which amount is taken as typed and which one is
  // calculated.
  await put(setSwapFormLastAmountInputName('destinationAmount'), setSwapFormInputValues({ destinationAmount: '4985' }));
  await wait(200);
  expect(Number(form().inputValues.sourceAmount)).toBeCloseTo(0.1, 3);
  // No pool holds that much, so the source is emptied; the 0.1 from before would look like the
  // price of it.
  await put(setSwapFormInputValues({ destinationAmount: '1e30' }));
  await wait(200);
  expect([status(), form().inputValues.sourceAmount]).toEqual(['unavailable', '']);
  await put(setSwapFormInputValues({ destinationAmount: '' }));
  await wait(200);
  expect([status(), form().inputValues.sourceAmount]).toEqual(['empty', '']);
});

test('what was wrong with an amount ends with the next one, also when it follows from the other', async () => {
  const { put, wait, error } = await open();
  // Here one USDT is worth exactly 1, unlike token1 in the rates at the top, so a destination
  // amount is also roughly its value.
  const dollars = { token0_exchange_rate: '50000', token1_exchange_rate: '1' };
  await put(updateAmmPoolStates({ poolStates: { 1: { id: 1, token0: 'btc', token1: 'usdt', ...dollars } } }));
  await put(setSwapFormLastAmountInputName('destinationAmount'));
  // The source that follows from 0.01 USDT is worth less than the minimum of 0.1, the one that
  // follows from 100 is not. The second round shows that the first message goes away.
  for (const [destinationAmount, fault] of [
    ['0.01', /to swap\. Yours is worth/],
    ['100', /^$/],
  ] as const) {
    await put(setSwapFormInputValues({ destinationAmount }));
    await wait(200);
    expect(error('sourceAmount') ?? '').toMatch(fault);
  }
});

test('a quote that comes late changes neither another amount nor another pair', async () => {
  const { put, form, wait, status } = await open();
  await put(setSwapFormInputValues({ sourceAmount: '1' }));
  await wait(200);
  // The whole form after a finished quote is kept, to be sent again later as an answer that
  // arrives too late.
  const { quotedFor, ...figures } = form();
  const late = { ...figures, quotedFor, inputValues: { destinationAmount: '7' } };
  // The late answer belongs to the amount 1, while the field says 2. Its 7 must not appear; the
  // earlier result stays until the new quote comes.
  await put(setSwapFormInputValues({ sourceAmount: '2' }), setSwapFormCalculatedData(late as never));
  expect([status(), form().inputValues.destinationAmount]).toEqual(['waiting', figures.inputValues.destinationAmount]);

  // The amount is 1 again, so that only the pair differs from what the late quote was made for.
  await put(setSwapFormInputValues({ sourceAmount: '1' }), setSwapFormDestinationCoin('eth'));
  await put(setSwapFormCalculatedData(late as never));
  // Compared as a whole: the old destination amount has gone with the old pair, and the 7 has not
  // taken its place.
  expect(form().inputValues).toEqual({ sourceAmount: '1' });
});

test('turned round, what would have been got is paid, and the address says so; twice in a hurry loses nothing', async () => {
  const { put, form, wait, went } = await open();
  await put(setSwapFormLastAmountInputName('destinationAmount'), setSwapFormInputValues({ destinationAmount: '100' }));
  await wait(200);
  await put(swapFormRequestSwapCoinAction());
  expect(form()).toMatchObject({ sourceCoin: 'usdt', destinationCoin: 'btc', inputValues: { sourceAmount: '100' } });
  // The coins stand in the payload, and navigateWith takes them out of the query, which leaves it
  // empty here.
  expect(went.at(-1)).toEqual([
    {
      ...{ mode: 'swap', currency: 'usdt', destinationCurrency: 'btc' },
      ...{ noScrollTop: true, redirect: true, skipReloadRoutine: true },
    },
    {},
  ]);
  expect(JSON.parse((await AsyncStorage.getItem(KEPT)) ?? '')).toMatchObject({ inputValues: { sourceAmount: '100' } });

  // No time has passed since the first turn, so its quote is still waiting. The amount is then
  // calculated from the market on the spot: 100 USDT at 50,000 are about 0.002 BTC.
  await put(swapFormRequestSwapCoinAction());
  expect(form()).toMatchObject({ sourceCoin: 'btc', destinationCoin: 'usdt' });
  expect(Number(form().inputValues.sourceAmount)).toBeCloseTo(0.002, 4);
});

test.each([
  ['nothing: what was done last', {}, { sourceCoin: 'eth', destinationCoin: 'usdt', orderType: 'limit' }],
  ['where it comes from: the usual pair', { backPage: 'wallet' }, { sourceCoin: 'btc', orderType: 'market' }],
  ['a coin', { currency: 'USDT' }, { sourceCoin: 'usdt', destinationCoin: 'btc', orderType: 'market' }],
  ['a coin that nobody swaps', { currency: 'foo' }, { sourceCoin: null, destinationCoin: 'usdt' }],
  [
    'an amount',
    { sourceAmount: '0.5' },
    { inputValues: { sourceAmount: '0.5' }, inputTouched: { sourceAmount: true } },
  ],
  ['more digits than the coin has', { sourceAmount: '0.123456789' }, { inputValues: { sourceAmount: '0.12345678' } }],
  ['less than nothing', { sourceAmount: '-5' }, { inputValues: {}, inputTouched: { sourceAmount: false } }],
  ['an amount that is none', { sourceAmount: '<b>' }, { inputValues: {}, inputTouched: { sourceAmount: false } }],
])('the form begins with what its address says: %s', async (_, params, expected) => {
  // The device keeps the same pair in every row. Only the row with an empty address may show it; a
  // single parameter, even just where the user came from, is enough to leave it aside.
  await AsyncStorage.setItem(KEPT, '{"sourceCoin":"eth","destinationCoin":"usdt","orderType":"limit"}');
  const { form } = await open(params);
  expect(form()).toMatchObject(expected);
});

test('the form opens whatever the device kept of it', async () => {
  // The text breaks off in the middle, so it cannot be parsed. The form then opens with the usual
  // pair as if nothing had been kept.
  await AsyncStorage.setItem(KEPT, '{"sourceCoin":"eth');
  const { form } = await open();
  expect(form()).toMatchObject({ sourceCoin: 'btc', loaded: true });
});

test('a kept pair of one coin twice gets another source', async () => {
  await AsyncStorage.setItem(KEPT, '{"sourceCoin":"btc","destinationCoin":"btc"}');
  const { form } = await open();
  // Had the destination been replaced instead, the form would show btc to usdt.
  expect(form()).toMatchObject({ sourceCoin: 'usdt', destinationCoin: 'btc' });
});

test('whoever comes after a logout finds the pair in the open form, and no amount of somebody else', async () => {
  const { put, form, wait } = await open({ currency: 'usdt' });
  // The user comes first, so that the amount is later kept under the id 3.
  await put(setCurrentUser({ id: 3, username: 'linh' }), setSwapFormInputValues({ sourceAmount: '5000' }));
  await wait(200);
  // Turning the pair writes the amount to the device; the second action then resets the state as a
  // logout does.
  await put(swapFormRequestSwapCoinAction(), reinitializeReducers());
  // Lets the reopening that the logout set off come to its end.
  await wait(0);
  expect(form()).toMatchObject({ sourceCoin: 'btc', destinationCoin: 'usdt', inputValues: {}, loaded: true });
  // The form is not the only place to look: an amount left in the storage could come back at a
  // later opening.
  expect(await AsyncStorage.getItem(KEPT)).not.toContain('sourceAmount');
});

test.each([
  ['comes back to them', 3, '5000'],
  ['is nothing for somebody else, wherever they signed out', 7, undefined],
])('the amount that the device kept of a user %s', async (_, userId, sourceAmount) => {
  // The form is opened before the storage is filled, because opening writes to the same key and
  // would replace what the test puts there.
  const { put, form } = await open();
  const kept = { sourceCoin: 'usdt', destinationCoin: 'btc', inputValues: { sourceAmount: '5000' }, userId };
  await AsyncStorage.setItem(KEPT, JSON.stringify(kept));
  // The user has to be known before the second opening, which compares their id with the kept one:
  // 3 gets the 5000 back, 7 does not match. The pair is restored in both rows.
  await put(setCurrentUser({ id: 3, username: 'linh' }), initSwapFormStatus({ params: { mode: 'swap' } }));
  expect([form().sourceCoin, form().inputValues.sourceAmount]).toEqual(['usdt', sourceAmount]);
});

test('nobody begins with a limit order where there are none', async () => {
  // Takes the place of the market from beforeEach, with limit orders switched off. The address
  // asks for one all the same and gets a market order.
  openSwapMarket({ limit_order_published: false });
  const { form } = await open({ orderType: 'limit' });
  expect(form().orderType).toBe('market');
});

test('a limit price begins with the market, is the user’s own once touched, and ends with its pair', async () => {
  const { put, form, wait } = await open();
  await put(setSwapFormOrderType('limit'));
  // With -1 digits the price may be up to 5 away from 50,000.
  expect(Number(form().inputValues.limitPrice)).toBeCloseTo(50_000, -1);
  // The touched mark is set by hand, since the value alone does not make a price the user's own.
  await put(
    setSwapFormInputTouched({ limitPrice: true }),
    setSwapFormInputValues({ limitPrice: '40000', sourceAmount: '1' }),
  );
  await wait(200);
  // 1 BTC at the limit of 40,000 brings 40,000 less 100. The market's 50,000 plays no part in it.
  expect(form().inputValues.destinationAmount).toBe('39900');
  // 40,000 lies 20 percent below the market's 50,000.
  expect(form().badLimitPricePercentage).toBeCloseTo(20, 1);

  // Choosing "limit" again asks for the market's price once more, but the touched mark turns the
  // request away.
  await put(setSwapFormOrderType('market'), setSwapFormOrderType('limit'));
  expect(form().inputValues.limitPrice).toBe('40000');
  // A price of btc in usdt means nothing for btc and eth, so it goes together with its mark and
  // the market may name one again.
  await put(setSwapFormDestinationCoin('eth'));
  expect(form().inputValues.limitPrice).not.toBe('40000');
  expect(form().inputTouched.limitPrice).toBe(false);
});

test('an amount that stays for another coin has the digits of that one, as its field shows it', async () => {
  const { put, form } = await open();
  await put(setSwapFormInputValues({ sourceAmount: '1.23456789' }));
  // Swaps of kovra take two digits. The other digits are cut off in the state too, or the form
  // would swap an amount other than the one shown.
  await put(setSourceCoinFromDialog({ selectedCoin: 'kovra' }));
  expect(form()).toMatchObject({ sourceCoin: 'kovra', inputValues: { sourceAmount: '1.23' } });
});

// The form starts with btc to usdt. Picking usdt moves btc to the other side; for kovra no
// destination can be reached, so there is nothing to put in place of usdt.
test.each([
  ['the destination itself: both change places', 'usdt', 'btc'],
  ['one that leads there: it stays', 'eth', 'usdt'],
  ['one that leads nowhere: it stays too', 'kovra', 'usdt'],
])('another source is picked, %s', async (_, selectedCoin, destinationCoin) => {
  const { put, form } = await open();
  await put(setSourceCoinFromDialog({ selectedCoin }));
  expect(form()).toMatchObject({ sourceCoin: selectedCoin, destinationCoin });
});

/**
 * The wallet holds 1.239, but the message names only what can be entered with two digits.
 */
const balance = 'You have 1.23 KOVRA available. Enter that amount or less.';
// The text "0" was typed and is an error, an empty field is not. 0.000001 BTC at 50,000 is worth
// 0.05 USDT, half of the minimum.
test.each([
  ['btc', '0', 'Enter more than 0.'],
  ['btc', '', undefined],
  ['btc', '0.000001', 'Enter an amount worth at least 0.1 USDT to swap. Yours is worth 0.05 USDT.'],
  ['btc', '100', undefined], // it can be paid in
  ['kovra', '1.24', balance],
  ['kovra', '1.23', undefined],
])('of %s, the amount "%s" is checked', async (currency, sourceAmount, message) => {
  const { put, error } = await open({ currency });
  // Gives both coins a value: the 1.23 KOVRA of the last row are worth 2.46 USDT and pass the
  // minimum.
  const poolStates = { 1: { id: 1, token0: 'btc', token1: 'kovra', ...dollars } };
  await put(
    setCurrentUser({ id: 3, username: 'linh' }),
    assignAllNewCoinAccounts({ accounts: [coinAccount('kovra', '1.239')] }),
    updateAmmPoolStates({ poolStates }),
    setSwapFormInputValues({ sourceAmount }),
  );
  expect(error('sourceAmount')).toBe(message);
});

// Both coins could normally be paid in, so a missing balance would be no error. With their
// deposits restricted, the balance is compared after all.
test.each([
  ['btc', { coin_restrictions: { deposit: ['btc'] } }, 'You have 0.5 BTC available. Enter that amount or less.'],
  ['vnd', { fiat_restrictions: { deposit: ['vnd'] } }, 'You have 10,000,000 VND available. Enter that amount or less.'],
])('while %s can not be deposited nobody is told to deposit what is missing', async (currency, settings, message) => {
  // The currency is given in capitals while the form's coin is "vnd"; only a comparison in small
  // letters finds that they are the same.
  openSwapMarket({ current_currency: 'VND', ...settings });
  const { put, error } = await open({ currency });
  // Both rows share this wallet and this amount: 20,000,000 is more than the 0.5 BTC and more than
  // the 10,000,000 VND.
  await put(
    setCurrentUser({ id: 3, username: 'linh' }),
    assignAllNewCoinAccounts({ accounts: [coinAccount('btc', '0.5')] }),
    assignNewAccount({ account: fiatAccount('10000000') }),
    setSwapFormInputValues({ sourceAmount: '20000000' }),
  );
  expect(error('sourceAmount')).toBe(message);
});

test('who has less of a coin than it can be swapped in is not told to enter "0 or less"', async () => {
  const { put, error } = await open({ currency: 'kovra' });
  await put(
    setCurrentUser({ id: 3, username: 'linh' }),
    assignAllNewCoinAccounts({ accounts: [coinAccount('kovra', '0.001')] }),
    setSwapFormInputValues({ sourceAmount: '1' }),
  );
  // 0.001 rounded down to two digits is 0, so there is no amount that the message could recommend.
  expect(error('sourceAmount')).toBe('You have no KOVRA available.');
});

test('a slippage is judged by itself: the message of an amount stays', async () => {
  const { put, error } = await open();
  // Sets an error on another field first, to see at the end that it has survived all the
  // judgements of the slippage.
  await put(setSwapFormInputValues({ sourceAmount: '0' }));
  const judged = [];
  // In turn: nothing given, 0 which counts as nothing, below the range, just above it, under the
  // default, the highest allowed value, and the default itself, which brings no message.
  for (const percent of ['', 0, -1, 50.01, 0.4, 50, 0.5]) {
    await put(validateSlippageTolerance(percent));
    judged.push(error('slippageToleranceType'));
  }
  expect(judged).toEqual(['danger', 'danger', 'danger', 'danger', 'warning', 'warning', undefined]);
  expect(error('sourceAmount')).toBe('Enter more than 0.');
});

test('coins of the sister product are offered once, for the last list of coins; cleared ones stay away', async () => {
  // "apt" has no name in the mapping on purpose; it must be gone from the result because it can
  // already be swapped.
  openSwapMarket({ mirvalo_coins: ['near', 'apt'], mirvalo_symbol_and_name_mapping: { near: 'NEAR' } });
  const { put, form, wait } = await open();
  // The second request arrives during the pause of the first and cancels it. The first alone would
  // have offered "apt" as well.
  await put(addUpMirvalo({ coinsToSwap: [] }), addUpMirvalo({ coinsToSwap: ['apt'] }));
  await wait(1000);
  expect(form().mirvaloOptions).toEqual([{ currency: 'near', name: 'NEAR', isMirvalo: true }]);
  // The clearing comes while the request still pauses. Without the shared watcher the options
  // would be set a second later, after they were cleared.
  await put(addUpMirvalo({ coinsToSwap: [] }), clearMirvalo());
  await wait(1000);
  expect(form().mirvaloOptions).toEqual([]);
});
