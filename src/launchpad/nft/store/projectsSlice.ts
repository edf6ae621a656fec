/*
 * Keeps the list of projects together with the state of its loading. A load begins with
 * loadProjects and ends in success or failure, while updateProjects swaps the list and leaves the
 * loading state alone. Two of the selectors split the list by the spotlight id, so the spotlight
 * project doesn't appear in the ordinary list.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadProjects, loadProjectsError, loadProjectsSuccess, updateProjects } from '../actions';
import { projectSpotlightId } from '../constants';
import type { ArtuvoProjectRecord } from '../records';

interface ProjectsState {
  data: ArtuvoProjectRecord[];
  loading: boolean;
  /** Why the last load failed. */
  error: string | null;
}

export const artuvoProjects = defineSlice({
  key: 'artuvoProjects',
  initial: { data: [], loading: false, error: null } as ProjectsState,
  on: on => {
    // The old list stays readable while a new load runs.
    on(loadProjects, state => ({ ...state, loading: true, error: null }));
    on(loadProjectsSuccess, (_, { data }) => ({ data, loading: false, error: null }));
    // A failed load also empties the list.
    on(loadProjectsError, (_, { error }) => ({ data: [], loading: false, error }));
    on(updateProjects, (state, { data }) => ({ ...state, data }));
  },
});

export const selectProjects = (state: RootState) => artuvoProjects.select(state).data;
export const selectProjectsLoading = (state: RootState) => artuvoProjects.select(state).loading;
export const selectProjectsError = (state: RootState) => artuvoProjects.select(state).error;
/** The project that stands apart from the others, if it is there. */
export const selectProjectSpotlight = (state: RootState) =>
  selectProjects(state).find(({ id }) => id === projectSpotlightId());
export const selectProjectList = (state: RootState) =>
  selectProjects(state).filter(({ id }) => id !== projectSpotlightId());
