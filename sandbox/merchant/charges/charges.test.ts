/*
 * Drives merchant charges from asking to paid, through the same HTTP routes that payers use, and
 * checks status, received amount and the wallets of both sides. `ask` makes a charge for the owner
 * of the tea house, `pay` chooses a way to pay it, and `balance` is compared before and after.
 * Time passes when a test advances the sandbox clock, so the steps between two advances decide
 * what has already happened. `exchange.operate` stands for outside events, such as a new price or
 * a transfer that falls short.
 */
import type { MerchantCharge } from '@/features/merchant/payment/records';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { useExchange } from '../../testing';
import { shopList } from '../shops/shopList';
import type { Charge, NewCharge } from './charge';
import { chargeCourse } from './chargeCourse';
import { chargeList } from './chargeList';

const exchange = useExchange();

/**
 * An object passed in replaces the default as a whole and isn't merged with it: whoever sets
 * another field has to give `coin_amount` again, as the test with an outside address does.
 */
const ask = (wanted: Partial<NewCharge> = { coin_amount: '25' }): Charge =>
  chargeList(exchange.sandbox).make({ merchant: shopList(exchange.sandbox).teaHouse.owner, ...wanted });
const pathOf = ({ facts }: Charge) => `/api/v1/payer/merchant_charges/${facts.ref}`;
const balance = (username: string, coin = 'usdt') => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.available(users.named(username).id, coin));
};
/** Confirms what it costs at this moment. */
const pay = (charge: Charge, payment_method: string, payment_coin_currency = 'usdt', username = 'linh') => {
  // Read just before paying, since an expired quote is renewed by reading it. The amount sent
  // along is then the one that the server compares with, whatever the price was when the charge
  // was made.
  const prices = chargeList(exchange.sandbox).read(charge).equivalent_coin_amounts;
  const payment_coin_amount = prices?.[payment_coin_currency];
  const choice = { payment_method, payment_coin_currency, payment_coin_amount };
  return exchange.as(username)('POST', `${pathOf(charge)}/pay`, choice);
};

test('a charge is paid from the wallet once, and each of its two people sees it', async () => {
  const [linh, chidi] = [balance('linh'), balance('chidi')];
  const charge = ask();
  expect((await pay(charge, 'vantorix_coin_wallet')).body).toMatchObject({ status: 'pre_processing' });
  expect((await pay(charge, 'vantorix_coin_wallet')).status).toBe(422);
  // Three seconds complete a payment from the wallet, but the gift for a first payment isn't in
  // yet: the difference is a full -25.
  exchange.sandbox.clock.advance(3000);
  expect(charge.facts.status).toBe('completed');
  expect([balance('linh') - linh, balance('chidi') - chidi]).toEqual([-25, 25]);
});

test('whoever won with their first payment can win again with a later one', async () => {
  const { clock, users } = exchange.sandbox;
  const costs: number[] = [];
  for (const _payment of [1, 2, 3, 4]) {
    const before = balance('arjun');
    const charge = ask({ coin_amount: '5', payer: users.named('arjun') });
    await pay(charge, 'vantorix_coin_wallet', 'usdt', 'arjun');
    // Long enough for the gift too. If it came later, it would fall into the next round and be
    // missing from this one's cost.
    clock.advance(6000);
    // A payment of 5 with a gift of 1 costs 4, so the list below says that the first and the
    // fourth payment won.
    costs.push(before - balance('arjun'));
  }
  expect(costs).toEqual([4, 5, 5, 4]); // a gift is 1 USDT
});

test('a till asks nobody by name: whoever chooses first how to pay its charge pays it, never the merchant', async () => {
  const charge = ask();
  const opens = async (username: string) => (await exchange.as(username)('GET', pathOf(charge))).body;
  expect(await opens('chidi')).toMatchObject({ message: expect.stringMatching('This payment comes to you') });
  expect(await opens('arjun')).toMatchObject({ payer_username: 'arjun' });
  expect(await opens('linh')).toMatchObject({ payer_username: 'linh' });
  // Until here the payer was whoever had opened the charge last, first arjun and then linh.
  // Choosing a way to pay settles it on linh.
  await pay(charge, 'deposit_coin');
  expect(await opens('arjun')).toEqual({ message: 'Somebody else is paying this. Ask the shop for a new code.' });

  // A charge that names its payer isn't a till: to others it doesn't exist, so they get a 404 and
  // no hint that somebody else is paying.
  const invoice = ask({ coin_amount: '5', payer: exchange.sandbox.users.named('linh') });
  expect((await exchange.as('arjun')('GET', pathOf(invoice))).status).toBe(404);
});

