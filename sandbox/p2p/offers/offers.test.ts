/*
 * Checks offers through the sandbox's own API, as visitors, owners and other traders meet them. A
 * test speaks as one or more users, finds or writes an offer by request, and reads it back to see
 * what the change did and who can see it. Only the clock is moved directly, to test schedules. The
 * tables of cases send one altered form after another through the same steps.
 */
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import { useExchange } from '../../testing';

const exchange = useExchange();

/**
 * Speaks for one user, or for a visitor when no name is given. Facts handed to list replace its
 * defaults but do not clear them: a search with only scope "my" still asks for sell offers in vn.
 */
const as = (username?: string) => {
  const ask = exchange.as(username);
  const list = async (facts: Record<string, string>) => {
    const query = new URLSearchParams({ scope: 'public', offer_type: 'sell', country_code: 'vn', ...facts });
    return (await ask('GET', `/api/v1/offers?${query}`)).body as OffersAnswer;
  };
  return { ask, list };
};
/**
 * Prices arrive as text and must become numbers before sorting: as text, "1000" would come before
 * "999".
 */
const prices = ({ offers }: OffersAnswer) => offers.map(one => Number(one.price_per_coin));

test('the market shows the best price first, by what somebody looks for', async () => {
  const { list } = as();
  const sellers = await list({ coin_currency: 'btc', 'payment_methods[]': 'all' });
  expect(sellers.offers.length).toBeGreaterThan(3);
  // Each call of prices builds a new array, so sorting one in place leaves the other in the order
  // that the market sent.
  expect(prices(sellers)).toEqual(prices(sellers).sort((a, b) => a - b));
  const buyers = await list({ offer_type: 'buy', coin_currency: 'btc' });
  // The side is that of the offer's owner. Whoever answers a buy offer sells, so the highest price
  // is the best one and comes first.
  expect(prices(buyers)).toEqual(prices(buyers).sort((a, b) => b - a));
  expect(prices(buyers)[0]).toBeLessThan(prices(sellers)[0] as number);

  const everywhere = await list({ country_code: 'global', 'payment_methods[]': 'MoMo' });
  const ways = everywhere.offers.map((one: OfferRecord) => one.payment_method.split('|||'));
  // Without this the next check would mean nothing, since every is true for an empty list.
  expect(ways.length).toBeGreaterThan(0);
  expect(ways.every(names => names.includes('MoMo'))).toBe(true);
});

test('everybody who takes an amount is found, and the rates of the market are prices that somebody offers', async () => {
  const { ask, list } = as();
  const sought = 'offer_type=sell&coin_currency=btc&country_code=vn&currency=VND&amount=5000000';
  expect((await ask('GET', `/api/v1/offers/best?${sought}`)).body.offers.length).toBeGreaterThan(20);

  const { vn } = (await ask('GET', '/api/v1/rates/ads')).body;
  // If nothing is found, the 0 makes the ratio below infinite or not a number, so the test fails
  // instead of passing on an empty market.
  const [cheapest = 0] = prices(await list({ coin_currency: 'btc' }));
  const [highest = 0] = prices(await list({ coin_currency: 'btc', offer_type: 'buy' }));
  // Compares a ratio, because a difference between prices in the millions would have to be tiny to
  // pass. Eight decimals allow a gap of less than 0.000000005.
  expect(vn.btc_ask / cheapest).toBeCloseTo(1, 8);
  expect(vn.btc_bid / highest).toBeCloseTo(1, 8);
});

test('only its owner works on an offer, and others see it only while it is on', async () => {
  const linh = as('linh');
  const mine = (await linh.list({ scope: 'my', 'payment_methods[]': 'MoMo' })).offers[0] as OfferRecord;
  const path = `/api/v1/my_offers/${mine.id}`;
  const isShown = async () =>
    (await as().list({ scope: 'personal', username: 'linh' })).offers.some(one => one.id === mine.id);

  // The offer must still be shown after this refusal: ownership is checked before anything is
  // switched.
  expect((await as('chidi').ask('PUT', `${path}/disable`)).status).toBe(403);
  expect(await isShown()).toBe(true);
  await linh.ask('PUT', `${path}/disable`);
  expect(await isShown()).toBe(false);
  await linh.ask('PUT', `${path}/enable`);

  // It is 7 in the morning where the offer is made.
  await linh.ask('PUT', path, { schedule_enabled: true, schedule_from: '08:00', schedule_to: '06:00' });
  // The range runs over midnight, so the offer is on from 08:00 or before 06:00. 07:00 is in the
  // gap; two hours later, 09:00 is inside.
  expect(await isShown()).toBe(false);
  exchange.sandbox.clock.advance(2 * 3600_000);
  expect(await isShown()).toBe(true);

  await linh.ask('PUT', `${path}/remove`);
  expect((await as().ask('GET', `/api/v1/offers/${mine.id}`)).status).toBe(404);
});

