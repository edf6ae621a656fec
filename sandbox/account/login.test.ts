/*
 * Plays one browser that logs in and signs up over HTTP, carrying cookies from answer to answer. A
 * test gets a token out of the newest letter, posts it to the login route, and goes on with the
 * fresh token that each unfinished step hands back. The jar holds what makes a browser the one
 * that asked for a link, so emptying or swapping it changes the answers. Session cookies stay out
 * of it and are passed by hand.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

/** As browsers do it: what one of them was given, it sends along. */
let jar: Record<string, string> = {};
beforeEach(() => {
  jar = {};
});
/**
 * A `cookie` among the given headers replaces the whole jar, because the spread comes last.
 */
const send = async (url: string, payload: object, headers: Record<string, string> = {}) => {
  const kept = Object.entries(jar).map(([name, value]) => `${name}=${value}`);
  const answer = await exchange.as()('POST', url, payload, { cookie: kept.join('; '), ...headers });
  // The header may be absent, one string or a list, so it is wrapped and flattened before the
  // attributes are cut off: `a=1; Path=/` leaves `a=1`.
  const given = [answer.headers['set-cookie'] ?? []].flat().map(one => String(one).split(';')[0] ?? '');
  // With the session in the jar, one login would silently sign in the requests after it.
  for (const [name = '', value = ''] of given.map(one => one.split('='))) if (name !== 'session') jar[name] = value;
  return { ...answer, cookie: given.find(one => one.startsWith('session=')) ?? '' };
};
const login = (body: object) => send('/api/v1/users/login', body);
/**
 * The path of the referer tells the server which mode, market and language to put in the link;
 * without a page it uses its fallbacks. The token is the last segment of that link.
 */
const mailedToken = async (email: string, page = '') => {
  await send('/api/v1/users/request_login', { email }, { referer: `http://localhost${page}` });
  return exchange.sandbox.operator.letters()[0]?.link?.split('/').at(-1) ?? '';
};
const whoIs = async (cookie: string) =>
  (await exchange.as()('GET', '/api/v1/users/me', undefined, { cookie })).body.username;

test('a mailed link signs in once, and leads back to the language it was asked in', async () => {
  const token = await mailedToken('linh@example.com', '/usdt/vn-vi/login');
  expect(exchange.sandbox.operator.letters()[0]?.link).toMatch(/\/usdt\/vn-vi\/login\/[A-Z0-9]+$/);

  const first = await login({ login_token: token });
  expect(first.body.user.username).toBe('linh');
  expect(await whoIs(first.cookie)).toBe('linh');
  // The first login deleted the token, so the second finds no visitor and opens no session.
  expect(await login({ login_token: token })).toMatchObject({ status: 422, cookie: '' });
});

test('a newcomer chooses a free name, agrees, and is asked who sent them', async () => {
  // The referral is kept under the address of the connection, not in a cookie, so the sign-up must
  // come from the same address to find it.
  await send('/api/v1/referral_trackings/ip', { referral_code: 'linh' });
  const { body: named } = await login({ login_token: await mailedToken('new@example.com') });
  expect(named).toMatchObject({ status: 'username_required', referral_code: 'linh' });

  // All nine refused names use the same token. A refusal leaves the login route before the token
  // is deleted, so it is still good for the tenth try.
  const register = (username: string) => login({ login_token: named.login_token, username, policy_agreement: true });
  // The first is taken, the next three break the pattern with a capital, a leading digit and a
  // dot, and the rest fit it and are there for the check of reserved names.
  for (const name of ['linh', 'Mai', '1mai', 'mai.le', 'vantorix_1', 'vant0rix', 'supp0rtt', 'system', 'adm1n_2'])
    expect((await register(name)).status).toBe(422);
  const { body: sent } = await register('newcomer');
  expect(sent).toMatchObject({ status: 'referral_suggested', suggested_referral_code_or_username: 'linh' });

  // No username is sent again: the token from the step before carries the one already accepted.
  const done = await login({
    login_token: sent.login_token,
    new_referral_code_or_username: 'linh',
    policy_agreement: true,
  });
  expect(await whoIs(done.cookie)).toBe('newcomer');
});

test('whoever says that they have sent the next newcomer has sent nobody who comes from elsewhere', async () => {
  // The page server adds the true address behind what a visitor claims.
  const claimed = { 'x-forwarded-for': '10.1.2.3, 10.6.6.6' };
  await send('/api/v1/referral_trackings/ip', { referral_code: 'chidi' }, claimed);
  // The injected request has no cookies, so without `confirmed` the answer would only ask whose
  // link it is.
  const payload = { login_token: await mailedToken('new@example.com'), confirmed: true };
  const remoteAddress = '10.1.2.3';
  const answer = await exchange.sandbox.api.inject({
    ...{ method: 'POST', url: '/api/v1/users/login' },
    ...{ payload, remoteAddress },
  });
  expect(answer.json()).toEqual({ status: 'username_required', login_token: expect.any(String) });
});

