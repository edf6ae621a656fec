/*
 * Tries mission offers over HTTP as several named users, and in part directly on the mission book.
 * Time passes through clock.advance, which lets people apply, choose, start or come too late. The
 * expected sums build on the 412.5 USDT that linh begins with, and the ids and counts on the lists
 * in firstOffers, so a change there needs new numbers here.
 */
import type { MissionOffer } from '@/features/missions/records';
import { exampleFile, formWith } from '../../exampleFiles';
import { useExchange } from '../../testing';
import { missionBook } from './missionBook';

const exchange = useExchange();
/**
 * What can still be spent, without the frozen part, so money that is set aside shows as a drop.
 */
const usdt = (username: string) => {
  const { ledger, users } = exchange.sandbox;
  return ledger.available(users.named(username).id, 'usdt').toFixed();
};
/**
 * A body that is accepted as it stands; tests replace single fields. It costs up to 4 × 2.5 = 10.
 */
const wanted = (facts: object = {}) => ({
  title: 'Find a café that takes coins',
  price: '2.5',
  total_slots: 4,
  work_submission_in_hour: 24,
  country_codes: ['vn'],
  application_required: true,
  expired_at: '2026-03-11T00:00:00.000Z',
  category: 'experience',
  ...facts,
});
const publish = (facts?: object) => exchange.as('linh')('POST', '/api/v1/my_mission_offers', wanted(facts));
const applicants = async (id: number) =>
  (await exchange.as('linh')('GET', `/api/v1/mission_offer_applications?mission_offer_id=${id}`)).body
    .mission_offer_applications;

test('people in Vietnam find two pages of missions, others what is offered there', async () => {
  const list = async (query: string) => (await exchange.as()('GET', `/api/v1/mission_offers?${query}`)).body;
  const first = await list('page=1&country_code=vn');
  const second = await list('page=2&country_code=vn');
  // Fourteen offers at ten a page make one page of 10 and one of 4.
  expect(first.meta).toMatchObject({ current_page: 1, total_pages: 2, total_items: 14 });
  const all: MissionOffer[] = [...first.mission_offers, ...second.mission_offers];
  expect(all.find(({ id }) => id === 12)).toMatchObject({ application_required: true, wip_count: 3, total_slots: 10 });
  // The one whose days are -2.
  expect(all.filter(({ expired }) => expired)).toHaveLength(1);
  // The article with 3 places, of which 2 are completed and 1 is at work.
  expect(all.filter(one => one.total_slots === one.wip_count + one.completed_count)).toHaveLength(1);
  // Three of the country's own, and the one whose empty country_codes shows it everywhere.
  expect((await list('country_code=ng')).meta.total_items).toBe(4);
});

test('the price for everybody is set aside, paid for work that is done, and free again when the offer is over', async () => {
  const { clock } = exchange.sandbox;
  const book = missionBook(exchange.sandbox);
  expect(usdt('linh')).toBe('412.5');
  const { body: offer } = await publish({ application_required: false });
  // 412.5 less the 10 for all four places.
  expect(usdt('linh')).toBe('402.5');

  const mission = book.start(book.find(offer.id), exchange.sandbox.users.named('hoa'));
  book.move(mission, 'completed');
  // The 2.5 for hoa comes out of the frozen money, so what linh can spend doesn't move.
  expect([usdt('linh'), usdt('hoa')]).toEqual(['402.5', '22.5']);
  book.start(book.find(offer.id), exchange.sandbox.users.named('nam'));
  const path = `/api/v1/my_mission_offers/${offer.id}`;
  // Refused because nam is at work.
  expect((await exchange.as('linh')('DELETE', path)).status).toBe(422);
  // hoa and nam hold two places, so one is too few.
  expect((await exchange.as('linh')('PUT', path, { ...wanted(), new_total_slots: 1 })).status).toBe(422);
  // The price of 1 is ignored. Besides hoa's completed place one remains at 2.5, so 5 of the 7.5
  // set aside come back.
  await exchange.as('linh')('PUT', path, { ...wanted(), price: '1', new_total_slots: 2 });
  expect(usdt('linh')).toBe('407.5');

  clock.advance(2 * 86_400_000); // whoever comes too late gets nothing
  // nam had 24 hours, so his mission has been cancelled and no longer stands in the way.
  expect((await exchange.as('linh')('DELETE', path)).body).toBe(true);
  // Everything is back except the 2.5 that hoa earned.
  expect(usdt('linh')).toBe('410');
});

