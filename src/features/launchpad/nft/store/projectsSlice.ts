/*
 * Holds the list of projects and splits it for the page into the promoted one and the rest. Both
 * parts go by the same id, so a project in the spotlight isn't in the list as well. If the
 * promoted id isn't among the projects, the spotlight is undefined and the list has them all.
 */
import { createSelector } from 'reselect';
import { selectServerEnv } from '@/core/env';
import { defineSlice, type RootState } from '@/core/store';
import { loadProjects, loadProjectsError, loadProjectsSuccess, updateProjects } from '../actions';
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
    on(loadProjects, state => ({ ...state, loading: true, error: null }));
    on(loadProjectsSuccess, (_, { data }) => ({ data, loading: false, error: null }));
    on(loadProjectsError, (_, { error }) => ({ data: [], loading: false, error }));
    // Keeps `loading` and `error`, unlike a finished load, which sets both anew.
    on(updateProjects, (state, { data }) => ({ ...state, data }));
  },
});

export const selectProjects = (state: RootState) => artuvoProjects.select(state).data;
export const selectProjectsLoading = (state: RootState) => artuvoProjects.select(state).loading;
export const selectProjectsError = (state: RootState) => artuvoProjects.select(state).error;
/** The project that we promote. */
const selectSpotlightId = (state: RootState) => selectServerEnv(state, 'artuvo_promoted_nft_id') || '2';
/**
 * Needs no memo, as `find` gives the stored object itself; `filter` below makes a new array at
 * every run.
 */
export const selectProjectSpotlight = (state: RootState) =>
  selectProjects(state).find(({ id }) => id === selectSpotlightId(state));
/** All others. */
export const selectProjectList = createSelector([selectProjects, selectSpotlightId], (projects, promoted) =>
  projects.filter(({ id }) => id !== promoted),
);
