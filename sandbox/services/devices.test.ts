import { openExchange } from '../exchange';

type Exchange = Awaited<ReturnType<typeof openExchange>>;
let exchange: Exchange;
beforeEach(async () => {
  exchange = await openExchange({ port: 0, seed: 1, start: Date.parse('2026-03-01'), env: 'test', pages: 'none' });
});
afterEach(() => exchange.close());

const flip = async (name: string, payload: object = {}) =>
  (await exchange.sandbox.api.inject({ method: 'POST', url: `/sandbox/api/${name}`, payload })).json().result;
const signIn = (username: string) => {
  const { users } = exchange.sandbox;
  const user = users.byName(username);
  return user ? `session=${users.signIn(user)}` : '';
};

test('a push reaches the phones of its user and nobody else', async () => {
  const { api, rooms } = exchange.sandbox;
  const send = jest.spyOn(rooms, 'send');
  const open = (token: string, cookie = '') =>
    api.inject({ url: '/api/v1/users/me', headers: { 'x-mobile-identifier': token, cookie } });
  await open('phone-of-linh', signIn('linh'));
  await open('phone-of-chidi', signIn('chidi'));
  await open('phone-of-a-stranger');

  expect(await flip('push', { username: 'linh', title: 'Paid' })).toBe(1);
  expect(send.mock.calls.map(([room]) => room)).toEqual(['push_phone-of-linh']);
  expect(await flip('push')).toBe(3);
  expect(await flip('push', { username: 'nobody' })).toBe(0);
});

test('the operator sees what happened, not what people are called or write', async () => {
  const properties = { trade_ref: 'T1', count: 2, username: 'linh', message: 'Hello' };
  const reports = [{ service: 'amplitude', kind: 'Open Trade', at: 1, properties }];
  await exchange.sandbox.api.inject({ method: 'POST', url: '/sandbox/services/reports', payload: { reports } });
  expect(await flip('reports')).toEqual([
    { service: 'amplitude', kind: 'Open Trade', at: 1, properties: { trade_ref: 'T1', count: 2 } },
  ]);
});

test('an answer of the support waits until its user has read it', async () => {
  const { api, clock } = exchange.sandbox;
  const headers = { cookie: signIn('linh') };
  const path = '/sandbox/services/support';
  const { id } = (await api.inject({ method: 'POST', url: `${path}/conversations`, headers })).json();
  const unread = async () => (await api.inject({ url: `${path}/unread`, headers })).json().count;
  const read = () => api.inject(`${path}/conversations/${id}/messages`);

  await read();
  await api.inject({ method: 'POST', url: `${path}/conversations/${id}/messages`, payload: { text: 'Where is it?' } });
  expect(await unread()).toBe(0);
  clock.advance(3000);
  await flip('support-answer', { username: 'linh', text: 'It has arrived.' });
  expect(await unread()).toBe(2);
  await read();
  expect(await unread()).toBe(0);
});
