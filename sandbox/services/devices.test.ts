/*
 * Checks which phones a push reaches, what an event report keeps, and how unread support answers
 * are counted. Users act through HTTP requests and the operator through named actions, while the
 * clock is moved by hand.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a push reaches the phones of its user and nobody else', async () => {
  const { operate } = exchange;
  const send = jest.spyOn(exchange.sandbox.rooms, 'send');
  // Any request with this header makes the phone known; there is no separate registration.
  const open = (token: string, username?: string) =>
    exchange.as(username)('GET', '/api/v1/users/me', undefined, { 'x-mobile-identifier': token });
  await open('phone-of-linh', 'linh');
  await open('phone-of-chidi', 'chidi');
  await open('phone-of-a-stranger');

  expect(await operate('push', { username: 'linh', title: 'Paid' })).toBe(1);
  expect(send.mock.calls.map(([room]) => room)).toEqual(['push_phone-of-linh']);
  expect(await operate('push')).toBe(3);
  expect(await operate('push', { username: 'nobody' })).toBe(0);

  // A lost phone is logged out from elsewhere.
  await exchange.as('linh')('POST', '/api/v1/trusted_devices/logout_others');
  // The token is still known, but its session no longer leads to an owner.
  expect(await operate('push', { username: 'linh', title: 'Paid' })).toBe(0);
});

test('the operator sees what happened, not what people are called or write', async () => {
  // The name trade_ref ends in "ref" and count is a number, so both stay. The other two are plain
  // texts and go.
  const properties = { trade_ref: 'T1', count: 2, username: 'linh', message: 'Hello' };
  const reports = [{ service: 'amplitude', kind: 'Open Trade', at: 1, properties }];
  await exchange.as()('POST', '/sandbox/services/reports', { reports });
  expect(await exchange.operate('reports')).toEqual([
    { service: 'amplitude', kind: 'Open Trade', at: 1, properties: { trade_ref: 'T1', count: 2 } },
  ]);
});

test('an answer of the support waits until its user has read it', async () => {
  const linh = exchange.as('linh');
  const path = '/sandbox/services/support';
  const { id } = (await linh('POST', `${path}/conversations`)).body;
  const unread = async () => (await linh('GET', `${path}/unread`)).body.count;
  const read = () => linh('GET', `${path}/conversations/${id}/messages`);

  await read();
  await linh('POST', `${path}/conversations/${id}/messages`, { text: 'Where is it?' });
  expect(await unread()).toBe(0);
  exchange.sandbox.clock.advance(3000);
  await exchange.operate('support-answer', { username: 'linh', text: 'It has arrived.' });
  // The timed reply and the operator's answer. The greeting was read before, and the user's own
  // message doesn't count.
  expect(await unread()).toBe(2);
  await read();
  expect(await unread()).toBe(0);
});
