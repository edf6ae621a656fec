/*
 * Runs the form with its button inside the app's store and follows typed amounts up to the
 * prepared trade. The rates live in `EventPool`, outside the store, so each test starts from the
 * same ones and moves them itself. The offer used throughout costs 1,000 VND a coin at the
 * starting rate. The last table checks the comparison with the market without drawing anything.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged } from '@/core/location/actions';
import { EventPool } from '@/core/market';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { offer } from '../example';
import { selectPreparedTrade, tradePreparatorFeature } from '../prepared-trade';
import type { OfferRecord, OfferType } from '../records';
import { OpenTradeFormView, SubmitTrade, useOpenTradeForm } from '.';
import { isFarFromMarket, ratioToMarket } from './marketPrice';

/** A dollar more for one coin makes its price 10 VND higher. */
const dollars = (rate: number) => {
  // A price of 10 at a rate of 100 gives 1,000 VND for one coin, and at 110 it gives 1,100.
  EventPool.exchangeRates = { binance_BTCUSD: String(rate) };
};

// Without market rates the ratio is unknown, so no price warning gets in the way unless a test
// sets them.
beforeEach(() => {
  setEnvConfig({
    serverEnv: { trading_fee: 0, escrow_acceptable_over_under_pricing_pertentage: 5 },
    currencyPrecisions: { VND: 0 },
  });
  dollars(100);
  EventPool.adsRates = {};
});

/**
 * Fewer coins are left (20) than one trade may have (50), so 20 is the upper limit. Without `user`
 * the reader is a stranger, who isn't asked to agree to terms here. The returned function reads
 * the store when it is called, so it sees trades prepared later.
 */
function show(facts: Partial<OfferRecord> = {}, payload = {}, user?: { doc_status: string }) {
  const shown = offer({ price: '10', min_amount: '1', max_amount: '50', total_amount: '20', ...facts });
  function Form() {
    const form = useOpenTradeForm(shown);
    return (
      <>
        <OpenTradeFormView form={form} />
        <SubmitTrade form={form} />
      </>
    );
  }
  const { store } = renderApp(<Form />, tradePreparatorFeature, sessionFeature, { slices: [locationSlice] });
  if (user) act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...user })));
  // The payload is what `openTrade` reads the purpose of the trade from, so it has to be there
  // before the button is pressed.
  act(() => void store.dispatch(locationChanged({ ...locationSlice.select(store.getState()), payload })));
  return () => selectPreparedTrade(store.getState());
}

const field = (label: string) => screen.getByLabelText(label);
const shows = (label: string, text: string) => waitFor(() => expect(field(label)).toHaveProp('value', text));
const submit = (title: string) => fireEvent.press(screen.getByRole('button', { name: title }));
/**
 * The whole way of a finger: focus holds the shown value, the change lets go of it, and blur
 * starts the check. Without the blur no refusal would appear.
 */
function type(label: string, text: string) {
  fireEvent(field(label), 'focus');
  fireEvent.changeText(field(label), text);
  fireEvent(field(label), 'blur');
}

// 2,500 VND at 1,000 buys 2.5 coins. Typing 3 coins then makes the coins the fixed side, so at
// 1,100 the money moves to 3,300 and the 3 stays.
test('each amount follows the other, and what was typed stays when the price moves', async () => {
  const preparedTrade = show();
  type('You pay', '2500');
  await shows('You receive', '2.5');
  type('You receive', '3');
  await shows('You pay', '3,000');

  act(() => dollars(110));
  await shows('You pay', '3,300');
  await shows('You receive', '3');
  submit('Buy for 3,300 VND');
  expect(preparedTrade()).toEqual({ coin_amount: '3', fiat_amount: '3300', price: 1100 });
});

