/*
 * Checks the words that a buyer and a seller read about a trade: what happens next, the title
 * above it, the task that is theirs, and the deadline and amount that go with it. Each test builds
 * a trade with the `trade` helper, whose first argument overrides the trade's own fields and whose
 * second one sets the facts around it, such as the role or what the bank reported. Without
 * overrides the tests rely on an unpaid trade that its buyer reads. Some tests also change the
 * environment config, which the functions read when they are called, so they have to set it before
 * they ask for a text.
 */
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { trade } from '../example';
import { getTradeTitle, paymentDeadline } from '../model';
import type { TradeRole, TradeStatus, TradeWithRole } from '../records';
import { ownTask } from './ownTask';
import {
  amountThatMatters,
  buyerDeadline,
  nextDeadline,
  titleOfStatus,
  titleOfTask,
  whatHappensNext,
  withdrawalAfter,
} from './situation';

/**
 * The annotation only checks that each entry is a valid status, not that the list is complete: a
 * new status has to be added here by hand to be covered.
 */
const statuses: TradeStatus[] = [
  'awaiting',
  'aborted',
  'awaiting_fiat',
  'aborted_fiat',
  'unpaid',
  'picked',
  'unpicked',
  'paid',
  'disputed',
  'released',
  'cancelled',
  'cancelled_automatically',
];

test.each(['buyer', 'seller'] as const)(
  'wherever a trade stands, its %s reads what goes on and what comes next',
  role => {
    for (const status of statuses) {
      // Both 'picked' and 'unpicked' end this way. For 'unpaid' the checkpoint stays off, so that
      // status is read here as waiting for the payment, not for the buyer to accept.
      const one = trade({ status, enable_picking_checkpoint: status.endsWith('picked') }, { role });
      const words = [getTradeTitle(one, true) || titleOfStatus(one), whatHappensNext(one)];
      // The status stands beside the text so that a failure names the status that lacks its words.
      for (const text of words) expect([status, text]).toEqual([status, expect.anything()]);
      // `expect.anything()` accepts an empty string, so that is caught here, together with a text
      // that is still a bare key such as `trade_now_…`.
      expect(words.filter(text => !text || /^trade_/.test(String(text)))).toEqual([]);
    }
    // The cast gets a status past the type checker that the app doesn't know. It has no phase, so
    // `whatHappensNext` returns before it could build a key from it.
    expect(whatHappensNext(trade({ status: 'paused' as 'paid' }, { role }))).toBeUndefined();
  },
);

test('nobody is said to have been late when the account to pay into does not exist', () => {
  for (const role of ['buyer', 'seller'] as const) {
    const one = trade({ status: 'cancelled_automatically', cancel_reason: ['invalid_recipient'] }, { role });
    // An invalid recipient makes `stageOf` answer 'cancelled' instead of
    // 'cancelled_automatically', whose words would be about lateness.
    expect(`${getTradeTitle(one)} ${whatHappensNext(one)}`).not.toMatch(/time/i);
  }
});

test('who pays from the wallet is not told to wait for an account to pay into', () => {
  const one = trade({ status: 'awaiting', use_fiat_deposit: true }, { role: 'buyer' });
  expect(whatHappensNext(one)).toMatch(/taken from your wallet/);
});

test('the money of a withdrawal is never said to be back while it waits for another user, nor that nobody paid', () => {
  const fiat_token_withdrawal = { id: 5, status: 'awaiting', user_id: 3 };
  const one = (status: TradeStatus, role: 'buyer' | 'seller') => trade({ status }, { role, fiat_token_withdrawal });
  for (const status of ['cancelled', 'cancelled_automatically', 'unpicked'] as const) {
    expect(whatHappensNext(one(status, 'seller'))).toMatch(
      /^Your withdrawal shows what happens next. If you've been paid/,
    );
    expect(withdrawalAfter(one(status, 'buyer'))).toBeUndefined(); // it is not theirs
  }
  // A paid trade hasn't come to nothing, so there is no withdrawal to go back to yet.
  expect(withdrawalAfter(one('paid', 'seller'))).toBeUndefined();
  // A stopped trade is still unpaid here, so `withdrawalAfter` finds nothing and the separate
  // branch for stopped withdrawals has to answer.
  const stopped = trade({ is_payment_stopped: true }, { role: 'seller', fiat_token_withdrawal });
  expect(whatHappensNext(stopped)).not.toMatch(/wallet/);
});

test('coins that were bought for a shop or an investment are not said to stay with their buyer', () => {
  const ends = [
    trade({ status: 'released', tradable_ref: 'C1' }),
    trade({ status: 'released' }, { investment_ref: 'I1' }),
  ];
  expect(ends.map(whatHappensNext)).toEqual([expect.stringMatching(/shop/), expect.stringMatching(/investment/)]);
  // `purposeOf` answers only for buyers, so the seller of the same trade gets the plain text for a
  // released one.
  expect(whatHappensNext(trade({ status: 'released', tradable_ref: 'C1' }, { role: 'seller' }))).toMatch(/^You have/);
});