test('too little leaves the charge open, the rest completes it, and what is too much stays with the payer', async () => {
  const before = balance('linh');
  const charge = ask();
  const read = async (): Promise<MerchantCharge> => (await exchange.as('linh')('GET', pathOf(charge))).body;
  // 60 percent of the missing 25 is 15. The coin is seen after 10 seconds and confirmed after 10
  // more, which the 21 seconds below cover.
  await exchange.operate('next-charge-deposit', { percent: '60' });
  await pay(charge, 'deposit_coin');
  exchange.sandbox.clock.advance(21_000);
  expect(await read()).toMatchObject({ status: 'pending', received_coin_amount: '15' });

  // Percent of what is still missing, not of the whole: 300 percent of 10 is 30, and 15 + 30 = 45.
  // The shop gets 25 of it and 20 stay in the wallet.
  await exchange.operate('next-charge-deposit', { percent: '300' });
  // Makes the outside wallet send again. That works because the first transfer is over; while one
  // is under way, another request is ignored.
  await exchange.as('linh')('POST', `${pathOf(charge)}/confirm_coin_deposited`, {});
  exchange.sandbox.clock.advance(24_000);
  expect(await read()).toMatchObject({ status: 'completed', received_coin_amount: '45' });
  expect(balance('linh') - before).toBe(20);
});

test('what came in part and was spent is missing again', async () => {
  const { ledger, users, clock } = exchange.sandbox;
  const linh = users.named('linh').id;
  const charge = ask();
  await exchange.operate('next-charge-deposit', { percent: '60' });
  await pay(charge, 'deposit_coin');
  clock.advance(21_000);
  // Leaves 5 in the wallet, less than the 15 that came in. The charge can't count coin that is
  // gone, so it falls back to 5, and the 20 below make it 25.
  ledger.withdraw(linh, 'usdt', balance('linh') - 5, { type: 'coin_withdrawal' });
  expect(charge.facts).toMatchObject({ status: 'pending', received_coin_amount: '5' });

  await exchange.operate('deposit', { username: 'linh', currency: 'usdt', amount: '20' });
  clock.advance(3000);
  expect(charge.facts).toMatchObject({ status: 'completed', received_coin_amount: '25', coin_sent: '25' });
});

test('what is enough at a new price pays without anything more', async () => {
  const charge = ask();
  await exchange.operate('next-charge-deposit', { percent: '60' });
  await pay(charge, 'deposit_coin', 'btc');
  exchange.sandbox.clock.advance(21_000);
  expect(charge.facts.status).toBe('pending');
  // A dearer bitcoin means that less of it is needed: with USDT at one dollar, 25 USDT and the
  // swap fee of 0.2 percent come to about 0.000025 BTC, which the part already sent covers.
  await exchange.operate('set-price', { coin: 'btc', usd: '1000000' });
  // Beyond the 60 seconds for which a quote holds. Before that, the old price would still be asked
  // for.
  exchange.sandbox.clock.advance(70_000);
  expect(charge.facts.status).toBe('completed');
});

test('a payment that is lost on its way stays away, also when its payer says that it was sent', async () => {
  const charge = ask();
  // With 0 the outside wallet marks the charge as under way and never clears that mark, so the
  // confirmation below can't start a second transfer.
  await exchange.operate('next-charge-deposit', { percent: '0' });
  await pay(charge, 'deposit_coin');
  await exchange.as('linh')('POST', `${pathOf(charge)}/confirm_coin_deposited`, {});
  exchange.sandbox.clock.advance(24_000);
  expect(charge.facts).toMatchObject({ status: 'pending', received_coin_amount: '0' });
});

test('what comes too late pays nothing: it is in the wallet, and the charge says so', async () => {
  const before = balance('linh');
  const charge = ask();
  // Starts a transfer from outside as well, but the clock isn't advanced in this test, so that one
  // doesn't arrive. What is counted below are the operator's deposits.
  await pay(charge, 'deposit_coin');
  await exchange.operate('end-charge');
  await exchange.operate('deposit', { username: 'linh', currency: 'usdt', amount: '25' });
  expect(charge.facts).toMatchObject({ status: 'cancelled', received_coin_amount: '25' });
  expect(balance('linh') - before).toBe(25);

  await exchange.operate('deposit', { username: 'linh', currency: 'usdt', amount: '400' });
  expect(charge.facts.received_coin_amount).toBe('25'); // the shop learns of no other deposit
});

