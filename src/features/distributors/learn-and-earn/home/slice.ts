/*
 * Holds what the course list shows and the place from where somebody came, as two slices joined
 * under one key. Courses go from loading to an answer or an error, while progress has actions and
 * a flag of its own, so its failure leaves the courses as they are. Both slices reset at logout,
 * so one user's progress doesn't wait for the next.
 */
import type { Location } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { joinSlices } from '../../joinSlices';
import type { MlmCourse, TrainingProgress } from '../records';
import {
  fetchMlmCourses,
  fetchMlmCoursesError,
  fetchMlmCoursesSuccess,
  fetchUserTrainingProgressError,
  fetchUserTrainingProgressSuccess,
  storePreviousLocation,
  subscribeLaeError,
  subscribeLaeSuccess,
  turnOffSubscribeMessage,
} from './actions';

const page = defineSlice({
  key: 'page',
  initial: { previousLocation: {} as Partial<Location> },
  on: on => {
    on(storePreviousLocation, (_, location) => ({ previousLocation: { ...location } }));
  },
  resetAtLogout: true,
});

/**
 * loading begins as true, so the first draw, before any request, shows the skeleton and not an
 * empty list.
 */
const courses = defineSlice({
  key: 'courses',
  initial: {
    loading: true,
    loaded: false,
    error: null as string | null,
    mlmCourseIds: [] as number[],
    mlmCourses: {} as Record<string, MlmCourse>,
    userTrainingProgress: {} as TrainingProgress,
    /** Without an answer nobody knows how far the user is, and nothing is said about it. */
    isProgressKnown: false,
    showSubscribeSucessMessage: false,
    showSubscribeErrorMessage: false,
  },
  on: on => {
    // The old courses stay during a reload, and the container shows its skeleton only while there
    // are none.
    on(fetchMlmCourses, state => ({ ...state, loading: true, loaded: false, error: null }));
    // The ids keep the server's order. An object lists whole-number keys in ascending order, so
    // courses sent as 17, 16 would come out of the record as 16, 17.
    on(fetchMlmCoursesSuccess, (state, { mlm_courses }) => ({
      ...state,
      loading: false,
      loaded: true,
      error: null,
      mlmCourseIds: mlm_courses.map(({ id }) => id),
      mlmCourses: Object.fromEntries(mlm_courses.map(course => [course.id, course])),
    }));
    on(fetchMlmCoursesError, (state, { error }) => ({
      ...state,
      loading: false,
      loaded: false,
      error,
      mlmCourseIds: [],
      mlmCourses: {},
    }));
    on(fetchUserTrainingProgressSuccess, (state, userTrainingProgress) => ({
      ...state,
      userTrainingProgress,
      isProgressKnown: true,
    }));
    // The old numbers stay in the state, but without the flag the container doesn't pass them on.
    on(fetchUserTrainingProgressError, state => ({ ...state, isProgressKnown: false }));

    on(subscribeLaeSuccess, state => ({
      ...state,
      showSubscribeSucessMessage: true,
      showSubscribeErrorMessage: false, // of a try just before
    }));
    on(subscribeLaeError, state => ({ ...state, showSubscribeErrorMessage: true }));
    on(turnOffSubscribeMessage, state => ({
      ...state,
      showSubscribeSucessMessage: false,
      showSubscribeErrorMessage: false,
    }));
  },
  resetAtLogout: true,
});

export const home = joinSlices('home', { page, courses });