test('a trade that was stopped asks nobody for money, nor its seller to wait for it', () => {
  const one = trade({ is_payment_stopped: true }, { role: 'seller', known_at: 1000 });
  // An unpaid trade would give its seller an amount of money and a deadline. The stop removes
  // both, although `known_at` is set.
  expect([titleOfTask(one), amountThatMatters(one), paymentDeadline(one)]).toEqual(['Stopped', undefined, undefined]);
});

test('whoever had paid before the trade was stopped sees how long they can still say so', () => {
  const stopped = { is_payment_stopped: true, payment_seconds_to_deadline: '90' };
  const deadlineFor = (role: TradeRole) => buyerDeadline(trade(stopped, { role, known_at: 1000 }));
  // For the buyer, 90 seconds after 1000 ms is 1000 + 90 × 1000 = 91,000. The seller gets the
  // ordinary payment deadline, which a stopped trade doesn't have.
  expect([deadlineFor('buyer'), deadlineFor('seller')]).toEqual([91_000, undefined]);
});

test('who brings a trade back has paid already, and is not asked to pay again', () => {
  const keyOf = (is_reopened: boolean) => ownTask(trade({ is_reopened }))?.textKey;
  expect([keyOf(false), keyOf(true)]).toEqual(['trade_task_pay', 'trade_task_say_paid']);
  // Being stopped outweighs being brought back: with both flags set, there is nothing left to do.
  expect(ownTask(trade({ is_reopened: true, is_payment_stopped: true }))).toBeUndefined();
});

test('nor does its seller read that the money is still to be sent', () => {
  const one = trade({ is_reopened: true }, { role: 'seller' });
  expect(whatHappensNext(one)).toMatch(/may have paid already/);
  expect(titleOfTask(one)).toBe('Payment'); // no longer "Waiting for payment"
});

test.each(['unpaid', 'picked'] as const)('nor to accept the trade once more, where that came first: %s', status => {
  // With the checkpoint on, 'unpaid' would normally ask the buyer to accept. `is_reopened`
  // switches that off, so both statuses lead to the same task.
  const one = trade({ status, is_reopened: true, enable_picking_checkpoint: true });
  expect([titleOfTask(one), ownTask(one)?.textKey]).toEqual(['Payment', 'trade_task_say_paid']);
});

/**
 * Serves as a similar transaction as it is, and as a `payment_arrival` once `seconds_to_release`
 * is added.
 */
const payment = { amount: '1642176', currency: 'VND', description: 'T1' };

