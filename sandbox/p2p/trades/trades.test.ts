/*
 * Drives trades through the sandbox's HTTP routes as named users and checks statuses, balances,
 * messages and notices. Time moves by advancing the sandbox clock, which also lets played users
 * answer, pay, release or dispute. Most tests open a trade from a matching offer, send commands
 * and read the trade again as one of its two people. Some reach into the ledger, the offer book or
 * the trade book to set up a shortage, a price or an amount that requests alone would not give.
 */
import Big from 'big.js';
import type { OfferRecord } from '@/features/p2p/offers/records';
import type { TradeMessage, TradeWithRole } from '@/features/p2p/trade-room/records';
import { EXCHANGE } from '../../core/ledger';
import { exampleFile, formWith } from '../../exampleFiles';
import { useExchange } from '../../testing';
import { offerBook, type PublishedOffer } from '../offers/offerBook';
import { tradeBook } from './tradeBook';

const exchange = useExchange();
const as = (username: string) => exchange.as(username);

/** Somebody who can be commanded, with an offer that pays nobody from a wallet. */
function offerOf(side: 'buy' | 'sell', username?: string) {
  // With a username the owner only has to match it. Without one the owner must be a played user,
  // so that somebody answers when the clock moves.
  const found = offerBook(exchange.sandbox)
    .all()
    .find(
      ({ record, owner }) =>
        record.offer_type === side &&
        record.coin_currency === 'btc' &&
        record.payment_method === 'local_bank' &&
        record.country_code === 'vn' &&
        (username ? owner.record.username === username : owner.played),
    );
  // Failing here names the cause at once, instead of a later error about a property of undefined.
  if (!found) throw new Error('There is no such offer');
  return found;
}

/**
 * Takes the smallest amount the offer allows unless told otherwise. A refused request does not
 * throw here: ref is then undefined, and a test that may use up an offer has to look at it.
 */
const open = async (username: string, side: 'buy' | 'sell', owner?: string, coin_amount?: string) => {
  const offer = offerOf(side, owner);
  const amounts = {
    coin_amount: coin_amount ?? offer.record.min_amount,
    payment_details: { bank_name: 'Vietcombank' },
  };
  const { body } = await as(username)('POST', '/api/v1/trades', { offer_id: offer.record.id, ...amounts });
  return { ref: body.ref as string, owner: offer.owner.record.username, offer };
};

/**
 * Adds up the btc balances of the exchange itself and of all users. The exchange has to be in the
 * sum, or coins that move to its account would look lost. The fixed text makes the comparison
 * exact.
 */
const everything = () => {
  const { users, ledger } = exchange.sandbox;
  return [EXCHANGE, ...users.all().map(({ id }) => id)]
    .reduce((sum, id) => sum.plus(ledger.account(id, 'btc').balance), new Big(0))
    .toFixed();
};
/**
 * Adds up the frozen btc of the users alone, without the exchange's account.
 */
const frozen = () => {
  const { users, ledger } = exchange.sandbox;
  return users.all().reduce((sum, { id }) => sum.plus(ledger.account(id, 'btc').frozen), new Big(0));
};

