/*
 * Shows the award of a finished course, and below it either that the reward is paid or what the
 * user has to do first. Without a user, `VerifyFirst` draws nothing.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CourseCompletionAward } from '../../home/card/CourseCompletionAward';
import { selectCourseDetail } from '../../slice';
import { isVerified, VerifyFirst } from '../../VerifyFirst';

/** Where the reward of a finished course is. */
export function CourseReward({ courseId }: { courseId: number }) {
  // The slice holds one course detail, which may be of another course; the id is compared below so
  // that no foreign reward appears.
  const { id, reward } = useSelector(selectCourseDetail).mlmCourse;
  const hasProven = isVerified(useCurrentUser());
  return (
    <>
      <View>{id === courseId && reward && <CourseCompletionAward award={reward} />}</View>
      {hasProven ? <VText align="center">{translate('course_reward_paid')}</VText> : <VerifyFirst />}
    </>
  );
}
