/*
 * Offers the feedback form of a lesson's course in a card and, once it is sent, adds the course's
 * id to the feedback slice. That list decides at the next mount whether the form is offered again.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isWithinSite } from '@/platform/isWithinSite';
import { settings } from '@/platform/settings';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { MlmLesson } from '../records';
import { updateFeedbackSavedCourses } from './actions';
import { FeedbackWebview } from './FeedbackWebview';
import { learnAndEarnFeedback } from './slice';

/** Asks what the user thinks of the course, once. The thanks stay until the lesson is left. */
export function LessonFeedback({ mlmLesson: { mlm_course_id, feedback_url } }: { mlmLesson: MlmLesson }) {
  const dispatch = useDispatch();
  const { savedCourses } = useSelector(learnAndEarnFeedback.select);
  // Keeps the value of the first render: saving changes savedCourses, but the form with its thanks
  // stays mounted.
  const [wasSaved] = useState(savedCourses.includes(mlm_course_id));
  if (wasSaved || !isWithinSite(settings.FORMS_URL, feedback_url)) return null;
  // The reducer replaces the whole list, so the earlier ids have to go along.
  const save = () => void dispatch(updateFeedbackSavedCourses([...savedCourses, mlm_course_id]));
  return (
    <Card>
      <VText heading={2} type="h5">
        {translate('course_feedback')}
      </VText>
      <FeedbackWebview feedbackUrl={feedback_url} onSent={save} />
    </Card>
  );
}
