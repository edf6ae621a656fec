import { oneTimeCode } from '@/core/biometrics/oneTimeCode';
import { useExchange } from '../testing';
import { authenticator } from './authenticator';

const exchange = useExchange();
let now = Date.parse('2026-03-01T00:00:10Z');
beforeEach(() => void jest.spyOn(Date, 'now').mockImplementation(() => now));
afterEach(() => jest.restoreAllMocks());

test('an app is set up with the secret once, and each of its codes counts once', async () => {
  const linh = exchange.as('linh');
  const { secret, otpauth_url } = (await linh('GET', '/api/v1/authenticator')).body;
  expect(otpauth_url).toContain(`secret=${secret}`);
  const enable = (authy_code: string) => linh('POST', '/api/v1/authenticator/enable', { authy_code });
  const isOn = async () => (await linh('GET', '/api/v1/users/me')).body.authenticator_enabled;

  expect((await enable('000000')).status).toBe(422);
  expect(await isOn()).toBeFalsy();
  const code = oneTimeCode(secret, now);
  expect((await enable(code)).status).toBe(200);
  expect(await isOn()).toBe(true);
  expect((await linh('GET', '/api/v1/authenticator')).text).not.toContain(secret);

  const disable = (authy_code: string) => linh('POST', '/api/v1/authenticator/disable', { authy_code });
  expect((await disable(code)).status).toBe(422);
  expect((await disable(oneTimeCode(secret, now + 30_000))).status).toBe(200);
  expect(await isOn()).toBe(false);
});

test('one step of drift is allowed, and five wrong codes lock for a minute', () => {
  const { sandbox } = exchange;
  const user = sandbox.users.named('thandi');
  const codes = authenticator(sandbox);
  const code = user.authenticatorCode?.();

  now += 60_000;
  expect(codes.accepts(user, code)).toBe(false);
  now -= 30_000;
  expect(codes.accepts(user, code)).toBe(true);

  const next = user.authenticatorCode?.();
  for (let attempt = 0; attempt < 5; attempt += 1) expect(codes.accepts(user, '12345')).toBe(false);
  expect(() => codes.accepts(user, next)).toThrow(/Too many/);
  sandbox.clock.advance(60_000);
  expect(codes.accepts(user, next)).toBe(true);
});
