/*
 * Checks that an open session of linh's is not enough to move money or redirect payments: a code
 * from the mailbox is needed too. A table of attacks prepares the requests, and the first test
 * sends each one without a code, with wrong ones and with the right one. The later tests reuse
 * some of these entries to check how long a code, a trusted device or a confirmed account spares
 * linh the question, and what a stop on payments still lets through.
 */
import { offerBook } from '../p2p/offers/offerBook';
import { useExchange } from '../testing';

const exchange = useExchange();
type Who = ReturnType<typeof exchange.as>;

const isByBank = ({ payment_method }: { payment_method: string }) => payment_method === 'local_bank';
const bankOffers = async (linh: Who) =>
  (await linh('GET', '/api/v1/offers?scope=my&offer_type=sell')).body.offers.filter(isByBank);
/**
 * The bank account of the accomplice, which linh has not confirmed when a test begins.
 */
const foreignAccount = { bank_name: 'ACB', bank_account_number: '0099887766554', bank_account_name: 'LINH TRAN' };

/** Whoever sits at linh's open browser, and what they do for an accomplice. */
const attacks: Record<string, (linh: Who) => Promise<[string, object?, 'PUT'?]>> = {
  // An entry does the groundwork and returns path, body and method of the decisive request without
  // sending it, so a test can send it several times. Here chidi opens a trade and marks it as
  // paid, which leaves only the release.
  async 'releases the coins of a trade'(linh) {
    const [{ id: offer_id, min_amount: coin_amount }] = await bankOffers(linh);
    const chidi = exchange.as('chidi');
    const { ref } = (await chidi('POST', '/api/v1/trades', { offer_id, coin_amount, payment_details: {} })).body;
    await chidi('POST', `/api/v1/trades/${ref}/mark_as_paid`);
    return [`/api/v1/trades/${ref}/release`];
  },
  async 'buys with the money in the wallet'() {
    const found = offerBook(exchange.sandbox)
      .all()
      .find(({ record }) => record.payment_method === 'fiat_wallet' && record.offer_type === 'sell');
    return ['/api/v1/trades', { offer_id: found?.record.id, coin_amount: found?.record.min_amount }];
  },
  // No bank account is involved here; the harm lies in the price, which is fixed at 1 VND.
  async 'offers coins that are paid from wallet to wallet, at any price'() {
    const coin = { coin_currency: 'usdt', country_code: 'vn', currency: 'VND', offer_type: 'sell' };
    const amounts = { min_amount: '1', max_amount: '10', total_amount: '10', fixed_coin_price: '1' };
    return ['/api/v1/my_offers', { ...coin, ...amounts, coin_price_type: 'fixed', payment_method: 'fiat_wallet' }];
  },
  // The form goes back as it was loaded except for the account, so nothing else can be the reason
  // for asking.
  async 'has buyers pay to another account'(linh) {
    const [offer] = await bankOffers(linh);
    const { body: form } = await linh('GET', `/api/v1/my_offers/${offer.id}/edit`);
    return [`/api/v1/my_offers/${offer.id}`, { ...form, payment_details: foreignAccount }, 'PUT'];
  },
  async 'offers coins to be paid at another account'(linh) {
    const [offer] = await bankOffers(linh);
    const { body: form } = await linh('GET', `/api/v1/my_offers/${offer.id}/edit`);
    return ['/api/v2/my_offers', { ...form, payment_details: foreignAccount }];
  },
  // The reverse case: the account stays linh's own, and only the price changes.
  async 'offers coins for next to nothing'(linh) {
    const [offer] = await bankOffers(linh);
    const { body: form } = await linh('GET', `/api/v1/my_offers/${offer.id}/edit`);
    return [`/api/v1/my_offers/${offer.id}`, { ...form, coin_price_type: 'fixed', fixed_coin_price: '100' }, 'PUT'];
  },
  async 'sells to somebody who pays next to nothing'(linh) {
    const [{ id }] = await bankOffers(linh);
    const { body } = await linh('GET', `/api/v1/my_offers/${id}/edit`);
    const found = offerBook(exchange.sandbox)
      .all()
      .find(({ record, owner }) => record.offer_type === 'buy' && isByBank(record) && owner.record.username !== 'linh');
    // The record in the book is changed directly, as this offer belongs to somebody else. Price
    // and margin are cleared so that the fixed price of 1 VND is the one that remains.
    Object.assign(found?.record ?? {}, { price: null, margin: null, fixed_coin_price: '1', currency: 'VND' });
    const { id: offer_id, min_amount: coin_amount } = found?.record ?? {};
    // The payment details are linh's own, so it must be the price that calls for a code.
    return ['/api/v1/trades', { offer_id, coin_amount, payment_details: body.payment_details }];
  },
  // Here the stranger's offer is left as it is, and only the account to be paid is foreign.
  async 'sells to somebody who pays to another account'(linh) {
    const { offers } = (await linh('GET', '/api/v1/offers?scope=public&offer_type=buy&coin_currency=btc')).body;
    const { id: offer_id, min_amount: coin_amount } = offers.find(isByBank);
    return ['/api/v1/trades', { offer_id, coin_amount, payment_details: foreignAccount }];
  },
  // Nothing is sold or paid yet; keeping the account is enough to need a code.
  async 'keeps another account for the next offer'() {
    return ['/api/v1/my_payment_methods/create', { ...foreignAccount, payment_method: 'local_bank' }];
  },
  async 'pays a mission'() {
    const facts = { title: 'Read this', price: '5', total_slots: 2, work_submission_in_hour: 1, category: 'view' };
    return ['/api/v1/my_mission_offers', { ...facts, expired_at: '2026-03-09' }];
  },
};

