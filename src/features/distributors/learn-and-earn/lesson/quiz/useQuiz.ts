/*
 * Works out the state of the quiz from the store: passed questions are taken off the list, and the
 * first one left is the current question. Choices and verdicts go back as actions, so a new
 * question appears only after the store has changed. Once the last one is passed, an effect hands
 * in the lesson.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { MlmLesson } from '../../records';
import { selectLessonDetail, selectQuiz } from '../../slice';
import { completeLesson } from '../actions';
import { finishQuestion, increaseContinuousWrongAnswerCount, setUserAnswers } from './actions';
import { initUserAnswers, isRight, positionsOf } from './answers';

/** How far the user is with the questions of a lesson, and what they can do next. */
export function useQuiz({ id: lessonId }: MlmLesson) {
  const dispatch = useDispatch();
  const { mlmQuestions, userPassedQuestionIds, userAnswers, finishing, error } = useSelector(selectQuiz);
  const { isCompleting, wrongAnswerIds } = useSelector(selectLessonDetail);
  // Questions and passed ids arrive separately, so the answers are filled in when either changes.
  // With userAnswers among the dependencies this would loop, as it writes a new object on every
  // run.
  useEffect(() => {
    dispatch(setUserAnswers(initUserAnswers(mlmQuestions, userPassedQuestionIds, userAnswers)));
  }, [mlmQuestions, userPassedQuestionIds]);

  // Of questions 7, 8 and 9 with 8 passed, 7 and 9 are open: 7 is asked at index 0, and passed is
  // 1.
  const open = mlmQuestions.filter(question => !userPassedQuestionIds.includes(question.id));
  const question = open[0];
  const complete = () => {
    // Worked out anew, because the effect above may have dispatched these answers after this
    // render read userAnswers.
    const answers = initUserAnswers(mlmQuestions, userPassedQuestionIds, userAnswers);
    dispatch(completeLesson({ lessonId, answers: positionsOf(mlmQuestions, answers) }));
  };
  // An empty list doesn't count as passed, or the lesson would be handed in before its questions
  // have loaded.
  const isAllPassed = mlmQuestions.length > 0 && !question;
  // A reopened question turns this false; passing it again turns it true and hands in once more.
  useEffect(() => {
    if (isAllPassed) complete();
  }, [isAllPassed]);

  return {
    question,
    index: question ? mlmQuestions.indexOf(question) : mlmQuestions.length,
    total: mlmQuestions.length,
    passed: mlmQuestions.length - open.length,
    chosen: (question && userAnswers[question.id]) ?? {},
    isBusy: finishing !== null || isCompleting,
    error,
    /** The server found an answer wrong that had counted as right. */
    hasReopened: Boolean(question && wrongAnswerIds?.includes(question.id)),
    choose(chosen: Record<number, boolean>) {
      if (question) dispatch(setUserAnswers({ ...userAnswers, [question.id]: chosen }));
    },
    /** Says whether the answer is right. */
    answer() {
      if (!question) return false;
      const right = isRight(question, userAnswers[question.id]);
      // The verdict is reached here, but a right answer leaves the open list only with
      // finishQuestionSuccess.
      dispatch(right ? finishQuestion(question.id) : increaseContinuousWrongAnswerCount());
      return right;
    },
    complete,
  };
}
