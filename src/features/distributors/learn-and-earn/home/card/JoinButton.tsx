import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { percentageOf } from '../../percentageOf';
import type { MlmCourse } from '../../records';

interface Props {
  course: MlmCourse;
  completedLessonsCount?: number;
  onPress(): void;
}

/** Opens a course. Who has begun it goes on where they were, and who is through can read it again. */
export function JoinButton({ course, completedLessonsCount = 0, onPress }: Props) {
  const percentage = percentageOf(course, completedLessonsCount);
  const isDone = percentage === 100;
  const title = isDone ? 'course_read_again' : percentage > 0 ? 'continue' : 'learn_now';
  return (
    <Button
      align="left"
      size="small"
      wider
      type={isDone ? 'light' : 'primary'}
      title={translate(title)}
      onPress={onPress}
    />
  );
}
