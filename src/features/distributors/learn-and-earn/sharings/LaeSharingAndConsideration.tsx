import { useSelector } from 'react-redux';
import { selectUserId } from '@/core/session';
import { translate } from '@/i18n';
import { LogInButton } from '../LogInButton';
import type { MlmLesson } from '../records';
import { SharingsView } from './SharingsView';

export interface LessonDiscussionProps {
  mlmLesson: Pick<MlmLesson, 'id' | 'mlm_course_id' | 'completed'>;
  /** Shows the questions instead of the stories. */
  forQuestion?: boolean;
}

/** What learners write about a lesson: their stories, or their questions. Strangers are not told. */
export function LaeSharingAndConsideration({ mlmLesson, forQuestion = false }: LessonDiscussionProps) {
  const userId = useSelector(selectUserId);
  if (userId === undefined) return <LogInButton type="text" title={translate('sharing_log_in')} />;
  // What was typed under another lesson, or by somebody else, doesn't belong here.
  const key = [mlmLesson.id, userId].join();
  return <SharingsView key={key} mlmLesson={mlmLesson} forQuestion={forQuestion} />;
}
