import { action } from '@/core/store/action';
import type { ArtuvoProjectRecord } from './records';

const type = (name: string) => `vantorix/ARTUVO/${name}`;

export interface Asked {
  /** The phone's screen that somebody pulled down. */
  refreshingScreen?: string;
}

export const loadProjects = action(type('LOAD_PROJECTS'));
export const loadProjectsSuccess = action<{ data: ArtuvoProjectRecord[] }>(type('LOAD_PROJECTS_SUCCESS'));
export const loadProjectsError = action<{ error: string }>(type('LOAD_PROJECTS_ERROR'));
/** The time of a project has come: it is on sale before the server is asked again. */
export const setProjectToActive = action<string>(type('SET_PROJECT_TO_ACTIVE'));
export const updateProjects = action<{ data: ArtuvoProjectRecord[] }>(type('UPDATE_PROJECTS'));
/** Asks how the list stands; what is shown stays until the answer is there. */
export const pollProjects = action<Asked | undefined>(type('POLL_PROJECTS'));

/** The project that the open page's address names. */
export const loadProject = action(type('LOAD_PROJECT'));
export const loadProjectSuccess = action<{ data: ArtuvoProjectRecord }>(type('LOAD_PROJECT_SUCCESS'));
export const loadProjectError = action<{ error: string }>(type('LOAD_PROJECT_ERROR'));
export const updateProject = action<{ data: ArtuvoProjectRecord }>(type('UPDATE_PROJECT'));
export const pollProject = action<Asked | undefined>(type('POLL_PROJECT'));
/** The time of the open project has come: asks until it is on sale. */
export const awaitSale = action(type('AWAIT_SALE'));
