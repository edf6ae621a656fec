/*
 * Tests sending coins through the HTTP routes, from the request and its confirmation to the end of
 * each withdrawal or gift. Most steps follow one pattern: send, confirm with the code from the
 * newest letter, move the sandbox's clock, then compare status and money. The expected sums build
 * on opening balances of 412.5 USDT for `linh` and 1500 for `chidi`.
 */
import { EXCHANGE } from '../../core/ledger';
import { useExchange } from '../../testing';
import { savedAddresses } from '../savedAddresses';

const exchange = useExchange();

const WITHDRAWALS = '/api/v1/coin_withdrawals';
const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const toAddress = {
  withdrawal_type: 'withdraw_to_wallet',
  coin_currency: 'usdt',
  coin_layer: 'tron',
  coin_address: ofTron,
  coin_amount: '100',
  withdrawal_fee: 1,
};
const toUser = { withdrawal_type: 'donate_to_username', coin_currency: 'usdt', coin_amount: '100', withdrawal_fee: 0 };
const toPhone = { ...toUser, withdrawal_type: 'donate_to_phone_number', receiver_phone_number: '+84912345678' };

type Person = ReturnType<typeof exchange.as>;
/**
 * Gives the body whether the request worked or not: the confirmation's `id`, or the error.
 */
const send = async (who: Person, coin_withdrawal: object) => (await who('POST', WITHDRAWALS, { coin_withdrawal })).body;
/**
 * The default code is read when `confirm` runs, after its arguments are worked out. In
 * `confirm(linh, (await send(…)).id)` the letter has therefore already arrived.
 */
const confirm = (who: Person, id: number, token = exchange.sandbox.operator.letters()[0]?.code) =>
  who('POST', `/api/v1/action_confirmations/${id}/confirm`, { token });
const newest = async (who: Person, list = 'coin_withdrawals') => (await who('GET', `/api/v1/${list}`)).body[list][0];
/**
 * The balance includes the frozen part, so setting coins aside changes just the second number.
 */
const money = (username: string, coin = 'usdt') => {
  const { ledger, users } = exchange.sandbox;
  const { balance, frozen } = ledger.account(users.named(username).id, coin);
  return `${balance}, ${frozen} frozen`;
};
const wait = (seconds: number) => exchange.sandbox.clock.advance(seconds * 1000);

// Follows 100 USDT with a fee of 1: 101 are frozen from the start, and the balance falls from
// 412.5 to 311.5 only on approval, when the exchange keeps the 1.
test('coins for an address are set aside with their fee, and leave once their network has confirmed them', async () => {
  const linh = exchange.as('linh');
  const { id } = await send(linh, toAddress);
  expect(money('linh')).toBe('412.5, 101 frozen');
  expect(await newest(linh)).toMatchObject({ status: 'unconfirmed', action_confirmation_id: id, coin_layer: 'tron' });

  await confirm(linh, id);
  expect(await newest(linh)).toMatchObject({ status: 'pending' });
  wait(5);
  // Tron's hashes carry no `0x`, so the pattern asks for 64 hex digits alone.
  expect(await newest(linh)).toMatchObject({ status: 'processing', tx_hash: expect.stringMatching(/^[\da-f]{64}$/) });
  expect(money('linh')).toBe('412.5, 101 frozen');
  wait(10);
  expect(await newest(linh)).toMatchObject({ status: 'approved', processed_at_timestamp: expect.any(Number) });
  expect(money('linh')).toBe('311.5, 0 frozen');
  expect(exchange.sandbox.ledger.account(EXCHANGE, 'usdt').balance).toBe('1');
  expect((await linh('POST', `${WITHDRAWALS}/${(await newest(linh)).id}/cancel`)).status).toBe(422);
});

// The withdrawal is confirmed but still `pending` when the account is locked, so all 101 come
// back. The wait shows that no later step sends it off after all.
test('who locks their account gets back what has not left yet', async () => {
  const linh = exchange.as('linh');
  await confirm(linh, (await send(linh, toAddress)).id);
  await linh('POST', '/api/v1/users/ban', { reason: 'Somebody is in it' });
  expect(await newest(linh)).toMatchObject({ status: 'cancelled' });
  wait(60);
  expect(money('linh')).toBe('412.5, 0 frozen');
});

test('coins for an address of another user here arrive in their wallet as a deposit', async () => {
  const [linh, chidi] = [exchange.as('linh'), exchange.as('chidi')];
  const { address_with_type_arr } = (await chidi('GET', '/api/v1/coin_accounts/me?coin_currency=usdt')).body;
  // The receiver's own Tron address, which turns an ordinary withdrawal into one that ends in
  // another wallet here.
  const coin_address = address_with_type_arr.find((one: { type: string }) => one.type === 'tron').address;
  await confirm(linh, (await send(linh, { ...toAddress, coin_address })).id);
  wait(15);
  // At this point the coins have left one wallet and not reached the other; the deposit takes its
  // own time.
  expect([money('linh'), money('chidi')]).toEqual(['311.5, 0 frozen', '1500, 0 frozen']);
  wait(600);
  expect(money('chidi')).toBe('1600, 0 frozen');
});