test('people who block each other do not meet in the market', async () => {
  const linh = as('linh');
  // With no offers the name is empty, and the first look below fails instead of the test going on
  // with nobody.
  const [{ username } = { username: '' }] = (await linh.list({ coin_currency: 'btc' })).offers;
  // Asks for a long page, so that a trader who is missing was left out and not merely pushed to
  // the next page.
  const sees = async () => (await linh.list({ per_page: '500' })).offers.some(one => one.username === username);
  expect(await sees()).toBe(true);

  await linh.ask('POST', `/api/v1/profile/${username}/update_block`, { is_blocked: true });
  expect(await sees()).toBe(false);
  expect((await linh.ask('GET', `/api/v1/profile/${username}`)).body.blocked_by_current_user).toBe(true);
  const write = (from: string, receiver_username: string) =>
    as(from).ask('POST', '/api/v1/messages', { receiver_username, content: 'Hi' });
  // The block also holds against the one who was blocked: they cannot write to linh, while chidi,
  // who is not blocked, still can.
  expect([(await write(username, 'linh')).status, (await write('chidi', 'linh')).status]).toEqual([403, 200]);
  expect((await linh.ask('GET', '/api/v1/blockings')).body.blockings).toContainEqual({ blockee_username: username });
});

test('an offer reads back as it was written, and is published once', async () => {
  const { ask, list } = as('linh');
  // The amounts are chosen to show any loss on the way: a trip through a number would turn
  // "1650000000.10" into "1650000000.1", and rounding would cut the eighth decimal of the total.
  const written = {
    offer_type: 'sell',
    coin_currency: 'btc',
    currency: 'VND',
    country_code: 'vn',
    coin_price_type: 'fixed',
    fixed_coin_price: '1650000000.10',
    total_amount: '0.00300001',
    min_amount: '0.0001',
    max_amount: '0.00300001',
    payment_method: 'local_bank',
    payment_details: { bank_name: 'ACB', bank_account_number: '0071001234567', bank_account_name: 'LINH' },
    terms_of_trade: 'Only from your own account.',
  };
  const request = { ...written, request_key: 'offer-1' };
  const { id } = (await ask('POST', '/api/v1/my_offers', request)).body;
  // The same key sent again answers with the first offer's id. The count at the end shows that no
  // second offer was made.
  expect((await ask('POST', '/api/v1/my_offers', request)).body.id).toBe(id);
  expect((await ask('GET', `/api/v1/my_offers/${id}/edit`)).body).toMatchObject(written);
  const seen = (await as('chidi').ask('GET', `/api/v1/offers/${id}`)).body;
  expect(seen).toMatchObject({ total_amount: '0.00300001', terms_of_trade: written.terms_of_trade });
  // Each name has its own check: asked for together, one missing name would be enough to pass
  // while the other was still there.
  expect(Object.keys(seen)).not.toEqual(expect.arrayContaining(['payment_details']));
  expect(Object.keys(seen)).not.toEqual(expect.arrayContaining(['request_key']));
  expect((await list({ scope: 'my' })).offers.filter(one => one.total_amount === written.total_amount)).toHaveLength(1);
});

// Each row spoils a form that is otherwise accepted. The empty smallest trade needs a check of its
// own, since the comparison of amounts reads it as 0 and would let it through.
test.each([
  ['money that nobody knows', { currency: 'XXX' }],
  ['a coin that nobody knows', { coin_currency: 'xxx', coin_price_type: 'fixed', fixed_coin_price: '1' }],
  ['a price that is none', { margin: 'abc' }],
  ['a price below nothing', { coin_price_type: 'fixed', fixed_coin_price: '-1' }],
  ['a text that is none', { payment_descriptions: { b: 1 } }],
  ['ways to pay that are none', { payment_info: [null] }],
  ['banks that are none', { payment_info: [{ payment_method: 'local_bank', options: 5 }] }],
  ['a side that is none', { offer_type: 'Sell' }],
  ['a country that is none', { country_code: '../vn' }],
  ['no way to pay', { payment_method: null }],
  ['gift cards that are none', { payment_method: 'Gift Cards', gift_card_type: 5 }],
  ['a smallest trade that is no number', { min_amount: '' }],
  ['no time to pay', { payment_time: 0.01 }],
  ['praise that sounds like ours', { tags: ['Verified by Vantorix'] }],
  ['a whole book', { terms_of_trade: 'x'.repeat(30_000) }],
  ['a whole book for an account', { payment_details: { bank_account_name: 'x'.repeat(30_000) } }],
  ['an account that is no text', { payment_details: { bank_account_number: ['123456789'] } }],
])('an offer with %s is not taken, new or changed: the market would be gone for everybody', async (_, hostile) => {
  const { ask } = as('linh');
  const form = { offer_type: 'sell', coin_currency: 'usdt', total_amount: '20', min_amount: '1', max_amount: '10' };
  // A good offer is needed first, so that the same bad fields can also be sent as a change to
  // something that exists.
  const { id } = (await ask('POST', '/api/v1/my_offers', form)).body;
  for (const [method, path] of [
    ['POST', '/api/v1/my_offers'],
    ['PUT', `/api/v1/my_offers/${id}`],
  ] as const)
    expect((await ask(method, path, { ...form, ...hostile })).status).toBe(422);
});

