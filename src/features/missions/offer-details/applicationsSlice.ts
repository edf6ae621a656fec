import { defineSlice } from '@/core/store';
import type { MissionOfferApplication } from '../records';
import {
  type Command,
  commandApplication,
  commandApplicationError,
  commandApplicationSuccess,
  loadApplications,
  loadApplicationsError,
  loadApplicationsSuccess,
  updateApplication,
} from './actions';

interface ApplicationsState {
  /** Whose applications these are. */
  offerId?: string;
  /** By id; absent until they are there. */
  applications?: Record<string, MissionOfferApplication>;
  error: string | null;
  /** What its owner has just decided, on its way to the server: one thing after the other. */
  running: { id: number; command: Command } | null;
  /** Who has been reminded since the page was opened. */
  reminded: number[];
}

const nothing: ApplicationsState = { error: null, running: null, reminded: [] };

const withOne = ({ applications = {}, ...state }: ApplicationsState, one: MissionOfferApplication) => ({
  ...state,
  applications: { ...applications, [one.id]: one },
});

export const missionOfferApplications = defineSlice({
  key: 'missionOfferApplications',
  initial: nothing,
  on: on => {
    on(loadApplications, (state, { id }) => ({
      // What was decided at another offer is still on its way.
      ...(state.offerId === String(id) ? state : { ...nothing, running: state.running }),
      offerId: String(id),
      error: null,
    }));
    on(loadApplicationsSuccess, (state, { applications }) => ({
      ...state,
      applications: Object.fromEntries(applications.map(one => [one.id, one])),
    }));
    on(loadApplicationsError, (state, { message }) => ({ ...state, error: message }));
    // Before the list is there it would look like the whole of it.
    on(updateApplication, (state, one) => (state.applications ? withOne(state, one) : state));
    on(commandApplication, (state, running) => (state.running ? state : { ...state, running }));
    on(commandApplicationSuccess, (state, { application, command }) => ({
      ...(state.applications?.[application.id] ? withOne(state, application) : state),
      running: null,
      reminded: command === 'remind' ? [...state.reminded, application.id] : state.reminded,
    }));
    on(commandApplicationError, state => ({ ...state, running: null }));
  },
  resetAtLogout: true,
});