test('another coin is swapped at the price that the payer was shown', async () => {
  const [btc, chidi] = [balance('linh', 'btc'), balance('chidi')];
  const charge = ask();
  await pay(charge, 'vantorix_coin_wallet', 'btc');
  exchange.sandbox.clock.advance(3000);
  // `coin_sent` is in the coin that the payer gave, while the shop gets exactly the 25 USDT it
  // asked for. Compared to 8 decimals because subtracting floating-point balances leaves a tiny
  // rest.
  expect(btc - balance('linh', 'btc')).toBeCloseTo(Number(charge.facts.coin_sent), 8);
  expect(balance('chidi') - chidi).toBe(25);
});

test('nobody pays more than they have confirmed: a price that has risen meanwhile is refused', async () => {
  const before = balance('linh', 'btc');
  const charge = ask();
  const linh = exchange.as('linh');
  const confirmed = (await linh('GET', pathOf(charge))).body.equivalent_coin_amounts.btc;
  // A cheaper bitcoin makes the charge dearer in BTC: at 20000 dollars, 25 USDT with the fee cost
  // about 0.00125 BTC. The 61 seconds let the old quote run out.
  await exchange.operate('set-price', { coin: 'btc', usd: '20000' });
  exchange.sandbox.clock.advance(61_000);
  const way = { payment_method: 'vantorix_coin_wallet', payment_coin_currency: 'btc' };
  // The old amount is refused, and so is a choice that names no amount at all: silence doesn't
  // count as consent to the new price.
  const tries = [{ ...way, payment_coin_amount: confirmed }, way];
  for (const choice of tries) expect((await linh('POST', `${pathOf(charge)}/pay`, choice)).status).toBe(422);
  expect(balance('linh', 'btc')).toBe(before);
  expect((await pay(charge, 'vantorix_coin_wallet', 'btc')).body.status).toBe('pre_processing');
});

// Level, amount, coin and the expected help. The limits are 200, 1000 and 5000 USDT, so 201 needs
// level 2 and 1200 needs level 3. Above 5000 no level helps, which is why 1 BTC and 5001 USDT name
// the quota instead.
test.each([
  [0, '1', 'usdt', { required_level: 1 }], // else shops make up customers, and get what newcomers are given
  [1, '201', 'usdt', { required_level: 2 }],
  [1, '1', 'btc', { payment_quota_usdt: '5000' }],
  [2, '1200', 'usdt', { required_level: 3 }],
  [3, '5001', 'usdt', { payment_quota_usdt: '5000' }],
])(
  'at level %i, %s %s is too much for one payment from the wallet, and what helps is said',
  async (level, amount, coin, help) => {
    await exchange.operate('user-level', { username: 'hoa', level: String(level) });
    const charge = ask({ coin_amount: amount, coin_currency: coin });
    const { body } = await pay(charge, 'vantorix_coin_wallet', coin, 'hoa');
    expect(body).toMatchObject(help);
  },
);

test('coin that is bought for a charge pays it: from another user, or once from a partner', async () => {
  const { sandbox, as } = exchange;
  const linh = as('linh');
  const charge = ask();
  await pay(charge, 'buy_coin');
  sandbox.clock.advance(896_000);
  const query = 'offer_type=sell&coin_currency=usdt&country_code=vn&amount=25&payment_methods[]=local_bank';
  const [offer] = (await linh('GET', `/api/v1/offers/best?${query}`)).body.offers;
  // Ties the trade to the charge, so that the charge shows it to its payer and is paid once the
  // coin is released.
  const tradable = { tradable_type: 'MerchantCharge', tradable_ref: charge.facts.ref };
  const opened = await linh('POST', '/api/v1/trades', { offer_id: offer.id, coin_amount: '25', ...tradable });
  expect((await linh('GET', pathOf(charge))).body.trade_with_role.trade.tradable_ref).toBe(charge.facts.ref);
  const trades = tradeBook(sandbox);
  const trade = trades.named(opened.body.ref);
  sandbox.clock.advance(5000);
  expect(charge.facts.status).toBe('confirmed'); // the seller's time is not the customer's
  trades.move(trade, 'released');
  sandbox.clock.advance(6000); // until the gift for a first payment has come
  expect(charge.facts.status).toBe('completed');

  const other = ask();
  await pay(other, 'buy_coin');
  // Taken after the gift has arrived, or the gift would disturb the comparison at the end: 25 come
  // in from the partner and 25 go on to the shop.
  const before = balance('linh');
  const bought = await linh('POST', `${pathOf(other)}/buy_coin_from_partner`, { name: 'Coin Kiosk' });
  const page = `${new URL(bought.body.redirect_url).pathname}/paid`;
  await linh('POST', page);
  // Sent twice on purpose: the purchase is over after the first time, so the second just redirects
  // and deposits nothing.
  await linh('POST', page);
  sandbox.clock.advance(3000);
  expect(other.facts).toMatchObject({ status: 'completed', received_coin_amount: '25' });
  expect(balance('linh')).toBe(before);
});