test.each(Object.keys(attacks))('nobody without a code %s', async attack => {
  // With `false`, the client leaves the demand for a code to the test; the clients made without it
  // get through the same actions in the tests below.
  const linh = exchange.as('linh', false);
  const { ledger, users, operator } = exchange.sandbox;
  const { id } = users.named('linh');
  const [path, body, method = 'POST'] = (await attacks[attack]?.(linh)) ?? [''];
  // Counted after the groundwork, because opening a trade may itself write to linh's ledger.
  const before = ledger.changes(id).length;
  const send = (headers?: Record<string, string>) => linh(method, path, body, headers);

  expect((await send()).body).toMatchObject({ error_code: 'code_needed' });
  // The code is read before the wrong tries and used after them, so those must not spend it.
  const { code = '' } = operator.letters()[0] ?? {};
  for (const wrong of ['', ' ', '000000'])
    expect((await send({ 'x-code': wrong })).body).toMatchObject({ error_code: 'code_needed' });
  // A refused request must not have moved anything before it was refused.
  expect(ledger.changes(id)).toHaveLength(before);
  expect(await send({ 'x-code': code })).toMatchObject({ status: 200 });
});

test('a mailed code is good for what its mail names, and once', async () => {
  const linh = exchange.as('linh', false);
  const mission = (price: string, headers = {}) => {
    const facts = { title: 'Read this', price, total_slots: 1, work_submission_in_hour: 1, category: 'view' };
    return linh('POST', '/api/v1/my_mission_offers', { ...facts, expired_at: '2026-03-09' }, headers);
  };
  await mission('1');
  // The headers keep the code of the first mail, whatever mails the later requests cause.
  const headers = { 'x-code': exchange.sandbox.operator.letters()[0]?.code ?? '' };
  // The code was mailed for a price of 1, so it doesn't cover the same mission at 100. This failed
  // try doesn't use it up: the next line still succeeds with it.
  expect((await mission('100', headers)).status).toBe(403);
  expect((await mission('1', headers)).status).toBe(200);
  expect((await mission('1', headers)).status).toBe(403);
});

test('on a trusted device nobody is asked, once its owner has had a day to notice', async () => {
  const linh = exchange.as('linh', false);
  // Prepares a new trade on every call and returns the status of the first try, made without a
  // code. So 403 means that linh was asked, even though the repeat with the code may have gone
  // through.
  const release = async (headers = {}) => {
    const [path] = (await attacks['releases the coins of a trade']?.(linh)) ?? [''];
    const answer = await linh('POST', path);
    const code = exchange.sandbox.operator.letters()[0]?.code ?? '';
    if (answer.status === 403) await linh('POST', path, undefined, { 'x-code': code, ...headers });
    return answer.status;
  };
  expect(await release({ 'x-trust-device': 'true' })).toBe(403);
  // The device was trusted a moment ago, but that doesn't count yet.
  expect(await release()).toBe(403);
  // The clock takes milliseconds: 24 times 3,600,000 is one day.
  exchange.sandbox.clock.advance(24 * 3600_000);
  expect(await release()).toBe(200);
});

