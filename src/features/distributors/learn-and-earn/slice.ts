/*
 * Joins the slices for the course list, the open course and the open lesson into one, and offers
 * selectors that hide how they are nested. The names given to joinSlices are the paths the
 * selectors follow, so renaming one means changing both.
 */
import type { RootState } from '@/core/store';
import { joinSlices } from '../joinSlices';
import { courseDetail } from './course/slice';
import { home } from './home/slice';
import { quizSlice } from './lesson/quiz/slice';
import { lessonSlice } from './lesson/slice';

/**
 * Joined first, so that the lesson and its quiz lie side by side under lessonDetail, as detail and
 * questions.
 */
const lessonDetail = joinSlices('lessonDetail', { detail: lessonSlice, questions: quizSlice });

/** The courses, the open one, and the open lesson with its questions. */
export const mlmTraining = joinSlices('mlmTraining', { home, courseDetail, lessonDetail });

export const selectCourses = (state: RootState) => mlmTraining.select(state).home.courses;
export const showSubscribeSucessMessage = (state: RootState) => selectCourses(state).showSubscribeSucessMessage;
export const showSubscribeErrorMessage = (state: RootState) => selectCourses(state).showSubscribeErrorMessage;
export const selectLocationForGoingBack = (state: RootState) => mlmTraining.select(state).home.page.previousLocation;

export const selectCourseDetail = (state: RootState) => mlmTraining.select(state).courseDetail.detail;
export const selectCourseLessons = (state: RootState) => mlmTraining.select(state).courseDetail.lessons;
export const selectLessonDetail = (state: RootState) => mlmTraining.select(state).lessonDetail.detail;
export const selectQuiz = (state: RootState) => mlmTraining.select(state).lessonDetail.questions;