test('a partner sells what is still missing, not all of it again', async () => {
  const charge = ask();
  await pay(charge, 'buy_coin');
  // The same two steps as on a partner's page: the ledger puts coin into the wallet, and `receive`
  // counts it towards the charge. 25 - 10 leaves 15 at both partners.
  exchange.sandbox.ledger.deposit(exchange.sandbox.users.named('linh').id, 'usdt', 10, { type: 'trade' });
  chargeCourse(exchange.sandbox).receive(charge, 10);
  const { buy_coin_partners } = (await exchange.as('linh')('GET', pathOf(charge))).body;
  expect(buy_coin_partners).toMatchObject([{ coin_amount: '15' }, { coin_amount: '15' }]);
});

test('who waits for a deposit and buys from a partner instead has sent the coin once', async () => {
  const linh = exchange.as('linh');
  const charge = ask();
  await pay(charge, 'buy_coin');
  const { body } = await linh('POST', `${pathOf(charge)}/buy_coin_from_partner`, { name: 'Coin Kiosk' });
  // Keeps the outside wallet from sending, so the partner's coin is all that arrives. It already
  // counts as the awaited deposit; calling `receive` for it too would make 50.
  await exchange.operate('next-charge-deposit', { percent: '0' });
  await pay(charge, 'deposit_coin');
  await linh('POST', `${new URL(body.redirect_url).pathname}/paid`);
  expect(charge.facts.received_coin_amount).toBe('25');
});

test('what somebody buys from a partner is theirs, whoever else looks at the till meanwhile', async () => {
  const charge = ask();
  const arjun = exchange.as('arjun');
  const { body } = await arjun('POST', `${pathOf(charge)}/buy_coin_from_partner`, { name: 'Coin Kiosk' });
  const before = [balance('arjun'), balance('linh')];
  // Opening the till makes linh its payer, but the purchase has kept arjun as its own.
  await exchange.as('linh')('GET', pathOf(charge));
  await arjun('POST', `${new URL(body.redirect_url).pathname}/paid`);
  expect([balance('arjun'), balance('linh')]).toEqual([(before[0] ?? 0) + 25, before[1]]);
});

test('bought coin goes on to the address of the shop; paid from the wallet it stays', async () => {
  const linh = exchange.as('linh');
  const [before, outside] = [balance('chidi'), { coin_address: 'TQ5pV1nB8k', coin_layer: 'tron' }];
  const bought = ask({ coin_amount: '25', ...outside });
  await pay(bought, 'buy_coin');
  const { body } = await linh('POST', `${pathOf(bought)}/buy_coin_from_partner`, { name: 'Coin Kiosk' });
  await linh('POST', `${new URL(body.redirect_url).pathname}/paid`);
  exchange.sandbox.clock.advance(3000);
  // The shop's balance here doesn't change, because the coin went on to its outside address.
  expect([bought.facts.status, balance('chidi') - before]).toEqual(['completed', 0]);

  await pay(ask({ coin_amount: '25', ...outside }), 'vantorix_coin_wallet');
  exchange.sandbox.clock.advance(3000);
  expect(balance('chidi') - before).toBe(25);
});

test('nobody but the payer learns how they get the coin', async () => {
  const charge = ask();
  await pay(charge, 'deposit_coin');
  const { body } = await exchange.as('chidi')('GET', `/api/v1/merchant/merchant_charges/${charge.facts.id}`);
  // Checked first, so that an error without these fields can't pass for a charge that hides them.
  expect(body).toMatchObject({ ref: charge.facts.ref });
  expect(body.deposit_addresses ?? body.trade_with_role).toBeUndefined();
});
