/*
 * Plays deposits through the sandbox's HTTP API and checks their status and the user's balance
 * while the clock is moved by hand. Where a test uses order(), it gets a deposit that is ready to
 * be paid, then reports the payment, sends proof or answers on an outside page, and waits for the
 * steps of course.ts to pass. The waits are tuned to the seconds in those courses, so a changed
 * duration there can break a test here. Balances are compared with a reading taken earlier in the
 * same test, which keeps the opening balances out of the expectations.
 */
import { useExchange } from '../../../testing';
import { checksum } from './transferQr';

const exchange = useExchange();
const PATH = '/api/v1/fiat_deposits';

/**
 * The token that each user's deposits are credited in. order() cuts the currency out of it, 'vndk'
 * giving 'vnd', so a token added here must begin with its three-letter currency.
 */
const tokens = { linh: 'vndk', chidi: 'ngnk', thandi: 'zark', arjun: 'inrk' };
type Name = keyof typeof tokens;

const balance = (name: Name) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.account(users.named(name).id, tokens[name]).balance);
};
const wait = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000);

/** Orders a deposit and gives what can be done with it. */
async function order(name: Name, fiat_amount: string, facts: object = {}) {
  const ask = exchange.as(name);
  const currency = tokens[name].slice(0, 3);
  const { body, status } = await ask('POST', `${PATH}/`, { currency, fiat_amount, ...facts });
  expect([status, body.status]).toEqual([200, 'pending']);
  // Two seconds is the first step of the unpaid course. It turns the deposit from pending to
  // ready, which is when it gets its account, memo and QR code, or the address of its page.
  wait(2);
  const path = `${PATH}/${body.id}`;
  return {
    first: body,
    // Asks the server again each time, whereas first stays as it was answered at the order, still
    // pending and without an account number.
    now: async () => (await ask('GET', path)).body,
    post: (what: string, fields?: object) => ask('POST', `${path}/${what}`, fields),
  };
}
/**
 * A complete proof. Sent with pay_via alone, the same request is refused with 422.
 */
const proof = { appendix: { pay_via: 'ibank', bank_account_number: '0071000123', bank_account_name: 'LINH' } };

test('a deposit gets its account, waits for the money and the proof, and then the money is there', async () => {
  const before = balance('linh');
  const { first, now, post } = await order('linh', '2000000', { from_bank_name: 'Techcombank' });
  expect(first.fiat_deposit_details).toEqual({ bank_name: 'Techcombank' });
  const ready = await now();
  const { memo, qr_code, fiat_deposit_details: account } = ready;
  expect(ready).toMatchObject({ status: 'ready', currency: 'VND', cancellable: true });
  expect(memo).toMatch(/^VX\d{6}$/);
  for (const part of [memo, account.bank_account_number, '970407', '2000000']) expect(qr_code).toContain(part);
  // The last four characters of the QR text are the checksum of everything before them, so any
  // change to the text has to renew them.
  expect(checksum(qr_code.slice(0, -4))).toBe(qr_code.slice(-4));

  await post('confirm_money_sent?currency=vnd');
  // While the required proof is missing, verifying comes only after 60 seconds, so 20 seconds
  // leave the deposit informed.
  wait(20);
  expect(await now()).toMatchObject({ status: 'informed', money_sent: true, cancellable: false });
  expect((await post('appendix', { appendix: { pay_via: 'ibank' } })).status).toBe(422);
  await post('appendix', proof);
  // The proof starts the course anew with the short wait: 5 seconds to verifying and 5 more to
  // processed. At 9 seconds nothing is credited yet; at 11 all of it is.
  wait(9);
  expect(balance('linh')).toBe(before);
  wait(2);
  expect((await now()).status).toBe('processed');
  expect(balance('linh')).toBe(before + 2_000_000);
  expect((await post('cancel', { reason: 'late' })).status).toBe(422);
});

// The final digit picks the course in byLastDigit. 6 has no entry there and takes the plain way to
// processed.
test.each([
  ['500001', 'illegal', 0],
  ['500002', 'refunded', 0],
  ['500004', 'processed', 500_004],
  ['500005', 'processed', 500_005],
  ['500006', 'processed', 500_006],
])('the last digit decides: %s ends as %s', async (amount, status, gained) => {
  const before = balance('linh');
  const { now, post } = await order('linh', amount);
  await post('confirm_money_sent');
  await post('appendix', proof);
  // Long enough for the slowest of these courses: 500004 needs 5 + 5 + 15 = 25 seconds and 500005
  // needs 5 + 5 + 10 + 5 = 25.
  wait(30);
  expect([(await now()).status, balance('linh') - before]).toEqual([status, gained]);
});

