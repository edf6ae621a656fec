/*
 * Checks how a trade's record turns into words, amounts, deadlines and prices for the person who
 * reads it. Each case lays a few fields over an example trade, whose role is the buyer's unless
 * the case says otherwise, and calls the rules directly without rendering. The currencies have to
 * be configured before the first case, because the rules read them from global settings and not
 * from their arguments.
 */
import { setEnvConfig } from '@/core/env/globals';
import { trade } from '../example';
import type { TradeRecord, TradeWithRole } from '../records';
import {
  getTradeBeforeTdsDeduction,
  getTradeHeaderContent,
  getTradeHeaderSubTitle,
  getTradePrice,
  getTradeQuantitySend,
  getTradeTitle,
  hasAvailableBalance,
  paymentDeadline,
  tradePhase,
  useTradeStatus,
} from '.';

// The pair of VND and vndk is what makes a trade in vndk a deposit or a withdrawal of money.
// Without it, vndk would read like any other coin.
beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
    serverEnv: { currencies: ['VND'], fiat_tokens: ['vndk'], currency_to_fiat_token: { VND: 'vndk' } },
  }),
);

const seller = { role: 'seller' } as const;
/**
 * The taker sells the money token. Read as the seller, this is somebody who withdraws money; read
 * as the buyer, it is an ordinary purchase from the taker.
 */
const withdrawal: Partial<TradeRecord> = { coin_currency: 'vndk', taker_side: 'sell' };
/**
 * Can be called outside a component, since useTradeStatus only builds an object from its argument
 * and holds no React state.
 */
const statusText = (one: TradeWithRole) => useTradeStatus(one).text;

// Each row has a name for the reader, fields of the trade, fields beside the trade and the
// expected text. Two rows differ only in similar_vtxes: with the same picked trade, "Send the
// money" becomes "Payment", because tradeStatusText asks isUncertain before it comes to the plain
// status text. The last row casts an unknown status, which has to give an empty text and no error.
test.each<[string, Partial<TradeRecord>, Partial<TradeWithRole>, string]>([
  ['a buyer', { status: 'paid' }, {}, 'Marked as paid'],
  ['a seller', { status: 'paid' }, seller, "The buyer says they've paid"],
  ['somebody who withdraws money', { ...withdrawal, status: 'paid' }, seller, 'In progress'],
  ['a seller', { status: 'cancelled' }, seller, 'The buyer cancelled'],
  [
    'a seller',
    { status: 'cancelled', completed_from_dispute_status: 'cancelled' },
    seller,
    'Decided by our support team',
  ],
  ['somebody who withdraws money', { ...withdrawal, status: 'cancelled' }, seller, 'Cancelled'],
  [
    'somebody whose account does not exist',
    { ...withdrawal, status: 'cancelled_automatically', cancel_reason: ['invalid_recipient'] },
    seller,
    "Cancelled (the recipient's account doesn't exist)",
  ],
  ['a buyer who accepts first', { status: 'unpaid', enable_picking_checkpoint: true }, {}, 'Accept the trade'],
  ['a buyer who must not pay', { status: 'unpaid', is_payment_stopped: true }, {}, 'Stopped'],
  ['a buyer without that', { status: 'picked' }, {}, 'Waiting for payment'],
  ['a buyer who has accepted', { status: 'picked', enable_picking_checkpoint: true }, {}, 'Send the money'],
  [
    'a buyer who pays with a card',
    { status: 'picked', enable_picking_checkpoint: true, gift_card_type: 'Amazon' },
    {},
    'Waiting for payment',
  ],
  [
    'a buyer whose money may be there',
    { status: 'picked', enable_picking_checkpoint: true },
    { similar_vtxes: [{ amount: '1', currency: 'VND', description: '', arrived_at_timestamp: 1 }] },
    'Payment',
  ],
  ['a seller whose buyer has reopened it', { status: 'unpaid', is_reopened: true }, seller, 'Payment'],
  ['anybody, of a status not known yet', { status: 'paused' as 'paid' }, {}, ''],
])('%s reads where the trade %j stands', (_, facts, reader, text) => {
  expect(statusText(trade(facts, reader))).toBe(text);
});

// The same released status gets its verb from the role, the coin and the taker's side. The last
// row is the withdrawal seen from the other side: its buyer bought VNDK and withdrew nothing.
test.each<[Partial<TradeRecord>, Partial<TradeWithRole>, string]>([
  [{ status: 'unpaid' }, seller, 'Waiting for payment'],
  [{ status: 'released' }, {}, 'You bought BTC'],
  [{ status: 'released' }, seller, 'You sold BTC'],
  [{ ...withdrawal, status: 'released' }, seller, 'You withdrew VND'],
  [{ coin_currency: 'vndk', status: 'released' }, {}, 'You deposited VND'],
  [{ ...withdrawal, status: 'released' }, {}, 'You bought VNDK'],
])('the screen of %j %j is titled "%s"', (facts, reader, title) => {
  expect(getTradeTitle(trade(facts, reader))).toBe(title);
});