test('a payment that may be for the trade is not asked for again, and its seller reads whom to ask', () => {
  // `releases_itself` alone would make an unpaid trade wait for the bank. The unmatched payment
  // has to win over that.
  const facts = { releases_itself: true, similar_vtxes: [payment] };
  expect(ownTask(trade({}, facts))?.textKey).toBe('payment'); // nor is its buyer asked to say that they paid
  expect(whatHappensNext(trade({}, { ...facts, role: 'seller' }))).toMatch(/may be linh's, so ask them in the chat/);
});

test('a trade that is over asks nobody to pay, though the bank of its seller still tells us of payments', () => {
  for (const status of ['disputed', 'released', 'cancelled', 'cancelled_automatically', 'unpicked'] as const)
    for (const role of ['buyer', 'seller'] as const)
      expect(whatHappensNext(trade({ status }, { role, releases_itself: true }))).toBe(
        whatHappensNext(trade({ status }, { role })),
      );
});

test('before they accept the trade, its buyer is sent to no button that is not there', () => {
  // `mayHavePaid` leaves out a buyer who hasn't accepted yet, so the unmatched payment doesn't
  // replace the question whether to accept.
  const one = trade({ enable_picking_checkpoint: true }, { similar_vtxes: [payment] });
  expect(whatHappensNext(one)).toMatch(/^Only accept/);
});

test('who accepts a trade that is paid with a gift card is not asked for money, nor its seller told to wait for it', () => {
  const read = (role: TradeRole) =>
    whatHappensNext(trade({ gift_card_type: 'Amazon', enable_picking_checkpoint: true }, { role }));
  expect(read('buyer')).toMatch(/^Only accept if you already have a gift card for Amazon/);
  expect(read('seller')).toMatch(/the code of a gift card for Amazon/);
});

test('who sells money that never came reads nothing of an address for coins', () => {
  // Without this, 'vndk' would count as an ordinary coin, and its seller would read the text about
  // an address.
  setEnvConfig({ serverEnv: { currencies: ['VND'], fiat_tokens: ['vndk'] } });
  const end = (coin_currency: string) =>
    whatHappensNext(trade({ status: 'aborted', coin_currency }, { role: 'seller' }));
  expect([end('btc'), end('vndk')]).toEqual([expect.stringMatching(/address/), expect.stringMatching(/your wallet/)]);
  expect(end('vndk')).not.toMatch(/address/);
});

// Each row holds the end of the test's name, the facts, the title and the task. `hasArrived` needs
// a number in `seconds_to_release`: with 5 the coin is about to follow, while null turns the same
// arrival into an unmatched payment that the seller has to judge.
test.each<[string, Partial<TradeWithRole>, title: string, task: string | undefined]>([
  ['says nothing to us', {}, "Check that you've been paid", 'trade_task_release'],
  ['will report the money', { releases_itself: true }, 'Waiting for the bank', undefined],
  [
    'has reported exactly the money',
    { releases_itself: true, payment_arrival: { ...payment, seconds_to_release: 5 } },
    'The money is here',
    undefined,
  ],
  [
    'has reported the money, but may no longer release the coin',
    { releases_itself: false, payment_arrival: { ...payment, seconds_to_release: null } },
    "Check that you've been paid",
    'trade_task_release',
  ],
  [
    'has reported another amount',
    { releases_itself: true, similar_vtxes: [{ ...payment, amount: '1' }] },
    "Check that you've been paid",
    'trade_task_release',
  ],
])('a seller who was paid has to look at their bank unless it answers for them: it %s', (_, facts, title, task) => {
  const one = trade({ status: 'paid' }, { role: 'seller', ...facts });
  expect([titleOfTask(one), ownTask(one)?.textKey]).toEqual([title, task]);
});

test('a seller is not told to send a coin whose network takes none now', () => {
  const one = trade({ status: 'awaiting', taker_side: 'sell' }, { role: 'seller', coin_deposit_layer: null });
  expect(whatHappensNext(one)).toMatch(/^Send this amount/);
  expect(ownTask(one)?.textKey).toBe('trade_task_deposit');
  // The trade was built before this restriction and is asked again unchanged: its title, task and
  // text follow the config of the moment. A list closes a coin altogether, while the object
  // further down closes it on one network.
  setEnvConfig({ serverEnv: { coin_restrictions: { deposit: ['btc'] } } });
  expect([titleOfTask(one), ownTask(one)]).toEqual(['Waiting for the coins', undefined]);
  expect(whatHappensNext(one)).toBe("You can't deposit BTC right now. Try again later.");
  expect(ownTask(one)).toBeUndefined(); // nor in the list of their trades
  setEnvConfig({ serverEnv: { coin_restrictions: { deposit: { tron: ['usdt'] } } } });
  // With two networks for the coin, the text has to name the closed one, hence "USDT (TRON)" and
  // not just "USDT".
  COIN_CURRENCY_CONFIG.coin_to_layers = { usdt: ['tron', 'bsc'] };
  const byTron = trade({ ...one.trade, coin_currency: 'usdt' }, { role: 'seller', coin_deposit_layer: 'tron' });
  expect(whatHappensNext(byTron)).toBe("You can't deposit USDT (TRON) right now. Try again later.");
  // The config outlives a single test, so the restriction is lifted again.
  setEnvConfig({ serverEnv: { coin_restrictions: {} } });
});

test.each([
  ['buys', { status: 'awaiting_fiat' }, 'buyer'],
  ['sells money', { status: 'awaiting', coin_currency: 'vndk' }, 'seller'],
] as const)('who %s is not told to add money to their wallet while none can be deposited', (_, facts, role) => {
  setEnvConfig({ serverEnv: { fiat_tokens: ['vndk'] } });
  const one = trade({ ...facts, fiat_currency: 'VND' }, { role });
  // The seller of a fiat token shares the buyer's text here, because both have to bring money into
  // their wallet first.
  expect(ownTask(one)?.textKey).toBe('trade_title_buyer_awaiting_fiat');
  setEnvConfig({ serverEnv: { fiat_tokens: ['vndk'], fiat_restrictions: { deposit: ['vnd'] } } });
  expect([titleOfTask(one), ownTask(one)]).toEqual(['Waiting for the deposit', undefined]);
  // Even where the trade's coin is 'vndk', the text names the fiat currency, since that is what
  // can't be deposited.
  expect(whatHappensNext(one)).toBe("You can't deposit VND right now. Try again later.");
  setEnvConfig({ serverEnv: {} });
});

test('the time to accept a trade counts only while it waits for that', () => {
  const times = { enable_picking_checkpoint: true, picking_seconds_to_deadline: 60, payment_seconds_to_deadline: 900 };
  // With `known_at` at 0, a deadline in milliseconds divided by 1000 is just the seconds given
  // above. A missing deadline becomes 0, which none of the cases expects.
  const secondsLeft = (facts: Parameters<typeof trade>[0]) =>
    (nextDeadline(trade({ ...times, ...facts }, { known_at: 0, can_be_picked: true })) ?? 0) / 1000;
  expect(secondsLeft({ status: 'unpaid' })).toBe(60);
  expect(secondsLeft({ status: 'picked' })).toBe(900);
  // Who brings a trade back doesn't accept it again, so the 900 seconds for the payment count, not
  // the 60 for accepting.
  expect(secondsLeft({ status: 'unpaid', is_reopened: true })).toBe(900);
});