test('a locked deposit needs a video of its owner', async () => {
  const { now, post } = await order('linh', '500003');
  await post('confirm_money_sent');
  await post('appendix', proof);
  // The lock comes after 10 seconds and ends its course, so further waiting changes nothing until
  // a video is sent.
  wait(30);
  expect((await now()).status).toBe('locked_due_to_unverified_ownership');
  // An address under which nothing was uploaded is refused, so the video has to be uploaded first.
  expect((await post('ownership_proof', { ownership_proof_url: '/uploads/none' })).status).toBe(422);
  const video = await exchange.upload('linh', 'me.mp4');
  await post('ownership_proof', { ownership_proof_url: video });
  expect((await now()).status).toBe('ownership_verifying');
  wait(5);
  expect((await now()).status).toBe('processed');
});

// The settled amount is what the bank received: with too little, 90% of 500000, which is 450000,
// is recorded when the refund begins. A lost transfer never gets that far and has none.
test.each([
  ['too little', 'refunded', 0, '450000'],
  ['another memo', 'processed', 500_000, '500000'],
  ['lost', 'cancelled', 0, undefined],
])('the bank gets the money: %s', async (transfer, status, gained, settled) => {
  const before = balance('linh');
  // Has to come before the payment is reported, because that takes the setting and puts it back to
  // 'whole'. The deposit remembers it, so the proof sent later does not turn the case into an
  // ordinary payment.
  await exchange.operate('next-transfer', { transfer });
  const { now, post } = await order('linh', '500000');
  await post('confirm_money_sent');
  await post('appendix', proof);
  // A lost transfer is cancelled after 60 seconds; the other two cases end after 15 and 25.
  wait(70);
  const deposit = await now();
  expect([deposit.status, balance('linh') - before, deposit.settled_amount]).toEqual([status, gained, settled]);
});

test('what was not paid in time can be tried again, with less', async () => {
  const { now, post } = await order('linh', '500000');
  // The deposit has been ready since order(), and the ten minutes to pay are counted from there.
  wait(600);
  expect(await now()).toMatchObject({
    status: 'cancelled',
    status_explanation: '[PAYMENT_FAILED] No payment arrived in time.',
  });
  // The amount may only go down: 600000 is more than the 500000 ordered.
  expect((await post('reduce_amount', { fiat_amount: '600000' })).status).toBe(422);
  await post('reduce_amount', { fiat_amount: '300000' });
  wait(2);
  const again = await now();
  expect(again).toMatchObject({ status: 'ready', fiat_amount: '300000' });
  // The QR text ends this part with the new amount, which shows that it was rebuilt when the
  // deposit became ready again.
  expect(again.qr_code).toContain('5406300000');
  await post('cancel', { reason: 'changed my mind' });
  // A deposit that its user cancelled cannot be retried, unlike one that ran out of time.
  expect((await post('retry')).status).toBe(422);
});

test('a bank that cannot receive is replaced, and so is an amount that is too large', async () => {
  const { first } = await order('linh', '500000', { from_bank_name: 'BIDV' });
  expect(first).toMatchObject({ from_bank_name: 'BIDV', fiat_deposit_details: { bank_name: 'Vietcombank' } });
  const linh = exchange.as('linh');
  const suggested = async (fiat_amount: string) =>
    (await linh('POST', `${PATH}/suggest_fiat_amount`, { currency: 'vnd', fiat_amount })).text;
  // The answer is compared as raw text, so the quotes of the JSON string are part of it. A fitting
  // amount comes back unchanged.
  expect([await suggested('400000000'), await suggested('1000000')]).toEqual(['"250000000"', '"1000000"']);
  expect((await linh('POST', PATH, { currency: 'vnd', fiat_amount: '900000000' })).status).toBe(422);
  expect((await exchange.as('nam')('POST', PATH, { currency: 'vnd', fiat_amount: '500000' })).status).toBe(403);

  const current = `${PATH}/current_fiat_deposit?currency=vnd`;
  expect((await linh('GET', current)).body).toMatchObject({ id: first.id, allow_create_new_deposit: true });
  expect((await exchange.as('chidi')('GET', current)).text).toBe('null');
  // Somebody else's deposit is answered as if it did not exist.
  expect((await exchange.as('chidi')('GET', `${PATH}/${first.id}`)).status).toBe(404);
});