test('in the day after a change of protection nothing is paid, but whoever has paid gets their coins', async () => {
  const linh = exchange.as('linh');
  // The trade has to be opened and paid before the stop begins, as the test is about a buyer who
  // has already paid.
  const [release] = (await attacks['releases the coins of a trade']?.(linh)) ?? [''];
  // The stop is kept in seconds, so this one lasts another hour.
  exchange.sandbox.users.named('linh').record.coin_transfers_stopped_until = exchange.sandbox.clock.seconds() + 3600;
  const [mission, facts] = (await attacks['pays a mission']?.(linh)) ?? [''];
  // This client is not held up by codes, so the refusal comes from the stop alone.
  expect((await linh('POST', mission, facts)).body).toMatchObject({ error_code: 'money_stopped' });
  const account = await linh('POST', '/api/v1/my_payment_methods/create', foreignAccount);
  expect(account.body).toMatchObject({ error_code: 'money_stopped', message: expect.stringContaining('new account') });
  // The release still works during the stop: the buyer's money has been sent, and the coins are
  // owed.
  expect((await linh('POST', release)).status).toBe(200);
});

test('at an account that its owner has confirmed they are paid again and again, but not at the same number of another bank', async () => {
  const linh = exchange.as('linh', false);
  const [{ id }] = await bankOffers(linh);
  const path = `/api/v1/my_offers/${id}`;
  const { body: form } = await linh('GET', `${path}/edit`);
  // The account is the one already saved and only the terms differ, so no code is needed.
  expect((await linh('PUT', path, { ...form, terms_of_trade: 'Thanks' })).status).toBe(200);
  const moved = { ...form, payment_details: foreignAccount };
  // The other client confirms the foreign account. After that the one without codes may use it,
  // even for a new offer.
  expect((await exchange.as('linh')('PUT', path, moved)).status).toBe(200);
  expect((await linh('POST', '/api/v1/my_offers', moved)).status).toBe(200);
  // The number and the name stay the same, and only the bank in `payment_info` differs. If the
  // number alone were compared, this would pass.
  const atOther = { ...moved, payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'Elsewhere' }] }] };
  expect((await linh('PUT', path, atOther)).body).toMatchObject({ error_code: 'code_needed' });
});

test('what was saved without a code names no other account to the buyer', async () => {
  const linh = exchange.as('linh', false);
  const [{ id, min_amount: coin_amount }] = await bankOffers(linh);
  const path = `/api/v1/my_offers/${id}`;
  const { body: form } = await linh('GET', `${path}/edit`);
  const hidden = 'ACB 0099887766554';
  // The real account stays in place while a second one is written into fields that are not part of
  // it. Saving succeeds without a code because the account itself is unchanged.
  const payment_details = { ...form.payment_details, id: hidden, country_code: hidden, payment_method: hidden };
  expect((await linh('PUT', path, { ...form, payment_details })).status).toBe(200);

  const chidi = exchange.as('chidi');
  const { ref } = (await chidi('POST', '/api/v1/trades', { offer_id: id, coin_amount, payment_details: {} })).body;
  // The buyer must see exactly the original details, so the extra text has to be dropped somewhere
  // between saving and showing.
  expect((await chidi('GET', `/api/v1/trades/${ref}`)).body.payment_details).toEqual(form.payment_details);

  // The way to pay stands beside the account, or where there is none in its place.
  for (const way of [
    { payment_method: hidden },
    { payment_info: [{ payment_method: hidden }] },
    { payment_method: 'Gift Cards', gift_card_type: hidden },
  ])
    expect((await linh('PUT', path, { ...form, payment_details: {}, ...way })).status).toBe(422);
});
