/*
 * Warns a distributor that training is outstanding and links to it. The slice supplies the lesson,
 * the session says whether the user is certificated, and the link is set inside the translated
 * sentence.
 */
import { useSelector } from 'react-redux';
import { selectUserMlmCertificated } from '@/core/session';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { RootLink } from '@/ui/shared/RootLink';
import { ALL_COURSES, useLessonRoute } from '../learn-and-earn';
import { selectPendingLesson } from './slice';

/** Without their training a distributor gets no commission: the way to what is still to be learned. */
export function PendingTraining() {
  const lesson = useSelector(selectPendingLesson);
  const routeOf = useLessonRoute();
  const isCertificated = useSelector(selectUserMlmCertificated);
  // Both conditions must hold: an uncertificated user without a pending lesson still gets the
  // notice, and its link then leads to ALL_COURSES.
  if (isCertificated && !lesson) return null;
  const to = lesson ? routeOf(lesson.mlm_course_id, lesson.id) : ALL_COURSES;
  const learnNowLink = <RootLink to={to}>{translate('learn_now')}</RootLink>;
  return (
    <AlertSection type="warning" hideCloseBtn>
      {translate('mlm_intro_training_information', { learnNowLink })}
    </AlertSection>
  );
}