test('a newcomer belongs to the market of the sign-up, and needs nobody who invited them', async () => {
  await send('/api/v1/referral_trackings/ip', { referral_code: 'linh' });
  const login_token = await mailedToken('ada@example.com', '/btc/ng-en/login');
  const inNigeria = { referer: 'http://localhost/btc/ng-en/login-username' };
  const { body: sent } = await send(
    '/api/v1/users/login',
    { login_token, username: 'ada', policy_agreement: true },
    inNigeria,
  );
  expect(sent.status).toBe('referral_suggested');
  // The name came with this token, so the referral is not suggested a second time and the account
  // is made without an inviter.
  const alone = { login_token: sent.login_token, new_referral_code_or_username: '', policy_agreement: true };
  const { body } = await send('/api/v1/users/login', alone, inNigeria);
  // The country is read from the referer of the request that registers; without one that names a
  // market it could end as the default `vn`.
  expect(body.user).toMatchObject({ username: 'ada', country_code: 'ng' });
});

// Only the first equals an existing name. The others pass the pattern and are caught by
// `isMistakenFor`.
test.each(['linh', 'l1nh', 'iinh'])('nobody trades as "%s" beside linh', async username => {
  const login_token = await mailedToken('thief@example.com');
  const { status, body } = await send('/api/v1/users/login', { login_token, username, policy_agreement: true });
  expect([status, body.message]).toEqual([422, expect.stringMatching(/^This username (is taken|looks like)/)]);
});

test('a command or a logout that names another user than the session has changes nothing', async () => {
  const { cookie } = await login({ login_token: await mailedToken('chidi@example.com') });
  const asLinh = { cookie, 'x-user-id': String(exchange.sandbox.users.named('linh').id) };
  const refused = await send('/api/v1/notifications/mark_all_as_read', {}, asLinh);
  expect(refused).toMatchObject({ status: 409, body: { error_code: 'other_user' } });
  await send('/api/v1/users/logout', {}, asLinh);
  expect(await whoIs(cookie)).toBe('chidi');
});

test.each([
  ['chidi@example.com', 'chidi'],
  ['new@example.com', 'new@example.com'],
])('in a browser that did not ask for the link of %s, its reader learns first whose it is', async (email, name) => {
  const token = await mailedToken(email);
  // The old jar stays intact, as the next line puts a new object in its place.
  const theirs = jar;
  jar = {};
  const asked = await login({ login_token: token });
  expect(asked).toMatchObject({ body: { status: 'login_confirmation_required', account_name: name }, cookie: '' });
  expect(asked.body.user).toBeUndefined();

  // The question did not use up the token. Saying yes makes this browser the asker: chidi is
  // signed in, while the newcomer still needs a name, hence two possible statuses.
  const confirmed = await login({ login_token: token, confirmed: true });
  expect(['logged_in', 'username_required']).toContain(confirmed.body.status);
  // What is left of the way belongs to the browser that said yes: led there, nobody else is signed in either.
  if (confirmed.body.login_token) {
    jar = theirs;
    const next = { login_token: confirmed.body.login_token, username: 'new_one', policy_agreement: true };
    expect((await login(next)).body.status).toBe('login_confirmation_required');
  }
});

test('a stranger who asks for links of somebody neither ends theirs nor fills their mailbox, and chooses no page for them', async () => {
  const own = await mailedToken('chidi@example.com');
  const asked = async (cookie: string) =>
    (await exchange.as()('POST', '/api/v1/users/request_login', { email: 'chidi@example.com' }, { cookie })).status;
  // The cookie names no real market, so the link falls back to the country of chidi's account.
  expect(await asked('market=vn/rate?to=//evil.example/#')).toBe(200);
  expect(exchange.sandbox.operator.letters()[0]?.link).toMatch(/\/btc\/ng-en\/login\/[A-Z0-9]+$/);
  const sent: number[] = [];
  for (let attempt = 0; attempt < 30; attempt += 1) sent.push(await asked(''));
  // The limit is 20 mails for each pair of sender and address. The own link and the forged cookie
  // took two, which leaves 18.
  expect(sent.filter(status => status === 200)).toHaveLength(18);
  expect((await login({ login_token: own })).body.user.username).toBe('chidi');
});

test('a newer link and a login end all older links of the address', async () => {
  const first = await mailedToken('chidi@example.com');
  // Addresses are compared in lower case, so this ends the first link too.
  const second = await mailedToken('Chidi@example.com');
  expect((await login({ login_token: first })).status).toBe(422);
  const others = await mailedToken('linh@example.com');
  expect((await login({ login_token: second })).body.user.username).toBe('chidi');
  expect((await login({ login_token: others })).body.user.username).toBe('linh');

  const unused = await mailedToken('chidi@example.com');
  // The sandbox takes the token itself as the address. A login by this way ends the mailed links
  // as well.
  await send('/api/v1/users/login_with_social_network', { google_token: 'chidi@example.com' });
  expect((await login({ login_token: unused })).status).toBe(422);
});
