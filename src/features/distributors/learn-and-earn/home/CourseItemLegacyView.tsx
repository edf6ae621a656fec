/*
 * Draws a course as one bordered column, from the picture down to the button that opens it. The
 * progress bar depends on completedLessonsCount: zero draws an empty bar, while undefined, for
 * progress not known, draws none. The button gets the same count but takes undefined for zero, so
 * it is there either way. The picture is 360 wide on a screen that useMdScreen accepts and has no
 * set width otherwise.
 */
import { StyleSheet } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { percentageOf } from '../percentageOf';
import type { CourseCardProps } from './CourseItemView';
import { Badge } from './card/Badge';
import { CourseProgressView } from './card/CourseProgressView';
import { JoinButton } from './card/JoinButton';
import { LessonsListView } from './card/LessonsListView';

/** A course as the older distributor page shows it: with all its lessons. */
export const CourseItemLegacyView = ({ course, joinClick, completedLessonsCount }: CourseCardProps) => (
  <Box borderColor="gray200" padding="4x" style={styles.card}>
    <VImage
      src={course.cover_image_url}
      width={useMdScreen() ? 360 : undefined}
      align="center"
      borderRadius={4}
      label=""
    />
    <VText heading={2} type="h4" align="center">
      {course.title}
    </VText>
    <Badge rewards={course.reward} />
    <LessonsListView lessons={course.lessons} courseId={course.id} />
    {completedLessonsCount !== undefined && (
      <CourseProgressView percentage={percentageOf(course, completedLessonsCount)} />
    )}
    <JoinButton {...{ course, completedLessonsCount }} onPress={joinClick} />
  </Box>
);

const styles = StyleSheet.create({ card: { gap: 16 } });
