/*
 * Follows a held-back action, vouching for chidi, from the request to its end. The helper makes
 * the request and gives functions to confirm it and to ask whether chidi is certified, which shows
 * if the action really ran. One test uses a code from an authenticator app, the other a code from
 * a letter.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

/** Somebody wants to vouch for chidi; gives the id of the confirmation that this waits for. */
async function wantToVouch(who: ReturnType<typeof exchange.as>) {
  const { body } = await who('POST', '/api/v1/peer_certificates', { username: 'chidi' });
  const path = `/api/v1/action_confirmations/${body.id}`;
  return {
    path,
    confirm: async (token?: string) => who('POST', `${path}/confirm`, { id: body.id, token }),
    isDone: async () => (await who('GET', '/api/v1/profile/chidi')).body.certified_by_current_user,
  };
}

test('an action waits for the code of its user, and is carried out once', async () => {
  const thandi = exchange.as('thandi');
  const { path, confirm, isDone } = await wantToVouch(thandi);
  expect((await exchange.as('linh')('GET', path)).status).toBe(404);
  expect((await confirm('000000')).status).toBe(422);
  expect(await isDone()).toBe(false);

  const code = exchange.sandbox.users.named('thandi').authenticatorCode?.();
  expect((await confirm(code)).body.status).toBe('confirmed');
  expect(await isDone()).toBe(true);
  // A second confirmation returns before any code is looked at, so the used code does no harm and
  // the action does not run again.
  expect((await confirm(code)).body.status).toBe('confirmed');
  // "It wasn't me" comes too late, and nobody is told that it was cancelled.
  expect((await thandi('POST', `${path}/cancel`)).status).toBe(422);
});

test('without an authenticator app the code comes by mail, and guessing ends the request', async () => {
  const { path, confirm, isDone } = await wantToVouch(exchange.as('linh'));
  const { code, link } = exchange.sandbox.operator.letters()[0] ?? {};
  expect(link).toContain(path.replace('/api/v1/action_confirmations', '/action'));
  // The fifth wrong code removes the request and is itself still answered with 422. After that
  // even the right code gets 404.
  for (let attempt = 0; attempt < 5; attempt += 1) expect((await confirm('guess')).status).toBe(422);
  expect((await confirm(code)).status).toBe(404);

  // A new request starts with its own code and no wrong attempts counted.
  const second = await wantToVouch(exchange.as('linh'));
  await second.confirm(exchange.sandbox.operator.letters()[0]?.code);
  expect(await isDone()).toBe(true);
});