test('money that is paid on the page of a partner arrives less its fee, and only if it was paid there', async () => {
  const before = balance('chidi');
  const { now, post } = await order('chidi', '20000', { payment_method: 'gtcollection' });
  await post('confirm_money_sent');
  // Saying that they paid counts as 'lost' for a deposit with a page, which would cancel it after
  // 60 seconds. At 30 it is still informed and can be collected.
  wait(30);
  expect((await now()).status).toBe('informed');
  const page = new URL((await now()).payment_url).pathname;
  // Pressed without a signed-in user; the key in the page's address is enough to find the deposit.
  const pressed = await exchange.as()('POST', `${page}/yes`);
  expect(pressed.headers.location).toBe(`/fiat-deposit-details/${(await now()).id}`);
  // Collecting starts a new course of 5 + 5 seconds. This way asks for no proof, so nothing waits
  // for it. Of 20000, 25 are kept as the fee.
  wait(11);
  expect([(await now()).status, balance('chidi') - before]).toEqual(['processed', 19_975]);
});

test('accounts to pay from are kept by bank, and only those of the user can be chosen', async () => {
  const linh = exchange.as('linh');
  const list = async (bank: string) => (await linh('GET', `/api/v1/bank_accounts/?bank_name=${bank}`)).body;
  const add = (bank_account_number: string) =>
    linh('POST', '/api/v1/bank_accounts', { bank_name: 'Techcombank', bank_account_number, country_code: 'VN' });
  expect((await add('12')).status).toBe(422);
  // The spaces are taken out before the number is stored and compared.
  const { body: account } = await add('1903 6655 7788');
  expect(account).toMatchObject({ bank_account_number: '190366557788', bank_account_name: 'TRẦN THỊ LINH' });
  expect((await list('Techcombank'))[0]).toEqual(account);
  expect((await list('Vietcombank')).length).toBe(1);

  const choose = (from_bank_name: string) =>
    linh('POST', PATH, { currency: 'vnd', fiat_amount: '500000', from_bank_name, bank_account_id: account.id });
  // The account exists and is theirs, but at Techcombank, so it does not fit the bank named in the
  // order.
  expect((await choose('Vietcombank')).status).toBe(422);
  expect((await choose('Techcombank')).status).toBe(200);
});

test('what arrives at a number of their own is in the wallet by itself', async () => {
  const before = balance('arjun');
  const path = `${PATH}/current_virtual_bank_account?currency=`;
  const { body: account } = await exchange.as('arjun')('GET', `${path}inr`);
  expect(Object.keys(account)).toEqual(['bank_name', 'bank_account_number', 'bank_account_name', 'ifsc_code']);
  expect((await exchange.as('arjun')('GET', `${path}vnd`)).status).toBe(404);
  await exchange.operate('pay-virtual-account', { amount: '1250.75' });
  await exchange.operate('pay-virtual-account', { amount: '199.99' }); // too small: it goes back
  wait(20);
  // 1250.75 less a fee of 10 gives 1240.75; the second payment adds nothing.
  expect(balance('arjun')).toBe(before + 1240.75);
});

test('a bank account is linked by the customer whom the bank asked, once; then deposits come from it', async () => {
  const thandi = exchange.as('thandi');
  const methods = '/api/v2/banking/available_deposit_methods?amount=500&country_code=za';
  const { par_url } = (await thandi('POST', '/api/v1/stitch_linked_bank_accounts')).body;
  const page = (await thandi('GET', new URL(par_url).pathname)).text;
  // The page is HTML, so the & between the parameters is escaped. The link for going back has no
  // code and cannot match.
  const [, code, state] = /code=(\w+)&amp;state=(\w+)/.exec(page) ?? [];
  const activate = (who: typeof thandi) => who('PUT', '/api/v1/stitch_linked_bank_accounts/activate', { code, state });
  // Another user's attempt fails without using up the code, which is why the next line still
  // succeeds. A second success is impossible, as the first removes the request.
  expect((await activate(exchange.as('linh'))).status).toBe(422);
  const { body: account } = await activate(thandi);
  expect((await activate(thandi)).status).toBe(422);
  expect((await thandi('GET', methods)).body.stitch_linked_accounts).toEqual([account]);

  const { now } = await order('thandi', '500', { payment_method: 'stitch', from_bank_name: account.bank_name });
  const payment = new URL((await now()).payment_authorization_url).pathname;
  const answer = async (word: string) => (await thandi('POST', `${payment}/${word}`)).headers.location;
  // Declining on the bank's page leaves the deposit ready, so the same page can still be used to
  // pay.
  expect(await answer('no')).toMatch(/status=failed$/);
  expect((await now()).status).toBe('ready');
  expect(await answer('yes')).toMatch(/status=complete$/);
  wait(11);
  expect((await now()).status).toBe('processed');
});
