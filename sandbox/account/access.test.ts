/*
 * Takes API keys and authorized apps through request and confirmation, to show that nothing exists
 * before its user has confirmed it. The helper sends the request, counts the list, confirms with
 * the code from the newest letter and reads the list again, and the tests compare the two. The
 * last test checks which addresses an app may send its user back to.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

/** Asks for something as linh, who gets her codes by mail, and confirms it. */
async function confirmed(path: string, body?: object) {
  const linh = exchange.as('linh');
  const { id } = (await linh('POST', path, body)).body;
  // Counted after the request and before the confirmation: a key or app that was made too early
  // would already be in this number, and the later "before + 1" would fail.
  const before = (await linh('GET', path.replace(/\/$/, ''))).body.length;
  const token = exchange.sandbox.operator.letters()[0]?.code;
  const answer = await linh('POST', `/api/v1/action_confirmations/${id}/confirm`, { id, token });
  return { before, answer: answer.body, after: (await linh('GET', path.replace(/\/$/, ''))).body };
}

test('a key exists once it is confirmed, and its secret is told only then', async () => {
  const { before, answer, after } = await confirmed('/api/v1/api_keys/');
  expect(after).toHaveLength(before + 1);
  const { id, secret } = answer.actionable;
  expect(secret).toEqual(expect.any(String));
  expect(JSON.stringify(after)).not.toContain(secret);

  const revoke = (username: string) => exchange.as(username)('POST', '/api/v1/api_keys/revoke', { keyId: id });
  // Somebody else's key is answered like one that does not exist, so the answer does not give away
  // that the id is in use.
  expect((await revoke('chidi')).status).toBe(404);
  expect((await revoke('linh')).body).toEqual(after.at(-1));
  expect((await exchange.as('linh')('GET', '/api/v1/api_keys')).body).toHaveLength(before);
  expect((await exchange.as('nam')('POST', '/api/v1/api_keys/')).status).toBe(403);
});

test('an app that has access already is sent back', async () => {
  const { before, after } = await confirmed('/api/v1/authorized_apps', { app_name: 'Tax Helper' });
  expect(after).toHaveLength(before + 1);
  const again = await exchange.as('linh')('POST', '/api/v1/authorized_apps', { app_name: 'Tax Helper' });
  expect(again.body.error_code).toBe('app_authorized');
});

// The fourth address begins with the text of the permitted one but belongs to another host, so a
// check that compares only the beginning would fail here.
test.each([
  ['Tax Helper', 'https://tax.example/done', 200],
  ['Tax Helper', 'taxhelper://done', 200],
  ['Tax Helper', 'https://evil.example/done', 422],
  ['Tax Helper', 'https://tax.example.evil.example/', 422],
  ['Vantorix Security Check', undefined, 422],
])('%s with the way back to %s: %i', async (app_name, redirect_uri = '', status) => {
  const query = new URLSearchParams({ app_name, redirect_uri });
  expect((await exchange.as('linh')('GET', `/api/v1/authorized_apps/asking?${query}`)).status).toBe(status);
});
