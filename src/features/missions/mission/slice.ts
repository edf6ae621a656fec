/*
 * Keeps the one mission that is open, a loading flag for each kind of request, and the last error.
 * Asking raises a flag, and either answer lowers it. Loads replace the mission outright, while
 * command answers and news pass through `keep`, which ignores other missions.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import type { Mission } from '../records';
import {
  type Command,
  createMission,
  loadMission,
  loadMissionError,
  loadMissionSuccess,
  missionChanged,
  missionCommandError,
  missionCommandSuccess,
} from './actions';
import { steps } from './commands';

/** What is on its way right now. */
type Loading = Record<`${Command | 'fetch'}Loading`, boolean>;

interface MissionState extends Loading {
  /** The mission that was opened last: only its news counts. */
  openId?: string;
  /**
   * Empty before the first load, so check its id before reading it as a whole mission.
   */
  data: Mission | Partial<Mission>;
  /** Of the last load or command. */
  error: ApiError | null;
}

const initial: MissionState = {
  data: {},
  error: null,
  fetchLoading: false,
  createLoading: false,
  reviewLoading: false,
  requestChangesLoading: false,
  completeLoading: false,
  cancelLoading: false,
  reportLoading: false,
};

/**
 * The opened id is text and the news has a number: '34' takes news of 34 and leaves that of 35.
 */
const keep = (state: MissionState, news: Mission) =>
  state.openId === String(news.id) ? { ...state, data: news } : state;

export const mission = defineSlice({
  key: 'mission',
  initial,
  on: on => {
    // The former mission stays in `data` until the answer is there.
    on(loadMission, (state, { id }) => ({ ...state, openId: String(id), fetchLoading: true, error: null }));
    on(loadMissionSuccess, (state, data) => ({ ...state, fetchLoading: false, error: null, data }));
    on(loadMissionError, (state, { error }) => ({ ...state, fetchLoading: false, error }));

    on(createMission, state => ({ ...state, createLoading: true }));
    for (const [command, { asked }] of Object.entries(steps))
      on(asked, state => ({ ...state, [`${command}Loading`]: true }));
    // The flag falls even if `keep` ignores the mission, as it does with a newly created one that
    // is not open yet.
    on(missionCommandSuccess, (state, { command, mission }) => ({
      ...keep(state, mission),
      [`${command}Loading`]: false,
      error: null,
    }));
    // Flag and error change in one step, since useMissionCommand reads both to tell success from
    // failure.
    on(missionCommandError, (state, { command, error }) => ({ ...state, [`${command}Loading`]: false, error }));
    on(missionChanged, keep);
  },
  resetAtLogout: true,
});
