/*
 * Draws the lessons in the order of `mlmLessonIds`, and marks those whose id is among the
 * completed ones.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Hr } from '@/ui/classic/Hr';
import type { MlmLessonRow } from '../records';
import { LessonListItem } from './LessonListItem';

interface Props {
  mlmLessonIds: number[];
  /**
   * Keyed by lesson id. An id without a row gives undefined, for which the list item draws
   * nothing.
   */
  mlmLessons: Record<string, MlmLessonRow>;
  userCompletedLessonIds: number[];
  goToLesson(id: number): void;
}

export const CourseLessonsView = ({ mlmLessonIds, mlmLessons, userCompletedLessonIds, goToLesson }: Props) => (
  <View testID="lesson_list">
    {mlmLessonIds.map(id => (
      <Fragment key={id}>
        <LessonListItem
          lesson={mlmLessons[id]}
          completed={userCompletedLessonIds.includes(id)}
          goToLesson={() => goToLesson(id)}
        />
        <Hr />
      </Fragment>
    ))}
  </View>
);
