import Big from 'big.js';
import { useExchange } from '../../testing';

const exchange = useExchange();
const PATH = '/api/v1/my_missions';

/** Of their USDT, what can be spent. */
const balanceOf = (username: string) => {
  const { users, ledger } = exchange.sandbox;
  return new Big(ledger.account(users.named(username).id, 'usdt').balance);
};

test('work is paid once it is accepted, after a proof that was refused', async () => {
  const linh = exchange.as('linh');
  const { body: mission } = await linh('POST', PATH, { mission_offer_id: 4 });
  expect((await linh('POST', PATH, { mission_offer_id: 4 })).status).toBe(422);
  const before = balanceOf('linh');
  const statusAfter = async (seconds: number) => {
    exchange.sandbox.clock.advance(seconds * 1000);
    return (await linh('GET', `${PATH}/${mission.id}`)).body.status;
  };

  expect((await linh('POST', `${PATH}/${mission.id}/complete`)).status).toBe(422);
  await linh('POST', `${PATH}/${mission.id}/request_review`);
  expect(await statusAfter(7)).toBe('reviewing');
  expect(await statusAfter(1)).toBe('changes_requested');
  await linh('POST', `${PATH}/${mission.id}/request_review`);
  expect(await statusAfter(8)).toBe('completed');
  expect(balanceOf('linh').minus(before).toFixed()).toBe(mission.price);
  expect((await linh('POST', `${PATH}/${mission.id}/cancel`)).status).toBe(422);
});

test('nobody else sees a mission or what is written in it', async () => {
  const { body: mission } = await exchange.as('linh')('POST', PATH, { mission_offer_id: 4 });
  for (const path of [`${PATH}/${mission.id}`, `/api/v1/mission_messages?mission_id=${mission.id}`])
    expect((await exchange.as('arjun')('GET', path)).status).toBe(404);
});

test('earlier missions come in pages, each open to whoever did it', async () => {
  const linh = exchange.as('linh');
  const { body: mission } = await linh('POST', PATH, { mission_offer_id: 4 });
  const { body } = await linh('GET', `${PATH}/${mission.id}/history_missions?page=3`);
  expect(body.meta.total_items).toBe(12);
  expect((await linh('GET', `${PATH}/${body.history_missions[1].id}`)).body.status).toBe('completed');
});
