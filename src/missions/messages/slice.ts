/*
 * Stores the messages of several missions side by side, one thread for each mission id. The thread
 * helpers shared with trading work out the next thread, and the reducers here only find the right
 * one and put the result back. A message of one's own goes from under way to sent or not sent.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  arrived,
  loaded,
  loading,
  notLoaded,
  notSent,
  sent,
  type Thread,
  underWay,
} from '@/p2p/trading/chat/conversation/thread';
import {
  insertNewMissionMessage,
  loadMissionMessages,
  loadMissionMessagesError,
  loadMissionMessagesSuccess,
  missionMessageSent,
  sendMissionMessageError,
  submitMissionMessage,
} from './actions';
import type { OwnMissionMessage } from './records';

type MissionThread = Thread<OwnMissionMessage>;
type Threads = Record<number, MissionThread | undefined>;

/**
 * One shared object for missions without a thread: a fresh one at each call would look like a
 * change to useSelector.
 */
const none: MissionThread = {};
/**
 * Merges the result over the old thread, so fields that a helper leaves out survive. For mission
 * 34 in an empty state it starts from the empty thread and adds key 34; other missions keep their
 * objects.
 */
const change = (state: Threads, missionId: number, next: (thread: MissionThread) => MissionThread) => {
  const thread = state[missionId] ?? none;
  return { ...state, [missionId]: { ...thread, ...next(thread) } };
};

/** What is written in missions, by the id of each. */
export const missionMessages = defineSlice({
  key: 'missionMessages',
  initial: {} as Threads,
  on: on => {
    on(loadMissionMessages, (state, { missionId }) => change(state, missionId, loading));
    on(loadMissionMessagesSuccess, (state, { missionId, messages }) =>
      change(state, missionId, () => loaded(messages)),
    );
    on(loadMissionMessagesError, (state, { missionId, message }) => change(state, missionId, () => notLoaded(message)));
    on(insertNewMissionMessage, (state, { missionId, message }) =>
      change(state, missionId, thread => arrived(thread, message)),
    );
    on(submitMissionMessage, (state, own) => change(state, own.mission_id, thread => underWay(thread, own)));
    on(missionMessageSent, (state, own) => change(state, own.mission_id, thread => sent(thread, own)));
    on(sendMissionMessageError, (state, own) => change(state, own.mission_id, thread => notSent(thread, own)));
  },
  resetAtLogout: true,
});

export const selectMissionThread = (missionId: number) => (state: RootState) =>
  missionMessages.select(state)[missionId] ?? none;
