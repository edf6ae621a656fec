/*
 * Chooses what stands at the end of a lesson, in a fixed order: login for strangers, the solved
 * questions for those who have finished, the quiz if there are questions, and otherwise a plain
 * button to finish.
 */
import { useDispatch } from 'react-redux';
import { useRedirectAfterLogin } from '@/account/login';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { Button } from '@/ui/kit/Button';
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
  const logIn = useRedirectAfterLogin();
  const { type, payload } = useRouteLocation();
  const { id, completed, mlm_questions } = mlmLesson;
  // The last hook, and before every return, so each render calls the same hooks in the same order.
  // The current route goes along so that the login can lead back here.
  if (!useIsLoggedIn())
    return <Button title={translate('lesson_log_in_to_answer')} onPress={() => logIn({ type, payload })} />;
  if (completed) return <QuestionsPreview mlmQuestions={mlm_questions} />;
  // A lesson without questions falls through to the button, which completes it with an empty set
  // of answers.
  if (mlm_questions.length > 0) return <QuizQuestions mlmLesson={mlmLesson} onReadAgain={onReadAgain} />;
  return (
    <Button
      title={translate('lesson_finish')}
      onPress={() => void dispatch(completeLesson({ lessonId: id, answers: {} }))}
    />
  );
}
