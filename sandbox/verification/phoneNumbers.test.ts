/*
 * Plays through the phone number routes as different users: asking for a code, proving a number,
 * removing it and adding another. Codes are read from the letters the sandbox keeps for its
 * operator, and waiting times pass by moving its clock, so no test really waits.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const NUMBER = '+84912345678';

const ask = async (what: string, body: object, username = 'nam') =>
  exchange.as(username)('POST', `/api/v1/phone_numbers${what}`, body);
/**
 * Codes given by call are left out, so counts of these are counts of text messages.
 */
const codes = () => exchange.sandbox.operator.letters().filter(({ kind }) => kind === 'sms');

test('a code that was sent proves a number, once and for one account', async () => {
  expect((await ask('', { number: NUMBER, country_code: 'vn' })).body.verification_method).toBe('sms');
  const verified = await ask('/verify', { number: NUMBER, otp: codes()[0]?.code });
  expect(verified.body).toEqual({ success: true });
  const nam = exchange.as('nam');
  expect((await nam('GET', '/api/v1/users/me')).body).toMatchObject({ level: 1, phone_number_status: 'verified' });
  expect((await nam('GET', '/api/v1/private_profile')).body.phone_number).toBe('+84 ··· 678');

  await exchange.operate('phone-status', { username: 'linh', status: 'empty' });
  // The number became nam's when the code was accepted, so linh is refused before a code is sent.
  const taken = await ask('', { number: NUMBER }, 'linh');
  expect(taken).toMatchObject({ status: 422, body: { error_code: 'bad_phone_number' } });
});

test('another code comes after 15 seconds, the third by call, and a reload knows of it', async () => {
  await ask('', { number: NUMBER });
  await ask('', { number: NUMBER });
  await ask('/request_otp', { number: NUMBER });
  // Three requests at the same moment send one message, whichever of the two routes they use.
  expect(codes()).toHaveLength(1);
  // The requests come at 15 and 30 seconds: the first brings the second code, the other the third,
  // by call.
  for (let more = 0; more < 2; more += 1) {
    exchange.sandbox.clock.advance(15_000);
    await ask('/request_otp', { number: NUMBER });
  }
  const { awaited } = (await exchange.as('nam')('GET', '/api/v1/phone_numbers')).body;
  expect(awaited).toMatchObject({ number: NUMBER, verification_method: 'call', otp_retry_count: 3 });
  // The answer tells the page what it waits for, but mustn't give the code away.
  expect(Object.keys(awaited)).not.toContain('code');
  exchange.sandbox.clock.advance(300_000);
  expect((await exchange.as('nam')('GET', '/api/v1/phone_numbers')).body.awaited).toBeNull();
});

test('nobody has us write to one number after the other', async () => {
  // Thirty different numbers, from +84912345610 to +84912345639, of which ten get a message. The
  // limit therefore counts for the account, not for a single number.
  for (let last = 10; last < 40; last += 1) await ask('', { number: `+849123456${last}` });
  expect(codes()).toHaveLength(10);
  exchange.sandbox.clock.advance(3600_000);
  expect((await ask('', { number: NUMBER })).status).toBe(200);
});

test('after five wrong codes, or five minutes, the right one is refused too', async () => {
  await ask('', { number: NUMBER });
  for (let tries = 0; tries < 5; tries += 1) await ask('/verify', { number: NUMBER, otp: '000000' });
  // The code is the right one; the five tries before it have used it up.
  expect((await ask('/verify', { number: NUMBER, otp: codes()[0]?.code })).status).toBe(422);

  // Fifteen seconds have to pass first, or no new code would be sent and the expiry would go
  // untested.
  exchange.sandbox.clock.advance(15_000);
  await ask('/request_otp', { number: NUMBER });
  exchange.sandbox.clock.advance(300_000);
  expect((await ask('/verify', { number: NUMBER, otp: codes()[0]?.code })).status).toBe(422);
});

test('a number goes only with a code of the authenticator app', async () => {
  // Linh has no authenticator, which is an error with a code; thandi's wrong digits below come
  // back as an ordinary answer with `wrong_authy`.
  expect((await ask('/remove', { authy_code: '123456' }, 'linh')).body.error_code).toBe('authenticator_required');
  expect((await ask('/remove', { authy_code: '000000' }, 'thandi')).body).toEqual({ wrong_authy: true });
  const authy_code = exchange.sandbox.users.named('thandi').authenticatorCode?.();
  expect((await ask('/remove', { authy_code }, 'thandi')).body).toEqual({ success: true });
  const thandi = (await exchange.as('thandi')('GET', '/api/v1/users/me')).body;
  // Without a number the level falls to 0, whatever else was proved.
  expect(thandi).toMatchObject({ phone_number_verified: false, phone_number_status: 'empty', level: 0 });
});

test('with another number come back the documents, the bank account and their level', async () => {
  // Level 3 includes the bank account, so there is something to come back after the number is
  // gone.
  await exchange.operate('user-level', { username: 'thandi', level: '3' });
  const authy_code = exchange.sandbox.users.named('thandi').authenticatorCode?.();
  await ask('/remove', { authy_code }, 'thandi');
  await ask('', { number: NUMBER }, 'thandi');
  await ask('/verify', { number: NUMBER, otp: codes()[0]?.code }, 'thandi');
  const thandi = exchange.as('thandi');
  // Nothing but the new number was proved in between, so documents and bank account must have
  // outlasted the removal.
  expect((await thandi('GET', '/api/v1/users/me')).body.level).toBe(3);
  expect((await thandi('GET', '/api/v1/bank_verifications')).body.bank_verification.status).toBe('verified');
});
