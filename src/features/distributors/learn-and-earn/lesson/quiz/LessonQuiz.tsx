/*
 * Picks what stands in the place of the questions: a login button, the answers to read, the quiz,
 * or a single button to finish. The order matters, as a completed lesson must reach the preview
 * before its questions are offered for answering.
 */
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { LogInButton } from '../../LogInButton';
import type { MlmLesson } from '../../records';
import { completeLesson } from '../actions';
import { QuestionsPreview } from './QuestionsPreview';
import { QuizQuestions } from './QuizQuestions';

interface Props {
  mlmLesson: MlmLesson;
  onReadAgain(): void;
}

/** The questions at the end of a lesson. Who has finished it reads them with their answers. */
export function LessonQuiz({ mlmLesson, onReadAgain }: Props) {
  const dispatch = useDispatch();
  const { id, completed, mlm_questions } = mlmLesson;
  if (!useIsLoggedIn()) return <LogInButton title={translate('lesson_log_in_to_answer')} />;
  if (completed) return <QuestionsPreview mlmQuestions={mlm_questions} />;
  if (mlm_questions.length > 0) return <QuizQuestions mlmLesson={mlmLesson} onReadAgain={onReadAgain} />;
  // Without questions there is nothing to answer, so one press completes the lesson with an empty
  // set of answers.
  return (
    <Button
      title={translate('lesson_finish')}
      onPress={() => void dispatch(completeLesson({ lessonId: id, answers: {} }))}
    />
  );
}