// The last two rows share a status: each looks for a different part of what is then said.
test.each([
  ['empty', /^First you verify your identity/],
  ['awaiting_review', /^We're still checking your documents/],
  ['awaiting_review', /Verify your phone number too/],
])('who has no accepted documents reads whether it is on them to act: %s', async (doc_status, note) => {
  show({ verified_documents_required: true }, {}, { doc_status });
  expect(await screen.findByText(note)).toBeOnTheScreen();
});

// Nothing is typed: the form begins with the least, 1 coin, which is already the round sum of
// 1,000 VND.
test('a shop that sent the buyer here is paid with the trade', async () => {
  const purpose = { tradable_type: 'MerchantCharge', tradable_ref: 'CH1' };
  const preparedTrade = show({}, { id: 1, ...purpose });
  submit('Buy for 1,000 VND');
  await waitFor(() => expect(preparedTrade()).toMatchObject(purpose));
});

test('an amount that follows the price stands still while somebody is about to change it', async () => {
  show();
  type('You receive', '3');
  await shows('You pay', '3,000');
  fireEvent(field('You pay'), 'focus');
  act(() => dollars(110));
  // The button follows the price at once, while the focused field keeps the old sum. Waiting for
  // the button proves that the new rate has arrived before the field is looked at.
  expect(await screen.findByRole('button', { name: 'Buy for 3,300 VND' })).toBeOnTheScreen();
  await shows('You pay', '3,000');
  fireEvent(field('You pay'), 'blur');
  await shows('You pay', '3,300');
});

// 21,000 VND are 21 coins, one more than is left. The title then names no sum, and pressing
// prepares nothing. 20,000 VND are exactly 20 coins: the limit itself is allowed.
test('an amount that the offer does not take is refused in words', async () => {
  const preparedTrade = show();
  const refusal = 'Enter an amount from 1,000 to 20,000 VND.';
  type('You pay', '21000');
  expect(await screen.findByText(refusal)).toBeOnTheScreen();
  submit('Buy BTC');
  expect(preparedTrade()).toBeNull();
  type('You pay', '20000');
  await waitFor(() => expect(screen.queryByText(refusal)).not.toBeOnTheScreen());
});

test('the one amount that a nearly used up offer names is one that it takes', async () => {
  const preparedTrade = show({ min_amount: '1.2345', total_amount: '1.2345' });
  type('You pay', '1234');
  submit('Buy for 1,234 VND');
  await waitFor(() => expect(preparedTrade()).toMatchObject({ coin_amount: '1.2345', fiat_amount: '1234' }));
});

// 1,000 against 900 is a ratio of about 1.11, above the accepted 1.05. The first press just opens
// the question, and the trade is prepared after the yes.
test('a price far from the market needs a second yes', async () => {
  EventPool.adsRates = { vn: { btc_ask: '900' } };
  const preparedTrade = show();
  submit('Buy for 1,000 VND');
  expect(await screen.findByText(/more than 5% above the market price/)).toBeOnTheScreen();
  expect(preparedTrade()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  await waitFor(() => expect(preparedTrade()).toMatchObject({ fiat_amount: '1000' }));
});

// 2 coins are worth 2,000 VND. One per cent of it, 20, is withheld, which leaves 1,980.
test('who sells sees what is left after the tax', async () => {
  show({ offer_type: 'buy', tds_deduction_ratio: '0.01' });
  type('You send', '2');
  await shows('You receive', '1,980');
  expect(screen.getByText('20 VND in tax is already taken off what you receive.')).toBeOnTheScreen();
  type('You send', '');
  await waitFor(() => expect(screen.queryByText(/in tax/)).not.toBeOnTheScreen());
});

// The ratio is rounded to two decimals first: 105.4 to 100 becomes 1.05, which is not above 1.05,
// while 106 gives 1.06. For a buy offer it is the bid divided by the price, so the last row, with
// an ask alone, has nothing to compare.
test.each<[string, OfferType, price: number, market: object, isFar: boolean]>([
  ['a seller may ask 5% more, and less than half a per cent above that', 'sell', 105.4, { ask: '100' }, false],
  ['a seller asks too much', 'sell', 106, { ask: '100' }, true],
  ['a buyer pays too little', 'buy', 100, { bid: '106' }, true],
  ['a low price of a seller is no reason to warn', 'sell', 50, { ask: '100' }, false],
  ['nobody is warned while the market is unknown', 'buy', 100, { ask: '1' }, false],
])('%s', (_, offerType, price, market, isFar) => {
  expect(isFarFromMarket(ratioToMarket(offerType, price, market), 5)).toBe(isFar);
});
