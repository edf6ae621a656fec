/*
 * Checks what protects an account when something about it changes: the stop on outgoing money,
 * trusted devices, taking an action back, locking, closing, and the choice of a public name. The
 * tests share one exchange and mostly follow one path: a request gives an id, the newest letter
 * brings its code, and confirming with both carries the action out. Each call of exchange.as logs
 * in as another device, so a test that means the same device must keep the function it got. Time
 * passes by moving the sandbox's clock or by editing the user's record.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
type Ask = ReturnType<typeof exchange.as>;

/**
 * Milliseconds, as the sandbox's clock.advance takes them; the time in
 * coin_transfers_stopped_until is in seconds.
 */
const DAY = 24 * 60 * 60_000;
const MONTH = 30 * DAY;
const send = async (who: Ask) => {
  const coin_withdrawal = { withdrawal_type: 'donate_to_username', receiver_username: 'chidi', coin_currency: 'usdt' };
  const { body } = await who('POST', '/api/v1/coin_withdrawals', {
    coin_withdrawal: { ...coin_withdrawal, coin_amount: '1' },
  });
  return body as { id?: number; error_code?: string };
};
const letter = () => exchange.sandbox.operator.letters()[0];
/**
 * The newest letter's code is only the default: a token in the body replaces it, which a test
 * needs once another letter has arrived in between.
 */
const confirm = (who: Ask, id: number | undefined, body: object = {}) =>
  who('POST', `/api/v1/action_confirmations/${id}/confirm`, { token: letter()?.code, ...body });
/** Lets linh's money go again, and says how many seconds it would still have waited. */
function dayIsOver() {
  const { record } = exchange.sandbox.users.named('linh');
  const until = record.coin_transfers_stopped_until ?? 0;
  const now = exchange.sandbox.clock.seconds();
  // The stop holds only while its end is later than the clock, so an end equal to now already lets
  // money go.
  record.coin_transfers_stopped_until = now;
  // Rounds up to whole minutes. If two seconds have passed since the stop began, 86398 / 60 gives
  // 1439.97, which becomes 1440 minutes and so 86400 seconds again.
  return Math.ceil((until - now) / 60) * 60; // the test itself may take some seconds
}

test('after a change of protection its owner is told, and for a day no money leaves, whatever waited before', async () => {
  const linh = exchange.as('linh');
  const waiting = await send(linh);
  // Kept now, because the request for a key and the warning after it each send a newer letter.
  const code = letter()?.code;
  const { id } = (await linh('POST', '/api/v1/api_keys/')).body;
  await confirm(linh, id);
  expect(letter()).toMatchObject({ to: 'linh@example.com', link: expect.stringMatching(/deactivate_my_account$/) });

  // The withdrawal was requested before the stop began and its code is the right one, so this
  // shows that the stop also counts at the moment of confirming.
  expect((await confirm(linh, waiting.id, { token: code })).body.error_code).toBe('money_stopped');
  expect((await send(linh)).error_code).toBe('money_stopped');
  const gift = { withdrawal_type: 'lucky_money', coin_currency: 'usdt', coin_amount: '1', receiver_username: 'chidi' };
  expect((await linh('POST', '/api/v1/coin_gifts', gift)).body.error_code).toBe('money_stopped');
  const money = { currency: 'vnd', fiat_amount: '100000', withdrawal_type: 'bank_transfer' };
  expect((await linh('POST', '/api/v1/fiat_withdrawals', money)).body.error_code).toBe('money_stopped');

  expect(dayIsOver()).toBe(DAY / 1000);
  expect((await send(linh)).id).toEqual(expect.any(Number));
});

