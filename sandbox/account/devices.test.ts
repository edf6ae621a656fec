/*
 * Plays several sessions of the same people against the sandbox to check who may log a device out,
 * what a logout ends, and how trust is given and lost. A device is listed only after its session
 * has made a request, so the order of the calls matters in each test.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a device that is logged out has no session any more, and the one in hand goes on', async () => {
  const [here, there] = [exchange.as('linh'), exchange.as('linh')];
  // This request also makes the second session known as a device; without it the list below would
  // hold no other active one. The key is read now, while the session still lives.
  const { socket_token: key } = (await there('GET', '/api/v1/users/me')).body;
  const { trusted_devices: devices } = (await here('GET', '/api/v1/trusted_devices')).body;
  expect(devices[0]).toMatchObject({ current_device: true, is_active: true });
  const other = devices.find(
    (one: { current_device: boolean; is_active: boolean }) => one.is_active && !one.current_device,
  );

  // A device is looked up among the user's own, so for somebody else it doesn't exist: 404, and
  // the session goes on until its owner ends it in the next step.
  expect((await exchange.as('chidi')('POST', `/api/v1/trusted_devices/${other.id}/logout`)).status).toBe(404);
  expect((await here('POST', `/api/v1/trusted_devices/${other.id}/logout`)).body.is_active).toBe(false);
  expect((await there('GET', '/api/v1/users/me')).status).toBe(401);
  const me = await here('GET', '/api/v1/users/me');
  expect(me.status).toBe(200);
  // What the other one was told opens no live news any more.
  const { users } = exchange.sandbox;
  // The key of the ended session leads to nobody, while that of the one in hand still leads to
  // linh.
  expect([key, me.body.socket_token].map(users.ofRoomKey)).toEqual([undefined, users.named('linh')]);
});

test('a device is trusted with a code, and until somebody says otherwise', async () => {
  const thandi = exchange.as('thandi');
  const current = async () => (await thandi('GET', '/api/v1/trusted_devices')).body.trusted_devices[0];
  expect((await current()).trusted).toBe(false);
  // Certifying somebody serves here as an action that asks for a code; the id in the answer is
  // that of its confirmation.
  const { id } = (await thandi('POST', '/api/v1/peer_certificates', { username: 'linh' })).body;
  // The sandbox plays the phone: it gives the code that the user's authenticator app would show
  // now.
  const token = exchange.sandbox.users.named('thandi').authenticatorCode?.();
  await thandi('POST', `/api/v1/action_confirmations/${id}/confirm`, { token, trust_this_device: true });
  expect((await current()).trusted).toBe(true);
  await thandi('POST', `/api/v1/trusted_devices/${(await current()).id}/untrust`);
  expect((await current()).trusted).toBe(false);
});

test('trusted devices are paged alone, and another browser of the same name has no trust', async () => {
  const { as, sandbox } = exchange;
  // Each call to as opens a session of its own, and earlier ones are still active, so none is
  // reused. That makes 12 more devices without trust, more than a page of 10 holds; the single
  // page expected below shows that they weren't counted.
  for (let more = 0; more < 12; more += 1) await as('linh')('GET', '/api/v1/users/me');
  const { trusted_devices, meta } = (await as('linh')('GET', '/api/v1/trusted_devices?trusted=true')).body;
  expect(trusted_devices.map(({ displayed_name }: { displayed_name: string }) => displayed_name)).toEqual([
    'Galaxy A15',
  ]);
  expect(meta.total_pages).toBe(1);

  const [mine, theirs] = [as('chidi'), as('chidi')];
  const current = async (ask: typeof mine) => (await ask('GET', '/api/v1/trusted_devices')).body.trusted_devices[0];
  const { id } = (await mine('POST', '/api/v1/peer_certificates', { username: 'linh' })).body;
  // Here the code is read from the first of the operator's letters, not from an app as for thandi
  // above.
  const token = sandbox.operator.letters()[0]?.code;
  await mine('POST', `/api/v1/action_confirmations/${id}/confirm`, { token, trust_this_device: true });
  expect((await current(mine)).trusted).toBe(true);
  await mine('POST', '/api/v1/users/logout');
  // The second session makes its first request only now, when the trusted device is no longer
  // active and could be taken for its own. Even then the trust must not pass to it.
  expect((await current(theirs)).trusted).toBe(false);
});
