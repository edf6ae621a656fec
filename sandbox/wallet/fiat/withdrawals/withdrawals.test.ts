/*
 * Sends fiat withdrawals through the HTTP routes of a sandbox exchange and compares what the
 * routes answer with what the ledger holds. A test asks for money through `withdraw`, moves the
 * sandbox's clock with `wait`, then reads the withdrawal and the wallet again, so a status is
 * checked together with the money behind it. The first half is about withdrawals to saved bank
 * accounts and about how such accounts are added and confirmed. The second half is about
 * withdrawals that another user pays out by way of a trade, and the last test is about the fee.
 */
import { EXCHANGE } from '../../../core/ledger';
import { useExchange } from '../../../testing';

const exchange = useExchange();
const PATH = '/api/v1/fiat_withdrawals';
const ACCOUNTS = '/api/v1/fiat_withdrawal_details';

/**
 * Takes seconds where the clock takes milliseconds; no test really sleeps.
 */
const wait = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000);
/**
 * Reads the ledger itself, not a route. `balance` includes what is frozen: with 500000 set aside
 * the balance stays as it was and `frozen` shows 500000, so what can still be spent is the
 * difference. The ledger knows the money as `vndk` or `inrk`, while requests say `vnd` or `inr`.
 */
const wallet = (name = 'linh', token = 'vndk') => {
  const { ledger, users } = exchange.sandbox;
  const { balance, frozen } = ledger.account(users.named(name).id, token);
  return { balance: Number(balance), frozen: Number(frozen) };
};
/**
 * `facts` replace fields of the inner object alone; another currency has to be set on the result.
 * The space in the number is there on purpose: a test below expects the account to come back with
 * 1903366.
 */
const details = (facts: object = {}) => ({
  currency: 'VND',
  fiat_withdrawal_details: {
    payment_method: 'bank_transfer',
    bank_name: 'ACB',
    bank_account_number: '190 3366',
    bank_account_name: 'Tran Thi Linh',
    ...facts,
  },
});
/**
 * Takes the code from the letter whose link carries this id. The slash behind the id keeps 1 from
 * matching 12. Without such a letter `token` is undefined, and the route has to answer for that.
 */
const confirm = (id: number, name = 'linh') => {
  const token = exchange.sandbox.operator.letters().find(({ link }) => link?.includes(`/action/${id}/`))?.code;
  return exchange.as(name)('POST', `/api/v1/action_confirmations/${id}/confirm`, { id, token });
};

/** Asks for a withdrawal to an account that stands, and gives what can be done with it. */
async function withdraw(fiat_amount: string, facts: object = {}, path = PATH) {
  const linh = exchange.as('linh');
  // `facts` come last, so a test can name another saved account than number 1.
  const { body, status } = await linh('POST', path, {
    ...{ currency: 'vnd', fiat_amount, withdrawal_type: 'bank_transfer', fiat_withdrawal_detail_id: 1 },
    ...facts,
  });
  return {
    ...{ status, body },
    // Reads from the plain path even if the withdrawal was asked for through another one, as both
    // kinds are found there by id.
    now: async () => (await linh('GET', `${PATH}/${body.id}`)).body,
    post: (what: string, fields?: object) => linh('POST', `${PATH}/${body.id}/${what}`, fields),
  };
}

test('money is set aside at once and leaves when it is delivered, or comes back whole', async () => {
  const before = wallet().balance;
  const first = await withdraw('500000');
  // Asking only freezes the money. It leaves `balance` and `frozen` together when the withdrawal
  // is delivered.
  expect(wallet()).toEqual({ balance: before, frozen: 500_000 });
  // Six seconds in, the withdrawal is still pending but already too far on to be called back, so
  // the cancel is refused and mustn't disturb the delivery six seconds later.
  wait(6);
  expect(await first.now()).toMatchObject({ status: 'pending', cancellable: false });
  expect((await first.post('cancel')).status).toBe(422);
  wait(6);
  expect(await first.now()).toMatchObject({ status: 'delivered' });
  expect(wallet()).toEqual({ balance: before - 500_000, frozen: 0 });

  const second = await withdraw('700000');
  expect((await second.post('cancel')).body.status).toBe('cancelled');
  // Longer than the 12 seconds in which the first one was delivered: a cancelled withdrawal
  // mustn't be paid out later by a step that was already planned.
  wait(20);
  expect((await second.now()).status).toBe('cancelled');
  expect(wallet()).toEqual({ balance: before - 500_000, frozen: 0 });
  // Far above the 12400000 dong that Linh begins with.
  expect((await withdraw('999999999')).status).toBe(422);
  // To anybody else a withdrawal looks as if it didn't exist, hence 404 and not a refusal.
  expect((await exchange.as('chidi')('GET', `${PATH}/${second.body.id}`)).status).toBe(404);
});

