/*
 * Shows the award of a finished course, then either a note about the payment or, for an unverified
 * user, the request to verify.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CourseCompletionAward } from '../../home/card/CourseCompletionAward';
import { selectCourseDetail } from '../../slice';
import { useIsVerified, VerifyFirst } from '../../VerifyFirst';

/** Where the reward of a finished course is. */
export function CourseReward({ courseId }: { courseId: number }) {
  // The slice may hold another course, so the award is drawn only when its id equals courseId.
  const { id, reward } = useSelector(selectCourseDetail).mlmCourse;
  return (
    <>
      <View>{id === courseId && reward && <CourseCompletionAward award={reward} />}</View>
      {useIsVerified() ? <VText align="center">{translate('course_reward_paid')}</VText> : <VerifyFirst />}
    </>
  );
}
