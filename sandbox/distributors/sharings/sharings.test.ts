/*
 * Plays the sharing and points endpoints through as several users, moving the sandbox clock by
 * hand instead of waiting. The steps of the clock match the delays of the sharing life: 8000 ms
 * until a text is read, then 4000 until a like and 9000 until an answer.
 */
import type { LaeSharing } from '@/features/distributors/learn-and-earn/sharings/records';
import { useExchange } from '../../testing';

const exchange = useExchange();
const POST = ['POST', '/api/v1/lae_sharings'] as const;

const pointsOf = async (username: string) =>
  (await exchange.as(username)('GET', '/api/v1/users/me')).body.credit_balance;
const kovraOf = (username: string) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.account(users.named(username).id, 'kovra').balance);
};
const questionsFor = async (username: string): Promise<LaeSharing[]> => {
  const path = '/api/v1/lae_sharings?mlm_lesson_id=40&is_question=true';
  return (await exchange.as(username)('GET', path)).body.lae_sharings;
};

test('a question is read first, then others see, like and answer it, and its author gets points, once a lesson', async () => {
  const chidi = exchange.as('chidi');
  const ask = (content: string) => chidi(...POST, { content, mlm_lesson_id: 40, is_question: true });
  const { body } = await ask('Why is that so?');
  expect(body).toMatchObject({ status: 'pending', username: 'chidi' });
  expect((await questionsFor('chidi'))[0]).toMatchObject({ id: body.id });
  // While it is pending, only its author finds it in the list.
  expect((await questionsFor('linh'))[0]?.id).not.toBe(body.id);

  exchange.sandbox.clock.advance(8000);
  expect(await pointsOf('chidi')).toBe(100);
  exchange.sandbox.clock.advance(9000);
  expect((await questionsFor('linh'))[0]).toMatchObject({
    id: body.id,
    like_counts: 1,
    children: [{ parent_id: body.id }],
  });

  await ask('And how?');
  await ask('Buy my spam!');
  exchange.sandbox.clock.advance(8000);
  // Still 100: the second question about the same lesson is approved but earns nothing more.
  expect(await pointsOf('chidi')).toBe(100);
  // The spam was written last and would stand first if it were shown.
  expect((await questionsFor('linh'))[0]?.content).toBe('And how?');
});

test('only who has learned the lesson tells a story about it, and a like counts once', async () => {
  const story = { content: 'a'.repeat(350), mlm_lesson_id: 40, is_question: false };
  expect((await exchange.as('chidi')(...POST, story)).status).toBe(422);
  // Spaces alone are trimmed to nothing, so even somebody who finished the lesson is refused.
  expect((await exchange.as('linh')(...POST, { ...story, content: ' '.repeat(350) })).status).toBe(422);
  const { body } = await exchange.as('linh')(...POST, story);
  // The likes arrive while the story is still pending. In all 9000 ms pass: enough for the
  // approval at 8000, too few for the automatic like at 12000, so the one like counted is arjun's.
  exchange.sandbox.clock.advance(1000);
  for (let press = 0; press < 2; press += 1) await exchange.as('arjun')('POST', `/api/v1/lae_sharings/${body.id}/like`);
  exchange.sandbox.clock.advance(8000);
  const [latest] = (await exchange.as('arjun')('GET', '/api/v1/lae_sharings?page=1')).body.lae_sharings;
  expect(latest).toMatchObject({ id: body.id, like_counts: 1, liked: true });
});

test('points become KOVRA, whole ones alone and none that somebody does not have', async () => {
  const swap = async (credit_amount: number) =>
    (await exchange.as('linh')('POST', '/api/v1/lae_credits/exchange_reward', { credit_amount })).status;
  const before = kovraOf('linh');
  expect(await pointsOf('linh')).toBe(1250);
  // The last is one point more than the balance of 1250.
  for (const refused of [9, 10.5, 1251]) expect(await swap(refused)).toBe(422);
  expect(await swap(1245)).toBe(200);
  // Ten points make one KOVRA: 1245 become 124.5, and 5 points are left.
  expect(kovraOf('linh') - before).toBe(124.5);
  expect(await pointsOf('linh')).toBe(5);
  const { lae_credits } = (await exchange.as('linh')('GET', '/api/v1/lae_credits/spent_credits')).body;
  expect(lae_credits[0]).toMatchObject({ credit: 1245 });
});