test('a large amount is paid out in three parts that make up the whole', async () => {
  // Linh's first 12400000 wouldn't cover the 30000000 asked for below.
  await exchange.operate('deposit', { username: 'linh', currency: 'vnd', amount: '40000000' });
  const before = wallet().balance;
  const { body, now } = await withdraw('30000000');
  expect(body.sub_payments.map((part: { amount: string }) => part.amount)).toEqual(Array(3).fill('10000000'));
  // The parts leave one after another. After 10 seconds one has gone, so 10000000 is off the
  // balance and 20000000 is still frozen; at 19 seconds all three have arrived.
  wait(10);
  expect(wallet()).toEqual({ balance: before - 10_000_000, frozen: 20_000_000 });
  wait(9);
  expect((await now()).status).toBe('delivered');
  expect(wallet()).toEqual({ balance: before - 30_000_000, frozen: 0 });
});

test('of a large amount that fails on its way the rest comes back, and only that is sent anew', async () => {
  await exchange.operate('deposit', { username: 'linh', currency: 'vnd', amount: '40000000' });
  const before = wallet().balance;
  const { body, now, post } = await withdraw('30000000');
  wait(10);
  // Fails it between the first part and the second. The 20000000 not yet sent are unfrozen, while
  // the 10000000 that arrived stay paid.
  await exchange.operate('fiat-status', { id: String(body.id), status: 'error' });
  expect(wallet()).toEqual({ balance: before - 10_000_000, frozen: 0 });
  // Sending details, even the same ones, starts the withdrawal again. Only the open 20000000 are
  // frozen anew; freezing the full 30000000 would pay the first part twice.
  await post('update_withdrawal_details', { withdrawal_details: body.withdrawal_details });
  expect(wallet().frozen).toBe(20_000_000);
  wait(20);
  expect((await now()).status).toBe('delivered');
  expect(wallet()).toEqual({ balance: before - 30_000_000, frozen: 0 });
});

test('an account that the bank does not know can be replaced, by one that was confirmed', async () => {
  const before = wallet().balance;
  // One dong more than in the first test, and with the same account this amount ends in an error,
  // where 500000 is still pending after six seconds.
  const { now, post } = await withdraw('500001');
  wait(6);
  expect((await now()).status).toBe('error');
  // A failure gives the money back at once, not only when the withdrawal is given up.
  expect(wallet().frozen).toBe(0);
  const { body: list } = await exchange.as('linh')('GET', `${ACCOUNTS}?currency=vnd&withdrawalType=bank_transfer`);
  const { details: other } = list.fiat_withdrawal_details[0];
  // Copies a saved account and changes nothing but the number, so the number alone decides between
  // the refusal and the success below.
  const replace = (number: string) =>
    post('update_withdrawal_details', { withdrawal_details: { ...other, bank_account_number: number } });
  expect((await replace('123456789')).status).toBe(422);
  expect((await replace(other.bank_account_number)).body).toEqual(other);
  wait(11);
  expect((await now()).status).toBe('delivered');
  // Taken once, although the withdrawal was started twice.
  expect(wallet().balance).toBe(before - 500_001);
});

test('only the own name is paid to, and each new account has to be confirmed', async () => {
  const linh = exchange.as('linh');
  const add = async (facts?: object) => linh('POST', ACCOUNTS, details(facts));
  expect((await add({ bank_account_name: 'NGUYEN VAN A' })).body.error_code).toBe('not_own_account');
  const { body: account } = await add();
  expect(account).toMatchObject({ status: 'unconfirmed', details: { bank_account_number: '1903366' } });
  // A function, so that the very same request can be tried before and after the confirmation: 422,
  // then 200.
  const pay = () => withdraw('500000', { fiat_withdrawal_detail_id: account.id });
  expect((await pay()).status).toBe(422);
  await confirm(account.action_confirmation_id);
  expect((await pay()).status).toBe(200);
  expect((await linh('GET', `${ACCOUNTS}/last_used?currency=vnd`)).body.id).toBe(account.id);

  // Linh may leave the name empty. Somebody whose name isn't known yet may not, as the test with
  // `lucky99` shows.
  const { body: second } = await add({ bank_account_number: '1903377', bank_account_name: '' });
  expect(second.status).toBe('unconfirmed');
  expect((await withdraw('500000', { fiat_withdrawal_detail_id: second.id })).status).toBe(422);
  // Chidi's attempt comes first and must leave the account standing, so that the one missing from
  // the list at the end was removed by Linh's own request.
  expect((await exchange.as('chidi')('DELETE', `${ACCOUNTS}/${second.id}`)).status).toBe(422);
  await linh('DELETE', `${ACCOUNTS}/${second.id}`);
  const { body: list } = await linh('GET', `${ACCOUNTS}?currency=vnd&withdrawalType=bank_transfer`);
  expect(list.fiat_withdrawal_details.map(({ id }: { id: number }) => id)).not.toContain(second.id);
});

