/*
 * Checks two things an account goes through: its owner suspends and reopens it, and coins wait for
 * a phone number until that very number is verified. Both tests go through the API, the second
 * also through operator switches and the ledger.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('an account that is to be closed is kept by its owner', async () => {
  const linh = exchange.as('linh');
  const me = async () => (await linh('GET', '/api/v1/users/me')).body;
  expect((await linh('POST', '/api/v1/users/suspend', { reason: 'other' })).body.status).toBe('suspended');
  expect((await me()).suspended_at).toMatch(/^2026-03-01/);
  // Reopening answers with the same record that the user's own address gives.
  expect((await linh('POST', '/api/v1/users/unsuspend')).body).toEqual(await me());
  expect(await me()).toMatchObject({ status: 'active' });
  expect(await me()).not.toHaveProperty('suspended_at');
});

test('coins sent to a phone number arrive once, when that number is verified', async () => {
  const { operate, sandbox } = exchange;
  const { id } = sandbox.users.named('nam');
  const owned = () => sandbox.ledger.account(id, 'usdt').balance;
  const before = Number(owned());
  const nam = exchange.as('nam');
  const another = { number: '+84912345999' };
  await nam('POST', '/api/v1/phone_numbers', another);
  await nam('POST', '/api/v1/phone_numbers/verify', { ...another, otp: sandbox.operator.letters()[0]?.code });
  // The gift names another number, so proving this one must leave the balance alone.
  expect(Number(owned())).toBe(before);

  await operate('phone-status', { username: 'nam', status: 'empty' });
  const number = '+84912345678';
  await nam('POST', '/api/v1/phone_numbers', { number });
  await nam('POST', '/api/v1/phone_numbers/verify', { number, otp: sandbox.operator.letters()[0]?.code });
  // The number is verified a second time; a gift paid twice would show as 10 more instead of 5.
  await operate('phone-status', { username: 'nam', status: 'verified' });
  expect(Number(owned())).toBe(before + 5);
});
