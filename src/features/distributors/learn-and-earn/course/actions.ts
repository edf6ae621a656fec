import { action } from '@/core/store/action';
import type { MlmCourse, MlmLessonRow } from '../records';

type Id = string | number;

const type = (name: string) => `vantorix/mlm/learn-and-earn/${name}`;
const lessons = (name: string) => type(`course-detail/lessons/${name}`);

export const fetchMlmCourse = action<Id>(type('course-detail/FETCH_MLM_COURSE'));
/** Asks how far its reader is by now, while they go on. */
export const refreshMlmCourse = action<Id>(type('course-detail/REFRESH_MLM_COURSE'));
export const fetchMlmCourseSuccess = action<MlmCourse>(type('course-detail/FETCH_MLM_COURSE_SUCCESS'));
export const fetchMlmCourseError = action<{ error: string; notFound?: boolean }>(
  type('course-detail/FETCH_MLM_COURSE_ERROR'),
);
/** Lets the server know that somebody opened the course. */
export const trackCourse = action<Id>(type('home/courses/TRACK_COURSE'));

export const fetchMlmLessons = action<Id>(lessons('FETCH_MLM_LESSONS'));
export const fetchMlmLessonsSuccess = action<{ mlm_lessons: MlmLessonRow[] }>(lessons('FETCH_MLM_LESSONS_SUCCESS'));
export const fetchMlmLessonsError = action<{ error: string }>(lessons('FETCH_MLM_LESSONS_ERROR'));

export const fetchUserCompletedMlmLessonIds = action<Id>(lessons('FETCH_USER_COMPLETED_MLM_LESSON_IDS'));
export const fetchUserCompletedMlmLessonIdsSuccess = action<number[]>(
  lessons('FETCH_USER_COMPLETED_MLM_LESSON_IDS_SUCCESS'),
);
/** The lessons stay: only their marks are missing. */
export const fetchUserCompletedMlmLessonIdsError = action(lessons('FETCH_USER_COMPLETED_MLM_LESSON_IDS_ERROR'));