// The form was opened at 100 and 10 were sold meanwhile, which leaves 90 in the book. Saving takes
// those 10 off whatever the form says: 100 becomes 90, 130 becomes 120, and 10 becomes 0.
test.each([
  ['another price', {}, '90'],
  ['more coins', { total_amount: '130' }, '120'],
  ['fewer than were sold', { total_amount: '10', min_amount: '5', max_amount: '10' }, '0'],
])('what was sold while its owner changed an offer stays sold: %s', async (_, changes, left) => {
  const { ask } = as('linh');
  const amounts = { total_amount: '100', min_amount: '10', max_amount: '100', fixed_coin_price: '25000' };
  const { id } = (await ask('POST', '/api/v1/my_offers', { offer_type: 'sell', coin_currency: 'usdt', ...amounts }))
    .body;
  const path = `/api/v1/my_offers/${id}`;
  // Must be read before the trade below, because its total is what the owner believed to be on
  // offer.
  const { body: opened } = await ask('GET', `${path}/edit`);
  await as('arjun').ask('POST', '/api/v1/trades', { offer_id: id, coin_amount: '10' });
  const saved = { ...opened, known_total_amount: opened.total_amount, fixed_coin_price: '25100', ...changes };
  await ask('PUT', path, saved);
  expect((await ask('GET', `${path}/edit`)).body).toMatchObject({ total_amount: left, fixed_coin_price: '25100' });
});

test('what is withheld as tax is the law of the country, whatever a buyer writes', async () => {
  const { ask } = as('linh');
  const amounts = { coin_currency: 'usdt', total_amount: '20', min_amount: '1', max_amount: '10' };
  const ratioIn = async (country_code: string, currency: string) => {
    const form = { ...amounts, offer_type: 'buy', country_code, currency, tds_deduction_ratio: '0.9' };
    const { id } = (await ask('POST', '/api/v1/my_offers', form)).body;
    // Sent a second time as a change, since creating and changing each work out the ratio by
    // themselves.
    await ask('PUT', `/api/v1/my_offers/${id}`, form);
    return (await ask('GET', `/api/v1/offers/${id}`)).body.tds_deduction_ratio;
  };
  expect([await ratioIn('vn', 'VND'), await ratioIn('in', 'INR')]).toEqual([null, '0.01']);
});

// What the edit form hands out must be accepted when it comes back untouched, including for offers
// that the sandbox invented and nobody typed in.
test.each(['linh', 'chidi'])('%s can save their offers as they are', async username => {
  const { ask, list } = as(username);
  const { offers } = await list({ scope: 'my' });
  expect(offers.length).toBeGreaterThan(0);
  for (const { id } of offers) {
    const path = `/api/v1/my_offers/${id}`;
    expect((await ask('PUT', path, (await ask('GET', `${path}/edit`)).body)).status).toBe(200);
  }
});

test('accounts are kept for the next offer, each for its owner', async () => {
  const { ask } = as('linh');
  const path = '/api/v1/my_payment_methods';
  const names = async () =>
    (await ask('GET', path)).body.my_payment_methods.map((one: { bank_name: string }) => one.bank_name);
  await ask('POST', `${path}/create`, { bank_name: 'ACB' });
  await ask('POST', `${path}/create`, { bank_name: 'BIDV' });
  // Replaces the account in its place: the id stays 1 and the order of the list does not change.
  await ask('PUT', `${path}/1`, { id: 1, bank_name: 'MB Bank' });
  expect(await names()).toEqual(['MB Bank', 'BIDV']);
  // For chidi the answer is that there is no such account, not that it belongs to somebody else.
  expect((await as('chidi').ask('PUT', `${path}/1/remove`, {})).status).toBe(404);
  await ask('PUT', `${path}/1/remove`, {});
  expect(await names()).toEqual(['BIDV']);
});
