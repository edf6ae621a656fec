/*
 * A text button that notes the lesson being read as the state to go to after login, then asks the
 * visitor to log in.
 */
import { promptForLogin, setAfterLoginState } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { LessonDiscussionProps } from './LaeSharingAndConsideration';

export function LogInToDiscuss({ mlmLesson: { id, mlm_course_id } }: Pick<LessonDiscussionProps, 'mlmLesson'>) {
  const logIn = () => {
    // Set before the prompt, so that it is already in place when the login ends.
    setAfterLoginState({ type: 'root.mlmTrainingLessonDetail', payload: { id, courseId: mlm_course_id } });
    promptForLogin();
  };
  return <Button type="text" title={translate('sharing_log_in')} onPress={logIn} />;
}