test.each([
  ['VND', 'vn', 'ACB'],
  ['NGN', 'ng', 'GTBank'],
  ['INR', 'in', 'HDFC Bank'],
])(
  'whoever has only a phone number is paid out in %s to one name, which stays theirs',
  async (currency, country, bank) => {
    const { users } = exchange.sandbox;
    // Added by hand, as the user must have no name on record from which an account holder could be
    // taken.
    users.add({ username: 'lucky99', email: 'lucky99@example.com', country_code: country, level: 1 });
    const lucky = exchange.as('lucky99');
    const account = { bank_name: bank, bank_account_number: '1234567890' };
    // `currency` stands behind the spread because `details` always says VND.
    const add = async (bank_account_name: string, facts: object = {}) =>
      (await lucky('POST', ACCOUNTS, { ...details({ ...account, bank_account_name, ...facts }), currency })).body;
    // Asks twice and reads the second answer alone, so a name that is known only after a first
    // lookup would show up here.
    const nameAtBank = async () => {
      const path = `/api/v1/fiat_bank_accounts?${new URLSearchParams({ country_code: country, ...account })}`;
      await lucky('GET', path);
      return (await lucky('GET', path)).body.bank_account_name;
    };

    expect(await nameAtBank()).toBeUndefined(); // they type it
    expect((await add('')).id).toBeUndefined();
    expect((await add('lucky99')).id).toBeUndefined();
    // Two accounts are added before either is confirmed, one with a slip in the name. Adding binds
    // nobody to a name. The first confirmation does, and from then on the account with the slip
    // can't be confirmed any more.
    const slip = await add('Mai Anh Leee');
    const first = await add('Mai Anh Le', { bank_account_number: '1234567891' });
    expect(first.details.bank_account_name).toBe('MAI ANH LE');
    expect((await confirm(first.action_confirmation_id, 'lucky99')).status).toBe(200);
    expect((await confirm(slip.action_confirmation_id, 'lucky99')).body.error_code).toBe('not_own_account');
    // The name outlives the account by which it became known. Otherwise deleting it would be a way
    // to be paid out under one name after another.
    await lucky('DELETE', `${ACCOUNTS}/${first.id}`);
    expect(await add('Nguyen Van A')).toMatchObject({ error_code: 'not_own_account' });
    expect(await nameAtBank()).toBe('MAI ANH LE');
    // Case doesn't matter when names are compared.
    expect((await add('mai anh le', { bank_account_number: '1234567892' })).status).toBe('unconfirmed');
  },
);

test('a neighbour pays out what waits for one; its owner sees the money and lets the tokens go', async () => {
  const before = wallet().balance;
  const { body, now } = await withdraw('500000', {}, `${PATH}/prepare_awaiting`);
  expect(body.status).toBe('awaiting_unconfirmed');
  // Long enough for a neighbour to have come, had the withdrawal been on offer before its
  // confirmation.
  wait(30);
  await confirm(body.action_confirmation_id);
  const confirmation = `/api/v1/action_confirmations/${body.action_confirmation_id}`;
  expect((await exchange.as('linh')('GET', confirmation)).body.status).toBe('confirmed');
  expect((await now()).status).toBe('awaiting');
  // By now a neighbour has taken it. There is a trade, and with somebody about to pay, the owner
  // can't cancel any more.
  wait(11);
  const { trade_ref: ref, cancellable } = await now();
  expect(cancellable).toBe(false);
  // The tokens stay frozen through the whole trade and leave only when the owner releases them.
  expect(wallet()).toEqual({ balance: before, frozen: 500_000 });
  wait(15);
  const { trade, payment_details, fiat_token_withdrawal } = (await exchange.as('linh')('GET', `/api/v1/trades/${ref}`))
    .body;
  expect([trade.status, fiat_token_withdrawal.status]).toEqual(['paid', 'processing']);
  // The neighbour has to pay into the account that the withdrawal names.
  expect(payment_details.bank_account_number).toBe(body.withdrawal_details.bank_account_number);
  await exchange.as('linh')('POST', `/api/v1/trades/${ref}/release`);
  // No time passes between the release and this: the end of the trade is the end of the
  // withdrawal.
  expect((await now()).status).toBe('delivered');
  expect(wallet()).toEqual({ balance: before - 500_000, frozen: 0 });
});