// Without a fee, 412.5 falls to 312.5 while 1500 rises to 1600 as soon as the sender confirms. The
// gift that follows stays frozen with its sender until it is claimed, which then gives 212.5 and
// 1700.
test('another user has the coins at once, whole; a gift when it is claimed', async () => {
  const linh = exchange.as('linh');
  await confirm(linh, (await send(linh, { ...toUser, receiver_username: 'chidi' })).id);
  expect([money('linh'), money('chidi')]).toEqual(['312.5, 0 frozen', '1600, 0 frozen']);

  const lucky = { ...toUser, withdrawal_type: 'lucky_money', receiver_email: 'chidi@example.com', message: 'Hi' };
  // Gifts are posted as a plain body, not inside `coin_withdrawal`, so `send` doesn't fit here.
  const { action_confirmation_id, lucky_gift } = (await linh('POST', '/api/v1/coin_gifts', lucky)).body;
  expect(lucky_gift).toMatchObject({ status: 'pending', gift_supply_name: expect.stringMatching(/^#/) });
  await confirm(linh, action_confirmation_id);
  expect([money('linh'), money('chidi')]).toEqual(['312.5, 100 frozen', '1600, 0 frozen']);
  wait(15);
  expect([money('linh'), money('chidi')]).toEqual(['212.5, 0 frozen', '1700, 0 frozen']);
  expect(await newest(linh, 'coin_gifts')).toMatchObject({ status: 'received' });
});

// Two gifts of 100 wait for somebody without an account. The first arrives when the account with
// that mail address is made, the second when the phone number is verified: 412.5 − 200 = 212.5 on
// one side, 200 on the other.
test('whoever is new here gets what was sent to their mail address or phone number', async () => {
  const linh = exchange.as('linh');
  const give = async (gift: object) =>
    confirm(linh, (await linh('POST', '/api/v1/coin_gifts', gift)).body.action_confirmation_id);
  await give({ ...toUser, withdrawal_type: 'lucky_money', receiver_email: 'mai@example.com' });
  await give(toPhone);

  const asked = await exchange.as()('POST', '/api/v1/users/request_login', { email: 'mai@example.com' });
  // Keeps the name and value of each cookie and drops its attributes, as a browser does when it
  // sends them back.
  const cookie = [asked.headers['set-cookie'] ?? []].flat().map(one => String(one).split(';')[0]);
  const login = async (body: object) =>
    (await exchange.as()('POST', '/api/v1/users/login', body, { cookie: cookie.join('; ') })).body;
  // The token from the mailed link brings back another one, which the next call uses together with
  // the new username.
  const { login_token } = await login({ login_token: exchange.sandbox.operator.letters()[0]?.link?.split('/').at(-1) });
  await login({ login_token, username: 'mai_le', policy_agreement: true });
  expect(money('mai_le')).toBe('100, 0 frozen');

  const mai = exchange.as('mai_le');
  const number = toPhone.receiver_phone_number;
  await mai('POST', '/api/v1/phone_numbers', { number });
  // Looks for the text message by its kind, as the newest letter need not be the one with the
  // number's code.
  const otp = exchange.sandbox.operator.letters().find(({ kind }) => kind === 'sms')?.code;
  await mai('POST', '/api/v1/phone_numbers/verify', { number, otp });
  expect([money('linh'), money('mai_le')]).toEqual(['212.5, 0 frozen', '200, 0 frozen']);
});

// Six days leave the 100 frozen; the seventh completes the week and frees them.
test('a gift that nobody claims comes back after a week', async () => {
  const linh = exchange.as('linh');
  await confirm(linh, (await linh('POST', '/api/v1/coin_gifts', toPhone)).body.action_confirmation_id);
  wait(6 * 24 * 3600);
  expect(money('linh')).toBe('412.5, 100 frozen');
  wait(24 * 3600);
  expect(money('linh')).toBe('412.5, 0 frozen');
  expect(await newest(linh, 'coin_gifts')).toMatchObject({ status: 'expired' });
});

// Each case ends the withdrawal in its own way, before or after confirmation. All must give back
// the full 101 and keep their final status.
test.each<[string, string, (linh: Person, id: number) => unknown]>([
  ['is cancelled', 'cancelled', async linh => linh('POST', `${WITHDRAWALS}/${(await newest(linh)).id}/cancel`)],
  ['is not confirmed in time', 'cancelled', () => wait(1800)],
  [
    'meets too many wrong codes',
    'cancelled',
    async (linh, id) => {
      // The fifth wrong code calls the confirmation off, and with it the withdrawal.
      for (let tries = 0; tries < 5; tries++) await confirm(linh, id, 'wrong');
    },
  ],
  ['is failed by the exchange', 'error', () => exchange.operate('fail-withdrawal')],
  [
    'does not reach its network',
    'error',
    async (linh, id) => {
      await confirm(linh, id);
      await exchange.operate('fail-withdrawal');
    },
  ],
])('a withdrawal that %s comes back whole, and no code confirms it any more', async (_, status, happen) => {
  const linh = exchange.as('linh');
  const { id } = await send(linh, toAddress);
  // The right code is saved before anything happens, so that the late confirmation below fails
  // because the withdrawal is over and not because of a wrong code.
  const { code } = exchange.sandbox.operator.letters()[0] ?? {};
  await happen(linh, id);
  expect(await newest(linh)).toMatchObject({ status });
  await confirm(linh, id, code);
  wait(60);
  expect(money('linh')).toBe('412.5, 0 frozen');
  expect(await newest(linh)).toMatchObject({ status });
});

test('whatever the app has checked is checked again, and nothing is set aside', async () => {
  await exchange.operate('close-network', { network: 'bsc', coins: 'usdt' });
  const linh = exchange.as('linh');
  const ofEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';
  // Each request spoils one thing in an otherwise good one. 412 USDT alone would fit into 412.5,
  // but the fee makes it 413. The Ethereum address also has the form BSC uses, so there the closed
  // network is the reason for the refusal.
  const wrong: [RegExp, object][] = [
    [/enough USDT/, { ...toAddress, coin_amount: '412' }],
    [/at least 3 USDT/, { ...toAddress, coin_amount: '2.99' }],
    [/2 decimals/, { ...toAddress, coin_amount: '10.001' }],
    [/Enter an amount/, { ...toAddress, coin_amount: '-5' }],
    [/fee is now 1 USDT/, { ...toAddress, withdrawal_fee: 0 }],
    [/Choose a network/, { ...toAddress, coin_layer: undefined }],
    [/isn't on the chosen network/, { ...toAddress, coin_address: ofEthereum }],
    [/can't withdraw USDT \(BSC\) right now/, { ...toAddress, coin_layer: 'bsc', coin_address: ofEthereum }],
    [/That's you/, { ...toUser, receiver_username: 'linh' }],
    [/no user "nobody"/, { ...toUser, receiver_username: 'nobody' }],
    [/can't be sent this way/, { ...toAddress, withdrawal_type: 'derivative_withdrawal' }],
  ];
  for (const [reason, asked] of wrong) expect((await send(linh, asked)).message).toMatch(reason);
  // Refused requests must not freeze anything, not even for a moment that is left behind.
  expect(money('linh')).toBe('412.5, 0 frozen');
});

// The very request that is refused at first is accepted once its address is saved, which shows
// that the missing entry was the reason.
test('whoever sends to saved addresses only can send nowhere else', async () => {
  const { users } = exchange.sandbox;
  const thandi = exchange.as('thandi');
  for (const asked of [toAddress, { ...toUser, receiver_username: 'hoa' }])
    expect(await send(thandi, asked)).toMatchObject({ error_code: 'address_not_saved' });
  expect((await thandi('POST', '/api/v1/coin_gifts', toPhone)).body.error_code).toBe('address_not_saved');
  const saved = { address_name: 'Cold', destination_tag: '', ...toAddress };
  savedAddresses(exchange.sandbox).add(users.named('thandi'), saved);
  expect(await send(thandi, toAddress)).toMatchObject({ id: expect.any(Number) });
});

test('what leaves a wallet within a day has a limit; what came back does not count', async () => {
  const linh = exchange.as('linh');
  const { ledger, users } = exchange.sandbox;
  // Enough money that the limit, and not the balance, decides.
  ledger.deposit(users.named('linh').id, 'usdt', '30000', { type: 'deposit' });
  await send(linh, toAddress);
  await exchange.operate('fail-withdrawal');
  await send(linh, toAddress);
  // With the 100 still under way, 19,900 makes exactly 20,000 and passes; a cent more doesn't. If
  // the failed 100 counted too, both would be refused.
  const [most, more] = ['19900', '19900.01'].map(coin_amount => ({ ...toUser, coin_amount, receiver_username: 'hoa' }));
  // The larger amount goes first, since an accepted one would use up the limit.
  expect(await send(linh, more as object)).toMatchObject({ error_code: 'daily_quota_exceeded' });
  expect(await send(linh, most as object)).toMatchObject({ id: expect.any(Number) });
});

test('nobody sees, cancels or confirms what others send', async () => {
  const [linh, chidi] = [exchange.as('linh'), exchange.as('chidi')];
  const { id } = await send(linh, toAddress);
  const path = `${WITHDRAWALS}/${(await newest(linh)).id}`;
  // `confirm` uses the code from the sender's letter here, so the code is right and just the
  // person is wrong.
  const answers = [await chidi('GET', path), await chidi('POST', `${path}/cancel`), await confirm(chidi, id)];
  expect(answers.map(({ status }) => status)).toEqual([404, 404, 404]);
  // Even the owner doesn't find a withdrawal under the path for gifts.
  expect((await linh('GET', path.replace('withdrawals', 'gifts'))).status).toBe(404);
});