test('one person can buy alone: the seller greets, answers and releases once the payment is marked', async () => {
  const linh = as('linh');
  const { clock, ledger, users } = exchange.sandbox;
  const { ref } = await open('linh', 'sell');
  const read = async () => (await linh('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole;
  // Read after opening but before release, so the difference at the end is what the trade itself
  // brought.
  const before = new Big(ledger.account(users.named('linh').id, 'btc').balance);
  expect(await read()).toMatchObject({ role: 'buyer', trade: { status: 'unpaid' } });

  clock.advance(60_000);
  // Exactly one minute has passed, so a deadline set in whole minutes still leaves whole minutes.
  // A remainder would mean that time moved by something other than the advance.
  expect(Number((await read()).trade.payment_seconds_to_deadline) % 60).toBe(0);
  await linh('POST', '/api/v1/messages', { trade_ref: ref, content: 'Hello' });
  clock.advance(5000);
  const { messages } = (await linh('GET', `/api/v1/messages?trade_ref=${ref}`)).body as { messages: TradeMessage[] };
  // The middle message is linh's own. The first is the seller's greeting and the last the seller's
  // answer, which arrives within the 5 seconds.
  expect(messages.map(({ sender_name }) => sender_name === 'linh')).toEqual([false, true, false]);

  await linh('POST', `/api/v1/trades/${ref}/mark_as_paid`);
  clock.advance(10_000);
  const { trade } = await read();
  expect(trade.status).toBe('released');
  const gained = new Big(ledger.account(users.named('linh').id, 'btc').balance).minus(before);
  // The buyer must gain the amount the trade promised to the buyer, which need not equal
  // coin_amount.
  expect(gained.toFixed()).toBe(trade.buyer_receiving_coin_amount);
});

// Each row gives the owner's prepared words and the senders expected afterwards. With no words
// only the taker, minhanh, speaks; with "Welcome!" linh's message comes first.
test.each([
  ['', ['minhanh']],
  ['Welcome!', ['linh', 'minhanh']],
])(
  'whoever takes an offer speaks for themselves, its owner says only what they prepared: "%s"',
  async (words, authors) => {
    const { record } = offerBook(exchange.sandbox)
      .all()
      .find(
        ({ owner, record: { offer_type } }) => owner.record.username === 'linh' && offer_type === 'sell',
      ) as PublishedOffer;
    // The words are written to the offer before it is taken, since the greeting belongs to the
    // trade that follows.
    record.auto_reply_message = words;
    const { ref } = await exchange.operate('take-offer', { id: String(record.id), username: 'minhanh' });
    exchange.sandbox.clock.advance(2500);
    const { messages } = (await as('linh')('GET', `/api/v1/messages?trade_ref=${ref}`)).body;
    expect(messages.map(({ sender_name }: TradeMessage) => sender_name)).toEqual(authors);
  },
);

test('a slow seller releases after a reminder; a strict one disputes, and the receipt decides', async () => {
  const linh = as('linh');
  const { clock } = exchange.sandbox;
  const status = async (ref: string) =>
    ((await linh('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole).trade.status;
  // Brings a trade with the given owner to the point where the payment is marked and 20 seconds
  // have gone by. What the owner did in that time is what the tests below look at.
  const pay = async (owner: string) => {
    const { ref } = await open('linh', 'sell', owner);
    await linh('POST', `/api/v1/trades/${ref}/mark_as_paid`);
    clock.advance(20_000);
    return ref;
  };
  const slow = await pay('slow_hai');
  // The same 20 seconds are enough for the strict seller below to dispute, while this one has done
  // nothing yet.
  expect(await status(slow)).toBe('paid');
  // Only the reminder differs between the two waits of 20 seconds, so the release has to come from
  // it.
  await linh('POST', `/api/v1/trades/${slow}/remind`, { channel: 'app' });
  clock.advance(20_000);
  expect(await status(slow)).toBe('released');

  const strict = await pay('strict_nga');
  expect(await status(strict)).toBe('disputed');
  // The receipt travels as a form with a file, so its own headers must be sent along with the
  // body.
  const receipt = formWith(exampleFile('receipt.png'), { trade_ref: strict });
  await linh('POST', '/api/v1/messages', receipt.body, receipt.headers);
  clock.advance(20_000);
  expect(await status(strict)).toBe('released');

  const unproven = await pay('strict_nga');
  // No receipt is sent this time, so the dispute goes against the buyer once the 4 minutes are
  // over.
  clock.advance(4 * 60_000);
  expect(await status(unproven)).toBe('cancelled');
  expect((await linh('POST', `/api/v1/trades/${unproven}/reopen`)).status).toBe(422); // what is decided stays so

  const { notices, users } = exchange.sandbox;
  const toldTo = (name: string) =>
    notices
      .of(users.named(name).id)
      .map(({ message }) => message)
      .join();
  expect(toldTo('linh')).toContain('Our support team found your payment');
  // A decision by support must not be reported as if the partner had acted: linh isn't told that
  // the seller released, nor strict_nga that linh cancelled.
  expect(toldTo('linh')).not.toContain('strict_nga has released');
  expect(toldTo('strict_nga')).not.toContain('linh has cancelled');
});

test('a seller who has not got the coin yet is waited for', async () => {
  const linh = as('linh');
  // The amount is named here because linh must hold less than 0.05 btc available for the trade to
  // start as awaiting.
  const { ref } = await open('linh', 'buy', 'slow_hai', '0.05');
  const read = async () => (await linh('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole;
  expect(await read()).toMatchObject({
    trade: { status: 'awaiting' },
    coin_deposit_address: expect.stringMatching(/^bc1q/),
  });
  expect((await linh('GET', '/api/v1/users/me')).body.active_trades_count).toBe(1);
  // Asking to start changes nothing while the coin is still missing.
  expect((await linh('POST', `/api/v1/trades/${ref}/try_start`)).status).toBe(422);

  const { ledger, users } = exchange.sandbox;
  const other = (await open('linh', 'buy', 'slow_hai', '0.03')).ref;
  // The second cancel gets the same answer as the first, so a request sent twice does no harm. A
  // trade that never started ends as aborted, not cancelled.
  for (const _ of ['asked', 'asked once more'])
    expect((await linh('POST', `/api/v1/trades/${other}/cancel`)).body.trade.status).toBe('aborted');

  // No command follows the deposit: the arrival of the coin alone moves the first trade on. The
  // second one is already aborted and needs none of it.
  ledger.deposit(users.named('linh').id, 'btc', '0.05', { type: 'deposit' });
  expect((await read()).trade.status).toBe('unpaid');
});

test('a seller without the coin is asked for it too where the buyer pays from the wallet', async () => {
  const { ledger, users } = exchange.sandbox;
  const { id } = users.named('linh');
  const offer = offerBook(exchange.sandbox)
    .all()
    .find(
      ({ record: { offer_type, coin_currency, payment_method, country_code } }) =>
        offer_type === 'buy' && coin_currency === 'btc' && payment_method === 'fiat_wallet' && country_code === 'vn',
    );
  const all = ledger.available(id, 'btc').toFixed();
  // Freezing all that is available leaves the seller with a balance but nothing to trade with. The
  // same amount is deposited later to end the shortage.
  ledger.freeze(id, 'btc', all, { type: 'order' });
  const request = { offer_id: offer?.record.id, coin_amount: offer?.record.min_amount };
  const { ref } = (await as('linh')('POST', '/api/v1/trades', request)).body;
  const read = async () => (await as('linh')('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole;
  expect((await read()).trade.status).toBe('awaiting');

  const buyer = offer?.owner.id ?? 0;
  const money = ledger.available(buyer, 'vndk');
  // The buyer is emptied as well, so that the trade stops at awaiting_fiat instead of running
  // straight through. The check skips the freeze when there is nothing to freeze.
  if (money.gt(0)) ledger.freeze(buyer, 'vndk', money.toFixed(), { type: 'order' });
  ledger.deposit(id, 'btc', all, { type: 'deposit' });
  expect((await read()).trade.status).toBe('awaiting_fiat');
  ledger.deposit(buyer, 'vndk', '1000000000', { type: 'deposit' });
  // Nobody marks a payment or releases here. Once the coin and then the money are there, the trade
  // finishes by itself.
  expect((await read()).trade.status).toBe('released');
});

test('nobody who pays from the wallet waits for coins that the owner of an offer has not got', async () => {
  const { ledger } = exchange.sandbox;
  const offer = offerBook(exchange.sandbox)
    .all()
    .find(
      ({ record: { offer_type, coin_currency, payment_method, country_code } }) =>
        offer_type === 'sell' && coin_currency === 'btc' && payment_method === 'fiat_wallet' && country_code === 'vn',
    );
  const owner = offer?.owner.id ?? 0;
  // This time the seller owns the offer and the taker pays. The request is refused outright, where
  // a taker who lacked coins was given an awaiting trade.
  ledger.freeze(owner, 'btc', ledger.available(owner, 'btc').toFixed(), { type: 'order' });
  const request = { offer_id: offer?.record.id, coin_amount: offer?.record.min_amount };
  const { body } = await as('linh')('POST', '/api/v1/trades', request);
  expect(body.message).toMatch(/^The seller doesn't have enough coins left/);
});

test('nobody outside a trade can read or move it', async () => {
  const { ref } = await open('linh', 'sell');
  const chidi = as('chidi');
  expect((await chidi('GET', `/api/v1/trades/${ref}`)).status).toBe(404);
  expect((await chidi('GET', `/api/v1/messages?trade_ref=${ref}`)).status).toBe(404);
  // An outsider gets 404 even for a command, so the answer doesn't tell them that the trade
  // exists. The buyer below is part of the trade and gets 403, because release is not theirs to
  // give.
  expect((await chidi('POST', `/api/v1/trades/${ref}/release`)).status).toBe(404);
  expect((await as('linh')('POST', `/api/v1/trades/${ref}/release`)).status).toBe(403);
});

test('coins neither appear nor vanish, in whatever order people command, and nothing stays locked', async () => {
  const { random, users, clock } = exchange.sandbox;
  const words = ['mark_as_paid', 'release', 'cancel', 'dispute', 'reopen', 'pick', 'unpick', 'try_start'];
  const total = everything();
  for (let round = 0; round < 40; round++) {
    // Even rounds take a sell offer and odd rounds a buy offer, so linh is buyer and seller in
    // turn.
    const { ref, owner } = await open('linh', round % 2 ? 'buy' : 'sell');
    if (!ref) continue; // the offer is used up
    users.named(owner).played = false; // these commands are the only ones
    const sides = [as('linh'), as(owner)];
    for (let step = 0; step < 12; step++) {
      const word = random.pick(words);
      const times = random.between(1, 2);
      // One person is chosen for the step and sends the same word once or twice at the same
      // moment, which also tries out doubled requests.
      const ask = random.pick(sides);
      await Promise.all(
        Array.from({ length: times }, () => ask('POST', `/api/v1/trades/${ref}/${word}`, { reason: '' })),
      );
      // Many of these commands are refused, and that is fine. The answers are not looked at, only
      // that the sum stays the same after each step.
      expect(everything()).toBe(total);
    }
    // The owner is played again before the next round, because the offer is looked up among played
    // owners.
    users.named(owner).played = true;
  }
  clock.advance(3 * 3600_000); // whatever is left runs out of time, and the support team decides disputes
  expect(frozen().toFixed()).toBe('0');
});

test('a cancelled trade comes back only while the offer still has its coin', async () => {
  const { ref, offer } = await open('linh', 'sell');
  const linh = as('linh');
  await linh('POST', `/api/v1/trades/${ref}/cancel`);
  const left = offer.record.total_amount;
  // The cancelled trade gave its coin back to the offer, so an offer emptied since then has
  // nothing to reopen it with.
  offer.record.total_amount = '0'; // others were quicker
  expect((await linh('POST', `/api/v1/trades/${ref}/reopen`)).status).toBe(422);

  // The earlier refusal must not have used up the chance: with the amount restored, the same
  // request succeeds.
  offer.record.total_amount = left;
  expect((await linh('POST', `/api/v1/trades/${ref}/reopen`)).status).toBe(200);
});

test('nobody comes back days later for coins at the price of another day', async () => {
  const { ref } = await open('linh', 'sell');
  const ask = async (command: string) => (await as('linh')('POST', `/api/v1/trades/${ref}/${command}`)).status;
  const { clock } = exchange.sandbox;
  // Each time anew it would lock the seller's coins for longer.
  const answers: number[] = [];
  // The attempts to reopen come 0, 1, 2, 3 and 4 hours after the start. The first two succeed, and
  // from the third on the trade stays closed although it was reopened in between.
  for (let hour = 0; hour < 5; hour += 1) {
    await ask('cancel');
    answers.push(await ask('reopen'));
    clock.advance(3600_000);
  }
  expect(answers).toEqual([200, 200, 422, 422, 422]);
});

test('whoever names a price of their own opens no trade: what is off by more than rounding was never shown', async () => {
  const { offers } = (
    await as('linh')('GET', '/api/v1/offers?scope=public&offer_type=sell&coin_currency=usdt&country_code=vn')
  ).body;
  // A fixed price is needed so that the worth computed here still holds when the trade is opened.
  const offer = offers.find((one: OfferRecord) => one.fixed_coin_price && one.payment_method === 'local_bank');
  const worth = Number(offer.min_amount) * Number(offer.price_per_coin);
  const open = async (share: number) => {
    // The share scales the money but not the coins. At 0.99 it is one percent short and refused;
    // at 1 only the rounding to a whole number is left, and that is accepted.
    const data = { offer_id: offer.id, coin_amount: offer.min_amount, fiat_amount: String(Math.round(worth * share)) };
    return (await as('linh')('POST', '/api/v1/trades', data)).body.error_code;
  };
  expect(await open(0.99)).toBe('price_changed');
  expect(await open(1)).toBeUndefined();
});

test('whoever looks at something else is told that the money was sent, and of a message', async () => {
  const { notices, users } = exchange.sandbox;
  const { ref, owner } = await open('linh', 'sell');
  const seller = users.named(owner).id;
  await as('linh')('POST', '/api/v1/messages', { trade_ref: ref, content: 'Hello' });
  await as('linh')('POST', `/api/v1/trades/${ref}/mark_as_paid`);
  // Other notices and their order don't matter, only that both of these are among them.
  expect(notices.of(seller).map(({ message }) => message)).toEqual(
    expect.arrayContaining([expect.stringContaining('linh wrote to you'), expect.stringContaining('sent the money')]),
  );
});

test('of several services or gift cards a trade is paid by one: the seller chooses it, the buyer sees it', async () => {
  const linh = as('linh');
  // The trade is opened by linh as seller but read as the buyer, because the point is what the
  // buyer gets to see of the seller's choice.
  const paidBy = async (isRight: (record: OfferRecord) => boolean, payment_details: object) => {
    const { sandbox } = exchange;
    const offer = offerBook(sandbox)
      .all()
      .find(({ record, owner }) => record.offer_type === 'buy' && owner.played && isRight(record));
    const { id, min_amount: coin_amount } = offer?.record ?? {};
    const { body } = await linh('POST', '/api/v1/trades', { offer_id: id, coin_amount, payment_details });
    const buyer = as(offer?.owner.record.username ?? '');
    return (await buyer('GET', `/api/v1/trades/${body.ref}`)).body as TradeWithRole;
  };
  const momo = await paidBy(({ payment_method }) => /MoMo\|\|\|ZaloPay/.test(payment_method), {
    payment_method: 'ZaloPay',
    phone_number: '0903123456',
  });
  // The chosen service moves out of the details: ZaloPay becomes the payment method and only the
  // phone number stays in payment_details.
  expect([momo.payment_method, momo.payment_details]).toEqual(['ZaloPay', { phone_number: '0903123456' }]);

  // No card is named here, and the trade must still end up with a single type, without the
  // separator of the offer's list.
  const card = await paidBy(({ gift_card_type }) => Boolean(gift_card_type?.includes('|||')), {});
  expect(card.trade.gift_card_type).toMatch(/^[^|]+$/);
});

test('a buyer chooses the gift card, and has not paid before its code is sent', async () => {
  const linh = as('linh');
  const { record } =
    offerBook(exchange.sandbox)
      .all()
      .find(
        ({ record, owner }) => record.offer_type === 'sell' && owner.played && record.gift_card_type?.includes('|||'),
      ) ?? {};
  // The second type of the list is taken, since a trade that ignored the choice and fell back on
  // the first would otherwise pass.
  const gift_card_type = record?.gift_card_type?.split('|||')[1];
  const { body } = await linh('POST', '/api/v1/trades', {
    offer_id: record?.id,
    coin_amount: record?.min_amount,
    payment_details: { gift_card_type },
  });
  const path = `/api/v1/trades/${body.ref}`;
  expect(((await linh('GET', path)).body as TradeWithRole).trade.gift_card_type).toBe(gift_card_type);

  const pay = async () => (await linh('POST', `${path}/mark_as_paid`)).status;
  // The same request is refused before the code is in the chat and accepted after it, so only the
  // message makes the difference.
  expect(await pay()).toBe(422);
  await linh('POST', '/api/v1/messages', { trade_ref: body.ref, content: `Mã thẻ ${gift_card_type}: ABCD-1234` });
  expect(await pay()).toBe(200);
});

test('a message that is too long is refused, not cut', async () => {
  const { ref } = await open('linh', 'sell');
  const write = (length: number) =>
    as('linh')('POST', '/api/v1/messages', { trade_ref: ref, content: 'a'.repeat(length) });
  // 2000 characters are the most that is accepted; 2001 are refused as a whole.
  expect([(await write(2001)).status, (await write(2000)).status]).toEqual([422, 200]);
});

test('the list that is asked for by mail holds the trades of its tab', async () => {
  const download = async (tab: string) => {
    await exchange.as('chidi')('GET', `/api/v1/trades/download?tradeStatus=${tab}`);
    const text = exchange.sandbox.operator.letters()[0]?.text ?? '';
    // The second column holds the status, and the set folds equal rows into one. An empty letter
    // still splits into one empty row without a second column, which gives the undefined expected
    // for the disputed tab.
    return new Set(text.split('\n').map(row => row.split(',')[1]));
  };
  expect([await download('completed'), await download('disputed')]).toEqual([
    new Set(['released']),
    new Set([undefined]),
  ]);
});

test('a trade is found in all tabs by what a bank writes of it', async () => {
  const linh = as('linh');
  const { ref, owner } = await open('linh', 'sell');
  await linh('POST', `/api/v1/trades/${ref}/cancel`);
  const { trade, partner } = (await linh('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole;
  const amount = Number(trade.fiat_amount);
  const find = async (words: string, tab = 'all') => {
    const path = `/api/v2/trades?tradeStatus=${tab}&ref=${encodeURIComponent(words)}`;
    return ((await linh('GET', path)).body as { trades: TradeWithRole[] }).trades.map(one => one.trade.ref);
  };
  // The words are compared together with the result, so a failure shows which of them found the
  // wrong trades.
  for (const words of [owner, partner.username, String(trade.coin_amount)])
    expect([words, await find(words)]).toEqual([words, [ref]]);
  expect(await find(owner, 'active')).toEqual([]);
  expect(await find('nobody')).toEqual([]);

  // Another one, ten times as large, begins with the same figures.
  const { ref: larger } = await open('linh', 'sell');
  // Adding a zero to the text makes the amount ten times as large: 500000 becomes 5000000. It is
  // set on the trade in the book itself, so the search sees it.
  tradeBook(exchange.sandbox).find(larger, exchange.sandbox.users.named('linh')).fiat_amount = `${amount}0`;
  // An amount of 1234567 would be written as "+1,234,567 VND", "1.234.567đ" and "VND 1234567.00".
  // Each must find the smaller trade alone, so neither separators nor decimals may be read as
  // further digits.
  const written = [`+${amount.toLocaleString('en')} VND`, `${amount.toLocaleString('de')}đ`, `VND ${amount}.00`];
  for (const words of [ref.toLowerCase(), `#${ref}`, ...written])
    expect([words, await find(words)]).toEqual([words, [ref]]);
  // Without its last digit the number is the beginning of both amounts, so a part of an amount
  // finds both trades.
  expect((await find(String(amount).slice(0, -1))).length).toBe(2);
});
