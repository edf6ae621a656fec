/*
 * Takes courses over HTTP as a learner would, and reads the ledger directly to see what was paid.
 * `learn` carries one lesson from its questions to its completion, and the tests build on it or
 * leave one of its steps out. Between them they cover a single payment, refused completions and a
 * reward that waits for proof of identity.
 */
import type { MlmCourse, MlmLesson } from '@/features/distributors/learn-and-earn/records';
import { useExchange } from '../../testing';
import { prove } from '../../verification/prove';

const exchange = useExchange();
type Ask = ReturnType<typeof exchange.as>;

const lessonsOf = async (ask: Ask, course: number) =>
  ((await ask('GET', `/api/v1/mlm_courses/${course}`)).body.mlm_course as MlmCourse).lessons;
const questionsOf = async (ask: Ask, lesson: number) =>
  ((await ask('GET', `/api/v1/mlm_lessons/${lesson}`)).body.mlm_lesson as MlmLesson).mlm_questions;

async function learn(ask: Ask, lesson: number) {
  const questions = await questionsOf(ask, lesson);
  // Completing counts a right answer only for a question that was passed, so the passes have to
  // come first.
  for (const { id } of questions) await ask('POST', `/api/v1/mlm_questions/${id}/pass`);
  // Turns the `correct` flags into positions, keyed by question id. Lesson 40 gives { 400: [2],
  // 401: [0] }.
  const right = questions.map(({ id, answers }) => [id, answers.flatMap(({ correct }, at) => (correct ? at : []))]);
  return (await ask('POST', `/api/v1/mlm_lessons/${lesson}/complete`, { answers: Object.fromEntries(right) })).body;
}
const kovra = (username: string) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.account(users.named(username).id, 'kovra').balance);
};

test('who takes the distributors’ course to its end is paid once, and is certified', async () => {
  const chidi = exchange.as('chidi');
  const before = kovra('chidi');
  const lessons = await lessonsOf(chidi, 16);
  // Each lesson names the one after it, and the last finds no next lesson and gives null.
  for (const [at, { id }] of lessons.entries())
    expect(await learn(chidi, id)).toEqual({ next_pending_lesson_id: lessons[at + 1]?.id ?? null });
  // Completes the last lesson a second time, so that the difference of 25 below also proves that
  // repeating pays nothing.
  await learn(chidi, 43);

  expect(kovra('chidi') - before).toBe(25);
  expect((await chidi('GET', '/api/v1/users/me')).body).toMatchObject({ mlm_certificated: true });
  expect((await chidi('GET', '/api/v1/mlm_courses/user_training_progress')).body).toEqual({ 16: 4 });
});

test('a question that was not passed, or whose answer is wrong, keeps the lesson open', async () => {
  const chidi = exchange.as('chidi');
  const complete = async (answers: object) =>
    (await chidi('POST', '/api/v1/mlm_lessons/40/complete', { answers })).body;
  // These answers are right, yet both ids come back because neither question has been passed.
  expect(await complete({ 400: [2], 401: [0] })).toEqual({ next_pending_lesson_id: 40, wrong_answer_ids: [400, 401] });
  for (const id of [400, 401]) await chidi('POST', `/api/v1/mlm_questions/${id}/pass`);
  // One position too many is wrong as well: [2, 1] contains the right 2 but has two entries
  // instead of one. Question 401 is now passed and right, so it is missing from the list.
  expect(await complete({ 400: [2, 1], 401: [0] })).toMatchObject({ wrong_answer_ids: [400] });
  expect((await lessonsOf(chidi, 16)).some(({ completed }) => completed)).toBe(false);
});

test('who has not proven who they are is paid when they have', async () => {
  const hoa = exchange.as('hoa');
  for (const { id } of await lessonsOf(hoa, 17)) await learn(hoa, id);
  // The course is finished here, but its reward is held back; `prove` below releases the 10.
  expect(kovra('hoa')).toBe(0);
  prove(exchange.sandbox, exchange.sandbox.users.named('hoa'), { doc_status: 'verified' });
  expect(kovra('hoa')).toBe(10);
});