test('a trade that comes to nothing leaves the withdrawal waiting for the next neighbour', async () => {
  const { body, now, post } = await withdraw('500000', {}, `${PATH}/prepare_awaiting`);
  await confirm(body.action_confirmation_id);
  wait(11);
  // Ends the trade unpaid. The withdrawal goes back to where it was before: waiting, open to a
  // cancel, its money still frozen.
  await exchange.operate('expire-trade', { ref: (await now()).trade_ref });
  expect(await now()).toMatchObject({ status: 'awaiting', cancellable: true });
  expect(wallet().frozen).toBe(500_000);
  await post('cancel');
  // Nearly three times as long as a neighbour needed above, to see that none takes a cancelled
  // one.
  wait(30);
  expect((await now()).status).toBe('cancelled');
  expect(wallet().frozen).toBe(0);
});

test('who locks their account has the money back when a neighbour was to pay it out and has not', async () => {
  const { body, now } = await withdraw('500000', {}, `${PATH}/prepare_awaiting`);
  await confirm(body.action_confirmation_id);
  wait(11);
  const { trade_ref: ref } = await now();
  // The session that locks the account is the one that lives on. `now` asks through the session
  // made inside `withdraw`, which the lock ends, so the status is read through this one below.
  const linh = exchange.as('linh');
  await linh('POST', '/api/v1/users/ban'); // ends her other sessions
  // In the test before, the same event put the withdrawal back to waiting. With its owner locked
  // it is cancelled and the money unfrozen.
  await exchange.operate('expire-trade', { ref });
  expect((await linh('GET', `${PATH}/${body.id}`)).body.status).toBe('cancelled');
  expect(wallet().frozen).toBe(0);
});

test('whoever pays out a withdrawal gets the money in their wallet, and nobody else pays it too', async () => {
  const linh = exchange.as('linh');
  const list = '/api/v1/fiat_withdrawals/awaiting';
  const query = `${list}?currency=VND&up_to_fiat_amount=600000`;
  // The list is kept in its order, since the others must stand there unchanged once the first is
  // taken.
  const [first, ...others] = (await linh('GET', query)).body;
  const { ledger, users } = exchange.sandbox;
  const tokens = () => Number(ledger.account(users.named('linh').id, 'vndk').balance);
  const before = tokens();

  const { ref } = (await linh('POST', list, { id: first.id, currency: 'VND' })).body;
  // Linh's trade holds the withdrawal from the moment she takes it, even before she has paid.
  expect((await exchange.as('arjun')('POST', list, { id: first.id, currency: 'VND' })).status).toBe(422);
  expect((await linh('GET', query)).body).toEqual(others);
  const { trade } = (await linh('GET', `/api/v1/trades/${ref}`)).body;
  expect(trade).toMatchObject({ status: 'unpaid', fiat_amount: first.fiat_amount, is_fiat_token_trade: true });

  // Lets the other side release, whom nobody plays here.
  await linh('POST', '/sandbox/api/release-trade', { ref });
  // The payer gets the amount and a bonus on top of it.
  expect(tokens() - before).toBe(Number(first.fiat_amount) + Number(first.bonus_amount));
});

test.each([
  ['5000', 11],
  ['100000', 25], // in parts
])('where a withdrawal costs something, that is part of its %s INR', async (fiat_amount, seconds) => {
  const arjun = exchange.as('arjun');
  // With the 76000 rupees that Arjun begins with this makes 176000, enough for the larger row.
  await exchange.operate('deposit', { username: 'arjun', currency: 'inr', amount: '100000' });
  const before = wallet('arjun', 'inrk');
  const [account] = (await arjun('GET', `${ACCOUNTS}?currency=inr&withdrawalType=bank_transfer`)).body
    .fiat_withdrawal_details;
  const ask = async (amount: string) =>
    (
      await arjun('POST', PATH, {
        ...{ currency: 'inr', fiat_amount: amount, withdrawal_type: 'bank_transfer' },
        fiat_withdrawal_detail_id: account.id,
      })
    ).body;
  expect(await ask('199.99')).toMatchObject({ error_code: 'amount_out_of_range' });
  const { ledger } = exchange.sandbox;
  // What the exchange itself owns; a fee has to turn up there.
  const kept = () => Number(ledger.account(EXCHANGE, 'inrk').balance);
  const keptBefore = kept();
  expect(await ask(fiat_amount)).toMatchObject({ fiat_amount, fee: '10' });
  wait(seconds);
  // The fee isn't added on top. Of 5000 asked for, the wallet loses exactly 5000, and 10 of these
  // go to the exchange.
  expect(wallet('arjun', 'inrk')).toEqual({ ...before, balance: before.balance - Number(fiat_amount) });
  expect(kept() - keptBefore).toBe(10);
});
