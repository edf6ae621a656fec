/*
 * Publishes, lists and takes offers through the API while the standing of the seller changes, and
 * checks when others may trade with them. linh sells and arjun buys; the operator's commands put
 * an account into a state and back again. Trades already under way are followed too: what the
 * buyer may still read, and where a paid one ends up.
 */
import type { OfferRecord } from '@/features/p2p/offers/records';
import { useExchange } from '../testing';

const exchange = useExchange();

const offer = {
  offer_type: 'sell',
  coin_currency: 'usdt',
  currency: 'VND',
  country_code: 'vn',
  coin_price_type: 'fixed',
  fixed_coin_price: '25000',
  total_amount: '100',
  min_amount: '10',
  max_amount: '100',
  payment_method: 'local_bank',
  payment_details: { bank_name: 'ACB', bank_account_number: '0071001234567', bank_account_name: 'TRAN THI LINH' },
};

const publish = async (username: string) => exchange.as(username)('POST', '/api/v1/my_offers', offer);
const take = (offer_id: number) => exchange.as('arjun')('POST', '/api/v1/trades', { offer_id, coin_amount: '10' });
/**
 * The value travels as JSON, so that the flag `true` stays distinct from a text such as 'banned'.
 */
const set = (field: string, value: unknown) =>
  exchange.operate('user-record', { username: 'linh', field, value: JSON.stringify(value) });

test('nobody publishes an offer before they have proven who they are', async () => {
  // Either code will do: the phone number is asked for before the documents, so the answer depends
  // on what the newcomer lacks first.
  for (const newcomer of ['nam', 'sizwe'])
    expect((await publish(newcomer)).body.error_code).toMatch(/^verified_(phone|documents)_required$/);
  await exchange.operate('user-level', { username: 'sizwe', level: '2' });
  expect((await publish('sizwe')).status).toBe(200);
});

test.each([
  ['has locked their account', 'status', 'banned', 'active'],
  ['is about to close their account', 'status', 'suspended', 'active'],
  ['was refused for good', 'doc_status', 'permanently_rejected', 'verified'],
  ['is barred', 'is_in_blacklist', true, false],
])('nobody finds or takes the offers of somebody who %s, until it is over', async (_, field, value, before) => {
  // Published while linh is still in good standing, because a stopped account couldn't publish it
  // later.
  const { id } = (await publish('linh')).body;
  const reads = async (reader: string) => (await exchange.as(reader)('GET', `/api/v1/offers/${id}`)).body;
  const isListed = async () => {
    const { offers } = (await exchange.as('arjun')('GET', '/api/v1/offers?scope=personal&username=linh')).body;
    return offers.some((one: OfferRecord) => one.id === id);
  };

  await set(field, value);
  expect(await isListed()).toBe(false);
  expect((await reads('arjun')).disabled).toBe(true);
  // The owner still sees their own offer as usual; a missing flag counts as well as `false`.
  expect((await reads('linh')).disabled).toBeFalsy();
  expect((await take(id)).status).toBe(422);

  // Setting the old value must be enough: the same offer comes back without being published again.
  await set(field, before);
  expect(await isListed()).toBe(true);
  expect((await take(id)).status).toBe(200);
});

test('whoever buys from a locked account is told no account, and what they have paid the support team decides', async () => {
  const { id } = (await publish('linh')).body;
  // Two trades of 10 out of the 100 on offer: one is marked as paid before the account is locked,
  // the other after.
  const [early, late] = [(await take(id)).body.ref, (await take(id)).body.ref];
  const arjun = exchange.as('arjun');
  const read = async (ref: string) => (await arjun('GET', `/api/v1/trades/${ref}`)).body;
  // Shows that the bank was there to read before, so that the `null` further down means it has
  // been taken away.
  expect((await read(late)).payment_details.bank_name).toBe('ACB');
  await arjun('POST', `/api/v1/trades/${early}/mark_as_paid`);

  await exchange.as('linh')('POST', '/api/v1/users/ban', { reason: 'My phone is gone' });
  expect((await read(early)).trade.status).toBe('disputed');
  expect(await read(late)).toMatchObject({ payment_details: null, trade: { is_payment_stopped: true } });
  // The whole answer is searched as text, so that the account number can't linger in some other
  // field.
  expect(JSON.stringify(await read(late))).not.toContain('0071001234567');

  // The money was on its way already.
  await arjun('POST', `/api/v1/trades/${late}/mark_as_paid`);
  expect((await read(late)).trade.status).toBe('disputed');

  await exchange.operate('cancel-trade', { ref: late });
  // A cancelled trade would be a way back to the seller, so reopening is refused while the account
  // is locked.
  expect((await arjun('POST', `/api/v1/trades/${late}/reopen`)).status).toBe(422);
});
