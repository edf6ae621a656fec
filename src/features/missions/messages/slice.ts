/*
 * Keeps the message threads of missions, each under its mission's id. The slice decides which
 * thread an action touches, and the shared thread functions, applied through changeThread, decide
 * what becomes of it. Page and routine both read a thread through selectMissionThread.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  arrived,
  changeThread,
  loaded,
  loading,
  notLoaded,
  notSent,
  sent,
  type Thread,
  underWay,
} from '@/features/p2p/chat/conversation/thread';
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
/**
 * The undefined makes readers allow for a mission of which nothing has been loaded or written yet.
 */
type Threads = Record<number, MissionThread | undefined>;

/**
 * One object for all missions without a thread. A new {} for each call would look like a change to
 * useSelector, which compares by reference, and would draw the chat again after any action.
 */
const none: MissionThread = {};

/** What is written in missions, by the id of each. */
export const missionMessages = defineSlice({
  key: 'missionMessages',
  initial: {} as Threads,
  on: on => {
    on(loadMissionMessages, (state, { missionId }) => changeThread(state, missionId, loading));
    on(loadMissionMessagesSuccess, (state, { missionId, messages }) =>
      changeThread(state, missionId, () => loaded(messages)),
    );
    on(loadMissionMessagesError, (state, { missionId, message }) =>
      changeThread(state, missionId, () => notLoaded(message)),
    );
    on(insertNewMissionMessage, (state, { missionId, message }) =>
      changeThread(state, missionId, thread => arrived(thread, message)),
    );
    // Own messages go by their mission_id through all three stages, so an answer finds the right
    // thread even if another mission is open by then.
    on(submitMissionMessage, (state, own) => changeThread(state, own.mission_id, thread => underWay(thread, own)));
    on(missionMessageSent, (state, own) => changeThread(state, own.mission_id, thread => sent(thread, own)));
    on(sendMissionMessageError, (state, own) => changeThread(state, own.mission_id, thread => notSent(thread, own)));
  },
  resetAtLogout: true,
});

export const selectMissionThread = (missionId: number) => (state: RootState) =>
  missionMessages.select(state)[missionId] ?? none;