test('a trade that came to nothing never says that it goes on, or what was bought', () => {
  // Puts the title and the subtitle side by side, so that one comparison shows whether they
  // contradict each other.
  const head = (one: TradeWithRole) => [getTradeHeaderContent(one).title, getTradeHeaderSubTitle(one).subTitle];
  for (const status of ['cancelled', 'cancelled_automatically', 'unpicked', 'aborted'] as const)
    expect(head(trade({ status }))).toEqual(['Cancelled', '']);
  // The two amounts differ by the fee. Each person must read their own: the buyer 0.00099, the
  // seller 0.001, both with the 8 digits set for btc.
  const afterFee = { coin_amount: '0.001', buyer_receiving_coin_amount: '0.00099' };
  expect(head(trade({ status: 'released', ...afterFee }))).toEqual(['Done', 'You bought 0.00099000 BTC']);
  expect(head(trade({ status: 'released', ...afterFee }, seller))[1]).toBe('You sold 0.00100000 BTC');

  // The trade itself has ended, but the seller's withdrawal is still awaiting, so for them it goes
  // on.
  const goesOn = { ...seller, fiat_token_withdrawal: { id: 5, status: 'awaiting', user_id: 3 } };
  const failed = { ...withdrawal, status: 'cancelled_automatically' } as const;
  expect(head(trade(failed, goesOn))[0]).toBe('In progress');
  // The role stands after the spread and replaces the seller's. The same facts then read as
  // cancelled, as the withdrawal is not the buyer's.
  expect(head(trade(failed, { ...goesOn, role: 'buyer' }))[0]).toBe('Cancelled');
});

test('who sends what, and until when', () => {
  // The seller's two amounts are set apart on purpose, so that the checks below show which one was
  // taken.
  const { trade: record } = trade({ ...withdrawal, coin_amount: '500000', seller_sending_coin_amount: '505000' });
  // The flags are buyer, maker and money token, in this order. A buyer sends money whatever the
  // other two say.
  expect(getTradeQuantitySend(true, false, true, record).amount).toBe(record.fiat_amount);
  // A seller who is not the maker withdraws money and sends coin_amount. As the maker, in the next
  // check, they send 505000.
  expect(getTradeQuantitySend(false, false, true, record).amount).toBe('500000');
  expect(getTradeQuantitySend(false, true, true, record).amount).toBe('505000');

  // 90 seconds counted from known_at: 1000 + 90 * 1000 = 91000 ms. The seconds come as text and
  // are turned into a number first.
  expect(paymentDeadline(trade({ payment_seconds_to_deadline: '90' }, { known_at: 1000 }))).toBe(91_000);
  const stopped = { payment_seconds_to_deadline: '90', is_payment_stopped: true };
  expect(paymentDeadline(trade(stopped, { known_at: 1000 }))).toBeUndefined();
  // Exactly half is not enough: 0.5 > 0.5 * 1 is false.
  expect(hasAvailableBalance({ available_balance: '0.5' }, '1')).toBe(false);
  expect([tradePhase('picked'), tradePhase('aborted_fiat')]).toEqual(['', 'cancelled']);
});

test('what is left after the tax is what its reader receives, in money and in coins', () => {
  // Adding the tax back gives round sums: 99000 + 1000 = 100000 in money and 0.9801 + 0.0099 =
  // 0.99 in coins.
  const { trade: taxed } = trade({
    ...{ coin_amount: '1', buyer_receiving_coin_amount: '0.9801', tds_deduction_coin_amount: '0.0099' },
    ...{ fiat_amount: '99000', tds_deduction_fiat_amount: '1000' },
  });
  // The second argument says that the reader is the taker, whose tax is withheld in money. Left
  // out, the reader is the maker and the sum is in coins.
  const seller = getTradeBeforeTdsDeduction(taxed, true);
  const buyer = getTradeBeforeTdsDeduction(taxed);
  expect([seller, buyer].map(one => [Number(one.amount), one.currency])).toEqual([
    [100_000, 'VND'],
    [0.99, 'btc'],
  ]);
});

// 0.00006089 coins at the offer's price cost about 99992.1. For 100000 the gap is 7.9, below the
// 16.4 that one last digit of the coin is worth, so the offer's price stands. For 101000 the gap
// is about 1008, which no cut explains, so the divided price is shown.
test.each([
  ['the price of the offer, though the coin is cut', '100000', '0.00006089', 1642176000],
  ['another price that the two agreed on', '101000', '0.00006089', 101000 / 0.00006089],
])('a trade shows %s', (_, fiat_amount, coin_amount, price) => {
  // With 0 digits the price may be off by less than 0.5, which leaves room for the rounding of the
  // division.
  expect(getTradePrice(trade({ fiat_amount, coin_amount }).trade).price).toBeCloseTo(price, 0);
});
