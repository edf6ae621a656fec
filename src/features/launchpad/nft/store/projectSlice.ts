/*
 * Holds the one open project and gives out its fields. Starting a load leaves the earlier data in
 * place; the result then replaces the whole state, while an update from polling replaces the data
 * alone. `projectRoutine.ts` asks for the id that the address names, and compares a polled answer
 * with the stored project's id before it updates.
 */
import { selectStateParams } from '@/core/location';
import { defineSlice, type RootState } from '@/core/store';
import { loadProject, loadProjectError, loadProjectSuccess, updateProject } from '../actions';
import type { ArtuvoProjectRecord } from '../records';

interface ProjectState {
  /** Empty until a project is there. */
  data: Partial<ArtuvoProjectRecord>;
  loading: boolean;
  /** Why the last load failed. */
  error: string | null;
}

export const artuvoProject = defineSlice({
  key: 'artuvoProject',
  initial: { data: {}, loading: false, error: null } as ProjectState,
  on: on => {
    on(loadProject, state => ({ ...state, loading: true, error: null }));
    on(loadProjectSuccess, (_, { data }) => ({ data, loading: false, error: null }));
    // After a failed load the data is empty again, so that the error doesn't stand beside the
    // fields of the project before.
    on(loadProjectError, (_, { error }) => ({ data: {}, loading: false, error }));
    on(updateProject, (state, { data }) => ({ ...state, data }));
  },
});

/** The project that the address names. */
export const selectLocationProjectId = (state: RootState) => String(selectStateParams(state).id ?? '');
export const selectProject = (state: RootState) => artuvoProject.select(state).data;
export const selectProjectLoading = (state: RootState) => artuvoProject.select(state).loading;
export const selectProjectError = (state: RootState) => artuvoProject.select(state).error;

/**
 * Undefined while no project is there. `askUntilOnSale` takes that for any status but coming soon,
 * and stops asking.
 */
export const selectProjectStatus = (state: RootState) => selectProject(state).status;
/** The code of the coin that the project's NFTs are. */
export const selectProjectNftName = (state: RootState) => selectProject(state).nft_name ?? '';
export const selectProjectPrice = (state: RootState) => selectProject(state).price;
export const selectProjectEstimatedPrice = (state: RootState) => selectProject(state).estimated_price;
export const selectProjectReleaseDateTimestamp = (state: RootState) => selectProject(state).release_date_timestamp;