// Each row names who tries it and which fields differ from a body that would be accepted. At a
// price of 200, four places would cost 800. After each refusal the balance has to be the same, so
// nothing may stay frozen.
test.each([
  ['by somebody who may not', 'arjun', {}],
  ['for more than its owner has', 'linh', { price: '200' }],
  ['without a title', 'linh', { title: ' ' }],
  ['for nothing', 'linh', { price: '0' }],
  ['in countries that are none: the list would be gone for everybody', 'linh', { country_codes: { length: 1 } }],
  ['in a country that only reads like one', 'linh', { country_codes: [['vn']] }],
  ['that is over already', 'linh', { expired_at: '2026-02-28T00:00:00.000Z' }],
])('no mission is offered %s', async (_, username, facts) => {
  const before = usdt(username);
  expect((await exchange.as(username)('POST', '/api/v1/my_mission_offers', wanted(facts))).status).toBe(422);
  expect(usdt(username)).toBe(before);
});

test('two people apply: once chosen one starts by himself, the other when he is reminded, once a minute', async () => {
  const { clock } = exchange.sandbox;
  const { body: offer } = await publish();
  // The two applications come after 3 and 6 seconds.
  clock.advance(6000);
  const [quick, slow] = await applicants(offer.id);
  const command = (id: number, name: string, username = 'linh') =>
    exchange.as(username)('POST', `/api/v1/mission_offer_applications/${id}/${name}`);
  expect((await command(quick.id, 'approve', 'chidi')).status).toBe(404);
  for (const { id } of [quick, slow]) await command(id, 'approve');
  // Long enough for the first applicant to start. The second is approved as well but waits for a
  // reminder.
  clock.advance(5000);
  expect(await applicants(offer.id)).toMatchObject([
    { status: 'approved', last_mission_id: expect.any(Number) },
    { status: 'approved', last_mission_id: null },
  ]);

  expect((await command(slow.id, 'remind')).status).toBe(200);
  // Too soon after the first reminder.
  expect((await command(slow.id, 'remind')).status).toBe(422);
  clock.advance(5000);
  expect((await applicants(offer.id))[1].last_mission_id).toEqual(expect.any(Number));
});

test('who applies with a file hears of it after a while, and the strict one takes nobody', async () => {
  const offerOf = async (id: number): Promise<MissionOffer> =>
    (await exchange.as('linh')('GET', `/api/v1/mission_offers/${id}`)).body;
  const answers = { 12: 'approved', 9: 'rejected' };
  // Keys that look like whole numbers come in rising order, so 9 is tried before 12, and they
  // arrive as strings.
  for (const [id, answer] of Object.entries(answers)) {
    const form = formWith(exampleFile('me.png'), { mission_offer_id: id });
    const apply = () => exchange.as('linh')('POST', '/api/v1/mission_offer_applications', form.body, form.headers);
    const { body: first } = await apply();
    expect(first).toMatchObject({ status: 'reviewing', username: 'linh' });
    expect((await apply()).body.id).toBe(first.id); // the wrong file is replaced
    expect((await offerOf(Number(id))).current_user_application?.status).toBe('reviewing');
    // The time that a played owner takes to choose.
    exchange.sandbox.clock.advance(8000);
    expect((await offerOf(Number(id))).current_user_application?.status).toBe(answer);
    // Once decided, an application can't be replaced any more.
    expect((await apply()).status).toBe(422);
  }
});
