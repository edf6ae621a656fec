/*
 * Holds what both dashboards share about lists of missions: the tabs, the empty state, the actions
 * and the reducers. missionListActions makes one set of actions for each side, and keepLists turns
 * them into changes of a single tab's list. The caller's change function decides where in its
 * state that list lives.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { On } from '@/core/store';
import { action } from '@/core/store/action';
import type { Mission } from '../records';

/** As the tabs and the servers call them. */
export const tabs = ['wip', 'changes_requested', 'reviewing', 'completed', 'cancelled'] as const;
export type Tab = (typeof tabs)[number];

/** An address can say anything. */
export const tabOf = (status: unknown): Tab => tabs.find(tab => tab === status) ?? 'wip';

interface MissionList {
  loading: boolean;
  error: ApiError | null;
  missions: Mission[];
  meta: PagingMeta | null;
}
export type MissionLists = Record<Tab, MissionList>;

const nothing = { missions: [], meta: null };
const empty: MissionList = { loading: false, error: null, ...nothing };
/**
 * The tabs can share one empty object because keepLists puts a new object in its place and doesn't
 * alter it.
 */
export const emptyLists = Object.fromEntries(tabs.map(tab => [tab, empty])) as MissionLists;

/** The missions that somebody does, or has others do: the same for both sides. */
export function missionListActions(side: 'TASKER' | 'REQUESTER') {
  // The side is part of the name, so the taskers' actions don't reach the reducers of the
  // requesters.
  const type = `vantorix/dashboard/missions/LOAD_${side}_MISSIONS`;
  return {
    load: action<{ page?: number; status?: Tab }>(type),
    success: action<{ missions: Mission[]; meta: PagingMeta; status: Tab }>(`${type}_SUCCESS`),
    error: action<{ error: ApiError; status: Tab }>(`${type}_ERROR`),
  };
}
export type MissionListActions = ReturnType<typeof missionListActions>;

/** Each tab keeps its own list. */
export function keepLists<State>(
  on: On<State>,
  { load, success, error }: MissionListActions,
  change: (state: State, status: Tab, next: (list: MissionList) => MissionList) => State,
) {
  // The old missions and meta stay while a reload runs, so the list needn't vanish from the
  // screen.
  on(load, (state, { status = 'wip' }) => change(state, status, list => ({ ...list, loading: true, error: null })));
  on(success, (state, { status, missions, meta }) =>
    change(state, status, () => ({ loading: false, error: null, missions, meta })),
  );
  // A failure drops the old missions along with their meta, so neither outlives the error.
  on(error, (state, payload) =>
    change(state, payload.status, () => ({ loading: false, error: payload.error, ...nothing })),
  );
}
