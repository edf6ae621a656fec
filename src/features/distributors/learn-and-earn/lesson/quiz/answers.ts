import type { MlmQuestion } from '../../records';
import type { UserAnswers } from './actions';

type Chosen = UserAnswers[string];

/** Questions that were passed before stand answered again, each with exactly its correct answers. */
export const initUserAnswers = (questions: MlmQuestion[], passedIds: number[], before: UserAnswers): UserAnswers => ({
  ...before,
  ...Object.fromEntries(
    passedIds.map(id => {
      const answers = questions.find(question => question.id === id)?.answers ?? [];
      return [id, Object.fromEntries(answers.map(({ correct }, position) => [position, correct]))];
    }),
  ),
});

/** Right is who chose all correct answers and no other. */
export const isRight = ({ answers }: MlmQuestion, chosen: Chosen = {}) =>
  answers.every(({ correct }, position) => correct === Boolean(chosen[position]));

/** As the server reads them: by question, the chosen positions. */
export const positionsOf = (questions: MlmQuestion[], answers: UserAnswers) =>
  Object.fromEntries(
    questions.map(({ id }) => [
      id,
      Object.entries(answers[id] ?? {}).flatMap(([position, isChosen]) => (isChosen ? Number(position) : [])),
    ]),
  );