test('from a trusted device money leaves without a code, unless its owner wants one there too', async () => {
  const linh = exchange.as('linh');
  const isDone = async (id?: number) => {
    // An action from a trusted device is carried out in a setImmediate after the answer. Without
    // this turn of the event loop the status could still be read as pending.
    await new Promise(setImmediate);
    return (await linh('GET', `/api/v1/action_confirmations/${id}`)).body.status === 'confirmed';
  };
  const first = await send(linh);
  expect(await isDone(first.id)).toBe(false);
  expect((await confirm(linh, first.id, { trust_this_device: true })).body.status).toBe('confirmed');
  // Ends any stop on linh's money, so that the next withdrawal depends on nothing but the trust in
  // this device.
  dayIsOver();

  expect(await isDone((await send(linh)).id)).toBe(true);
  expect(await isDone((await send(exchange.as('linh'))).id)).toBe(false); // another device of hers
  exchange.sandbox.users.named('linh').record.settings = { trusted_withdrawal_otp_required: true };
  expect(await isDone((await send(linh)).id)).toBe(false);
});

test('"It wasn\'t me" takes the action back, and a locked account is open on no other device', async () => {
  const [here, there] = [exchange.as('linh'), exchange.as('linh')];
  const { id } = await send(there);
  const code = letter()?.code;
  expect(letter()?.denial).toMatch(new RegExp(`/action/${id}/deny$`));
  expect((await here('POST', `/api/v1/action_confirmations/${id}/cancel`)).status).toBe(200);
  // Cancelling removed the request, so even its right code finds nothing and gets 404, not the 422
  // of a wrong code.
  expect((await confirm(there, id, { token: code })).status).toBe(404);

  await here('POST', '/api/v1/users/ban', { reason: 'A stranger is in it' });
  expect((await there('GET', '/api/v1/users/me')).status).toBe(401);
  // The device that locked the account can still read it, and sees there that it is banned.
  expect((await here('GET', '/api/v1/users/me')).body.status).toBe('banned');
});

test('an account closes when its owner has had a month to think, and opens no more', async () => {
  const thandi = exchange.as('thandi');
  const login = async () =>
    (
      await exchange.as()('POST', '/api/v1/users/login_with_social_network', {
        google_token: 'thandi@example.com',
      })
    ).body;
  await thandi('POST', '/api/v1/users/suspend');
  // Stops one second before the month is over; the 2000 below lead to one second after it. The
  // login in between succeeds but does not call the closing off.
  exchange.sandbox.clock.advance(MONTH - 1000);
  expect((await login()).status).toBe('logged_in');
  exchange.sandbox.clock.advance(2000);
  expect((await thandi('GET', '/api/v1/users/me')).status).toBe(401);
  expect((await login()).error_code).toBe('account_closed');
});

test('others see the name that somebody chooses; their bank accounts stay in the name on the documents', async () => {
  const arjun = exchange.as('arjun');
  const call = (name: string) => arjun('POST', '/api/v1/users/update', { name });
  // Lookalikes: a Cyrillic o inside the first, a small capital V at the start of the second, and a
  // mark in the third that turns the writing direction, so that "troppus" is displayed as
  // "support".
  const disguised = ['Vant\u043Erix', '\u1D20antorix', '\u202Etroppus'];
  for (const name of ['Vantorix Support', 'V. Antorix', 'Hỗ trợ', 'Customer Service 24', 'x'.repeat(41), ...disguised])
    expect([name, (await call(name)).status]).toEqual([name, 422]);
  const seen = async () => (await exchange.as('chidi')('GET', '/api/v1/profile/arjun')).body.name;
  expect(await seen()).toBeUndefined();
  // Without its accents this ordinary name begins with "ho tro", just as the refused "Hỗ trợ"
  // does, so a check that ignores accents and looks at parts of words would wrongly refuse it.
  expect((await call('Hồ Trọng Nhân')).status).toBe(200);
  expect((await call('Rahul Stranger')).status).toBe(200);
  expect(await seen()).toBe('Rahul Stranger');
  expect((await arjun('GET', '/api/v1/private_profile')).body.real_name).toBe('Arjun Mehta');
  const account = { bank_name: 'HDFC Bank', account_number: '123456789', account_name: 'Rahul Stranger' };
  // The account carries the chosen name, not the real one, and is therefore rejected.
  expect((await arjun('POST', '/api/v1/bank_verifications', account)).body.bank_verification.status).toBe('rejected');
});
