/*
 * Checks the set-up of an authenticator app and the limits on guessing its codes. Setting up takes
 * two proofs, a code from the app and one from a letter, and the tests send them singly, wrongly
 * and mixed to see each refused. The later tests count wrong codes per login and per account. Two
 * times are at work: the mocked Date.now, moved through a shared variable, decides which app code
 * is current, while the sandbox's clock ends the locks.
 */
import { oneTimeCode } from '@/core/biometrics/oneTimeCode';
import { useExchange } from '../testing';

const exchange = useExchange();
/**
 * Ten seconds into a 30-second step, so adding 30_000 lands in the next step. Tests move this on
 * and nothing sets it back, so a later test starts where the one before stopped.
 */
let now = Date.parse('2026-03-01T00:00:10Z');
beforeEach(() => void jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

const begin = async (ask: ReturnType<typeof exchange.as>) => {
  const { secret } = (await ask('POST', '/api/v1/authenticator')).body;
  return { secret, mailed_code: exchange.sandbox.operator.letters()[0]?.code };
};

test('an app is set up with a code from our mail too, and each of its codes counts once', async () => {
  const linh = exchange.as('linh');
  const { secret, mailed_code } = await begin(linh);
  const enable = (codes: object) => linh('POST', '/api/v1/authenticator/enable', codes);
  const isOn = async () => (await linh('GET', '/api/v1/users/me')).body.authenticator_enabled;

  const authy_code = oneTimeCode(secret, now);
  // One proof is missing or wrong each time. The failures use up neither code, since the same pair
  // succeeds right after.
  for (const codes of [{ authy_code }, { authy_code, mailed_code: '000000' }, { authy_code: '000000', mailed_code }])
    expect((await enable(codes)).status).toBe(422);
  expect(await isOn()).toBeFalsy();
  expect((await enable({ authy_code, mailed_code })).status).toBe(200);
  expect(await isOn()).toBe(true);
  expect((await linh('POST', '/api/v1/authenticator')).status).toBe(422);

  const disable = (code: string) => linh('POST', '/api/v1/authenticator/disable', { authy_code: code });
  // This code was spent on switching the app on. The one for the next step works although its time
  // has not come yet, as one step of drift is allowed.
  expect((await disable(authy_code)).status).toBe(422);
  expect((await disable(oneTimeCode(secret, now + 30_000))).status).toBe(200);
  expect(await isOn()).toBe(false);
});

test('each start of the set-up brings a new key and a new code, and ends those before', async () => {
  const diya = exchange.as('diya');
  const seen = await begin(diya);
  const own = await begin(diya);
  expect(own.secret).not.toBe(seen.secret);
  const enable = (authy_code: string, mailed_code?: string) =>
    diya('POST', '/api/v1/authenticator/enable', { authy_code, mailed_code });
  // Each of these two attempts mixes one current proof with one from the earlier start, so both
  // the old key and the old letter are shown to be dead.
  expect((await enable(oneTimeCode(seen.secret, now), own.mailed_code)).status).toBe(422);
  expect((await enable(oneTimeCode(own.secret, now), seen.mailed_code)).status).toBe(422);
  expect((await enable(oneTimeCode(own.secret, now), own.mailed_code)).status).toBe(200);
});

test('a thief who guesses the mailed code is refused, however many they ask for; its owner elsewhere is not', async () => {
  const thief = exchange.as('arjun');
  const guess = (mailed_code = 'guess') => thief('POST', '/api/v1/authenticator/enable', { mailed_code });
  for (let attempt = 0; attempt < 10; attempt += 1) {
    // Every round gets a new letter, so the ten wrong guesses add up across letters; a count kept
    // for each code would never pass one.
    await begin(thief);
    expect((await guess()).status).toBe(422);
  }
  expect(exchange.sandbox.operator.letters()[0]?.subject).toContain('Someone has entered ten wrong codes');
  // Even the right code is refused now with 429. The block belongs to this login: the same user
  // coming from another one sets the app up below.
  expect((await guess((await begin(thief)).mailed_code)).status).toBe(429);

  const owner = exchange.as('arjun');
  const { secret, mailed_code } = await begin(owner);
  const codes = { mailed_code, authy_code: oneTimeCode(secret, now) };
  expect((await owner('POST', '/api/v1/authenticator/enable', codes)).status).toBe(200);
});

test('one step of drift is allowed, and ten wrong codes lock for an hour, but only where they were typed', async () => {
  const { clock, users } = exchange.sandbox;
  const { authenticatorCode: read } = users.named('thandi');
  const enter = async (who: ReturnType<typeof exchange.as>, authy_code = '12345') =>
    who('POST', '/api/v1/anti_phishing_code/create', { anti_phishing_code: 'mine', authy_code });
  const thief = exchange.as('thandi');
  const code = read?.();

  // From 00:00:10 to 00:01:10 the code falls two steps behind and is wrong. Going back 30 seconds
  // leaves it one step behind, which is accepted.
  now += 60_000;
  expect((await enter(thief, code)).body).toEqual({ wrong_authy: true });
  now -= 30_000;
  expect((await enter(thief, code)).body).toEqual({ success: true });

  for (let attempt = 0; attempt < 10; attempt += 1) await enter(thief);
  // The right code is not even tried while this login is locked, so the next line can still use it
  // from another one.
  expect((await enter(thief, read?.())).status).toBe(429);
  expect((await enter(exchange.as('thandi'), read?.())).body).toEqual({ success: true });
  clock.advance(3600_000);
  expect((await enter(thief, read?.())).body).toEqual({ success: true });
});

test('whoever has the mailbox logs in again and again, and still cannot guess the codes of the app', async () => {
  const { clock, users } = exchange.sandbox;
  const { authenticatorCode: read } = users.named('thandi');
  const enter = async (who: ReturnType<typeof exchange.as>, authy_code = '12345') =>
    (await who('POST', '/api/v1/anti_phishing_code/create', { anti_phishing_code: 'mine', authy_code })).status;
  const owner = exchange.as('thandi');
  // A wrong code is answered with 200 as well, so in this test the status tells only whether the
  // code was looked at. Entering a right one here is what sets this login apart from the new ones
  // below.
  expect(await enter(owner, read?.())).toBe(200);

  const answers = [];
  for (let login = 0; login < 8; login += 1) {
    const thief = exchange.as('thandi');
    // Nine guesses stay under the ten that lock a single login. Eight logins make 72 guesses, of
    // which 50 are answered and the other 22 are not, so a limit across logins must be at work.
    for (let guess = 0; guess < 9; guess += 1) answers.push(await enter(thief));
  }
  expect(answers.filter(status => status === 200)).toHaveLength(50); // they were told that it was wrong
  // A login that has not yet proven itself is held back even with the right code, while the
  // owner's earlier one still gets through.
  expect(await enter(exchange.as('thandi'), read?.())).toBe(429);
  // The owner has already used the code of the former step, and each counts once.
  now += 30_000;
  expect(await enter(owner, read?.())).toBe(200);
  // A day on the sandbox's clock opens the account to new logins again; the mocked time moves
  // separately to bring a fresh code.
  clock.advance(24 * 3600_000);
  now += 30_000;
  expect(await enter(exchange.as('thandi'), read?.())).toBe(200);
});
