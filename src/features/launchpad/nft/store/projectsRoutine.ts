/*
 * Fetches the list of projects for a load or a poll, merges in the app's own texts and pictures,
 * and puts the result in the store. A failed load is announced and empties the list; a failed poll
 * leaves the list as it is. Setting a project to active works on the stored list and asks the
 * server nothing.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  loadProjects,
  loadProjectsError,
  loadProjectsSuccess,
  pollProjects,
  setProjectToActive,
  updateProjects,
} from '../actions';
import { STATUS } from '../constants';
import type { ServerProject } from '../records';
import { temporarilyMergeMockProjects } from './merge';
import { pollFailed } from './pollFailed';
import { selectProjects } from './projectsSlice';

export function* watchArtuvoProjects() {
  yield* takeLatest(loadProjects, load);
  // Loads and polls are watched apart: a new poll cancels a poll that still runs, but not a load.
  yield* takeLatest(pollProjects, endsRefresh(poll));
  yield* takeEvery(setProjectToActive, open);
}

function* fetchProjects() {
  const { projects } = yield* call(get<{ projects: ServerProject[] }>, '/api/v1/artuvo/projects');
  return temporarilyMergeMockProjects(projects);
}

function* load() {
  try {
    yield* put(loadProjectsSuccess({ data: yield* fetchProjects() }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* call(noticeError, message);
    yield* put(loadProjectsError({ error: message }));
  }
}

function* poll({ payload }: ActionOf<typeof pollProjects>) {
  try {
    yield* put(updateProjects({ data: yield* fetchProjects() }));
  } catch (error) {
    yield* pollFailed(error, payload);
  }
}

/**
 * An id that isn't in the list changes no project. The next fetched list replaces this one whole,
 * the status set here included.
 */
function* open({ payload: opened }: ActionOf<typeof setProjectToActive>) {
  const projects = yield* select(selectProjects);
  const data = projects.map(project => (project.id === opened ? { ...project, status: STATUS.ACTIVE } : project));
  yield* put(updateProjects({ data }));
}
