/*
 * Plays missions through the sandbox's requests, from the start to a payment or a cancellation.
 * Time passes only where a test advances the sandbox's clock, so a week is over at once. Payments
 * are checked as the difference between two balances, so it doesn't matter what somebody had
 * before.
 */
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
  // The same person can't start the same offer again while their first mission is in progress.
  expect((await linh('POST', PATH, { mission_offer_id: 4 })).status).toBe(422);
  const before = balanceOf('linh');
  // Moves the clock before it asks, so the seconds add up over the calls: 7 and then 1 make 8
  // after the request for review.
  const statusAfter = async (seconds: number) => {
    exchange.sandbox.clock.advance(seconds * 1000);
    return (await linh('GET', `${PATH}/${mission.id}`)).body.status;
  };

  expect((await linh('POST', `${PATH}/${mission.id}/complete`)).status).toBe(422);
  await linh('POST', `${PATH}/${mission.id}/request_review`);
  // Nobody acts as the owner in this test; the answers come with the clock, 8 seconds after each
  // request for review. The first asks for changes, the second accepts.
  expect(await statusAfter(7)).toBe('reviewing');
  expect(await statusAfter(1)).toBe('changes_requested');
  await linh('POST', `${PATH}/${mission.id}/request_review`);
  expect(await statusAfter(8)).toBe('completed');
  // Both sides are text. toFixed writes 5 as '5', so a price spelled '5.00' would not match.
  expect(balanceOf('linh').minus(before).toFixed()).toBe(mission.price);
  expect((await linh('POST', `${PATH}/${mission.id}/cancel`)).status).toBe(422);
});

test('nobody else sees a mission or what is written in it', async () => {
  const { body: mission } = await exchange.as('linh')('POST', PATH, { mission_offer_id: 4 });
  // It has to be 404 in both places: a 403 would give away that the mission exists.
  for (const path of [`${PATH}/${mission.id}`, `/api/v1/mission_messages?mission_id=${mission.id}`])
    expect((await exchange.as('arjun')('GET', path)).status).toBe(404);
});

test('earlier missions come in pages, each open to whoever did it', async () => {
  const linh = exchange.as('linh');
  const { body: mission } = await linh('POST', PATH, { mission_offer_id: 4 });
  // With 5 to a page, 12 earlier missions fill two pages and leave 2 for the third, so index 1
  // below is the last of them.
  const { body } = await linh('GET', `${PATH}/${mission.id}/history_missions?page=3`);
  expect(body.meta.total_items).toBe(12);
  expect((await linh('GET', `${PATH}/${body.history_missions[1].id}`)).body.status).toBe('completed');
});

test('whoever hands in their work is paid after a week of silence; changes need a word, and a report is decided', async () => {
  const [owner, tasker] = [exchange.as('linh'), exchange.as('arjun')];
  // The deadline is five days away on the sandbox's clock. It passes during the seven days of
  // silence below, and the work is paid all the same.
  const offer = {
    ...{ title: 'Try our stall', price: '5', description: 'Come by.', requirements: 'A picture.', category: 'post' },
    ...{ total_slots: 3, work_submission_in_hour: 48, country_codes: [], application_required: false },
    expired_at: new Date(exchange.sandbox.clock.now() + 5 * 24 * 3600_000).toISOString(),
  };
  const { body: offered } = await owner('POST', '/api/v1/my_mission_offers', offer);
  const before = balanceOf('arjun');
  const { body: mission } = await tasker('POST', PATH, { mission_offer_id: offered.id });
  const path = `${PATH}/${mission.id}`;
  await tasker('POST', `${path}/request_review`);
  // Without a reason the request is refused and changes nothing, so the same request with a reason
  // can follow.
  expect((await owner('POST', `${path}/request_changes`)).status).toBe(422);
  await owner('POST', `${path}/request_changes`, { reason: 'The date is missing.' });
  const { body: thread } = await tasker('GET', `/api/v1/mission_messages?mission_id=${mission.id}`);
  // Nobody posted this as a message: the reason given with the request has to turn up in the
  // thread.
  expect(JSON.stringify(thread)).toContain('The date is missing.');
  await tasker('POST', `${path}/request_review`);
  exchange.sandbox.clock.advance(7 * 24 * 3600_000);
  expect((await tasker('GET', path)).body.status).toBe('completed');
  expect(balanceOf('arjun').minus(before).toFixed()).toBe('5');

  // The words decide. missionReports looks for an attachment or a link in the tasker's own
  // messages: 'I am nearly done' has neither, so the mission is cancelled, while the address of a
  // film counts as proof.
  for (const [username, words, decision] of [
    ['chidi', 'I am nearly done', 'cancelled'],
    ['thandi', 'Here it is: https://films.example/stall', 'completed'],
  ] as const) {
    const worker = exchange.as(username);
    const { body: reported } = await worker('POST', PATH, { mission_offer_id: 4 });
    await worker('POST', '/api/v1/mission_messages', { mission_id: reported.id, content: words });
    await worker('POST', `${PATH}/${reported.id}/report`, { reason: 'Nobody answers' });
    // Exactly the 60,000 ms that missionReports waits, so the decision has to fall at this very
    // moment.
    exchange.sandbox.clock.advance(60_000);
    expect((await worker('GET', `${PATH}/${reported.id}`)).body.status).toBe(decision);
  }
});
