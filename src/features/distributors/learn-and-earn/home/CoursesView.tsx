/*
 * Lists the course cards and opens a course by a route action. The email subscription stands after
 * the first card, for logged-in users only, so an empty list has none. Once progress is known, a
 * course missing from it counts as zero lessons: with { 16: 1 }, course 17 gets 0. While progress
 * is undefined, so is each count, and the cards draw no bar.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { stateGo } from '@/navigation';
import type { MlmCourse, TrainingProgress } from '../records';
import { CourseItemView } from './CourseItemView';
import { EmailSubscriptionContainer } from './EmailSubscriptionContainer';

interface Props {
  courses: MlmCourse[];
  /** Nothing as long as nobody knows how far the user is. */
  progress?: TrainingProgress;
}

export function CoursesView({ courses, progress }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const open = (id: number) => void dispatch(stateGo({ type: 'root.mlmTrainingCourseDetail', payload: { id } }));
  return (
    <View style={styles.list}>
      {courses.map((course, index) => (
        <Fragment key={course.id}>
          <CourseItemView
            course={course}
            completedLessonsCount={progress && (progress[course.id] ?? 0)}
            joinClick={() => open(course.id)}
            showHR={index > 0}
          />
          {index === 0 && isLoggedIn && <EmailSubscriptionContainer />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 24 } });
