/*
 * Sends requests as different people to check that VPN access and the code in mails stay as they
 * were after a wrong code and change after a right one, and that a banned user can still read and
 * log out but not update the account.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
/**
 * A function, so that the code is asked for at the moment of each request.
 */
const code = () => exchange.sandbox.users.named('thandi').authenticatorCode?.();

test('VPN access and the code in our mails change only with a right code', async () => {
  const thandi = exchange.as('thandi');
  const me = async () => (await thandi('GET', '/api/v1/users/me')).body;
  expect((await thandi('POST', '/api/v1/vpn_access/enable', { authy_code: '1' })).body).toEqual({ vpn_access: false });
  expect((await thandi('POST', '/api/v1/vpn_access/enable', { authy_code: code() })).body).toEqual({
    vpn_access: true,
  });
  expect((await me()).vpn_access).toBe(true);

  const set = (authy_code?: string) =>
    thandi('POST', '/api/v1/anti_phishing_code/create', { anti_phishing_code: 'baobab7', authy_code });
  expect((await set('1')).body).toEqual({ wrong_authy: true });
  expect((await me()).anti_phishing_code).toBeUndefined();
  expect((await set(code())).body).toEqual({ success: true });
  // Seven characters: the first two are shown, and five stars stand for the rest.
  expect((await me()).anti_phishing_code).toBe('ba*****');
  await exchange.as()('POST', '/api/v1/users/request_login', { email: 'thandi@example.com' });
  expect(exchange.sandbox.operator.letters()[0]?.text).toContain('baobab7');
});

test('in a locked account nobody can do anything but look and leave', async () => {
  const linh = exchange.as('linh');
  expect((await linh('POST', '/api/v1/users/ban', { reason: 'I lost my phone' })).body.status).toBe('banned');
  // `%61` is an encoded "a", so the second path is another spelling of the first and must meet the
  // same lock.
  for (const path of ['/api/v1/users/update', '/%61pi/v1/users/update'])
    expect((await linh('POST', path, { name: 'Thief' })).status).toBe(403);
  expect((await linh('GET', '/api/v1/users/me')).status).toBe(200);
  expect((await linh('POST', '/api/v1/users/logout')).status).toBe(200);
});
