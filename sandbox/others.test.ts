/*
 * Checks that addresses with an id open for their owner and for nobody else. It first asks every
 * GET address without a parameter as four users and gathers the ids in the answers. Then it tries
 * these ids on each address with a parameter, except those in `FOR_ANYBODY`, until one opens for
 * an owner, and asks for the same address as two others. A new address is therefore tested without
 * being named here, and fails until it has an id that opens it or an entry in that list.
 */
import { useExchange } from './testing';

const exchange = useExchange();

/** What an address with an id shows to everybody, or to each user of their own. All others open for one person alone. */
const FOR_ANYBODY = [
  '/api/v1/offers/:id',
  '/api/v1/profile/:username',
  '/api/v1/profile/:username/feedbacks',
  '/api/v1/payer/merchants/:username',
  '/api/v1/gamehub_items/:id',
  '/api/v1/lucky_wheels/:wheel',
  '/api/v1/multilingual_fragments/:identifier',
  '/api/v1/posts/:id',
  '/api/v1/posts/:id/interaction',
  '/api/v1/post_series/:id/posts',
  '/api/v1/earn_funds/:id',
  '/api/v1/earn_funds/:id/rebalance_records',
  '/api/v1/mission_offers/:id',
  '/api/v1/job_items/:slug',
  '/api/v1/artuvo/projects/:id',
  '/api/v1/artuvo/order_books/:nft',
  '/api/v1/mlm_courses/:id',
  '/api/v1/mlm_courses/:id/mlm_lessons',
  '/api/v1/mlm_courses/:id/mlm_lessons/completed',
  '/api/v1/mlm_lessons/:id',
  '/api/v1/mlm_lessons/:id/mlm_questions/passed',
  '/api/v1/nps_feedbacks/:identifier',
  '/api/v1/settings/saved_addresses/:coin',
  '/api/v1/referral_by_stage_campaigns/:id/summary',
  '/api/v1/referral_by_stage_campaigns/:id/coin_give_away_by_stage_operations',
  // Whoever has the link of a shop, or of one's own face check, may open it.
  '/api/v1/payer/merchant_charges/anonymous/:ref',
  '/api/v1/payer/merchant_products/:ref',
  '/api/v1/liveness_challenges/:token',
];
/** Their ids come from no list that is asked for below. */
const MORE = { '/api/v1/my_offers/income/:id': '?period=day' };

test('what belongs to somebody opens for nobody else, whatever its id', async () => {
  const owners = ['linh', 'chidi', 'arjun', 'thandi'].map(name => exchange.as(name));
  const [stranger, diya] = [exchange.as(), exchange.as('diya')];
  const questions = [...exchange.requests.keys()].flatMap(name => /^GET (.*)/.exec(name)?.[1] ?? []);
  const [linh] = owners;
  // This certificate and the mission below give the addresses for such records something to find.
  await linh?.('POST', '/api/v1/peer_certificates', { username: 'chidi' });
  const mission = { title: 'Read', price: '1', total_slots: 1, work_submission_in_hour: 1, category: 'view' };
  await linh?.('POST', '/api/v1/my_mission_offers', { ...mission, expired_at: '2026-03-09' });

  /** Every id that its owner is told. */
  const ids = new Set(['1', '2']);
  // Walks through an answer and keeps values whose key is `id`, `ref` or `token`, or ends in one
  // after an underscore: `user_id` counts, `paid` does not. Three entries of a list are enough,
  // and keep the number of requests down.
  const collect = (value: unknown, name = '') => {
    if (Array.isArray(value)) for (const one of value.slice(0, 3)) collect(one, name);
    else if (value && typeof value === 'object') for (const [key, part] of Object.entries(value)) collect(part, key);
    else if (/(^|_)(id|ref|token)$/.test(name) && value) ids.add(String(value));
  };
  for (const path of questions.filter(one => !one.includes(':')))
    for (const ask of owners) collect((await ask('GET', `${path}?currency=vnd&coin_currency=btc&period=day`)).body);

  const wrong: Record<string, unknown> = {};
  for (const path of questions.filter(one => one.includes(':') && !FOR_ANYBODY.includes(one))) {
    // The entry stands until some id opens the address, so one that was never really tested fails
    // too.
    wrong[path] = 'nobody has one: make one above';
    for (const id of ids) {
      const address = path.replace(/:\w+/g, encodeURIComponent(id)) + (MORE[path as keyof typeof MORE] ?? '');
      const answers = await Promise.all(owners.map(ask => ask('GET', address)));
      if (answers.every(({ status }) => status !== 200)) continue;
      delete wrong[path];
      // Without a login the answer has to be 401; another user gets 403 or 404.
      const others = [(await stranger('GET', address)).status, (await diya('GET', address)).status];
      if (others[0] !== 401 || ![403, 404].includes(Number(others[1]))) wrong[path] = others;
      break;
    }
  }
  expect(wrong).toEqual({});
}, 120_000);
