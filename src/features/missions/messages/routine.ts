/*
 * Fits mission messages to the conversation code shared with the trade chat. missionChat says
 * where to ask and post and which actions report the outcome; watchMissionMessages ties the load,
 * submit and subscribe actions to it. Actions and slice know a mission by number, the conversation
 * by string, so ids are converted here: 34 goes in as '34', names the channel mission_messages_34
 * and comes back as 34.
 */
import { fork, takeEvery } from 'typed-redux-saga';
import { get, post } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import { conversation } from '@/features/p2p/chat/conversation/conversation';
import {
  insertNewMissionMessage,
  loadMissionMessages,
  loadMissionMessagesError,
  loadMissionMessagesSuccess,
  missionMessageSent,
  sendMissionMessageError,
  submitMissionMessage,
  subscribeToMissionMessages,
  unsubscribeFromMissionMessages,
} from './actions';
import type { MissionMessage, OwnMissionMessage } from './records';
import { selectMissionThread } from './slice';

const PATH = '/api/v1/mission_messages';

const missionChat = conversation<OwnMissionMessage>({
  ask: async mission_id => (await get<{ mission_messages: MissionMessage[] }>(PATH, { mission_id })).mission_messages,
  post: written => post<MissionMessage>(PATH, written),
  nameOf: ({ mission_id }) => String(mission_id),
  channelOf: id => `mission_messages_${id}`,
  selectThread: id => selectMissionThread(Number(id)),
  loaded: (id, messages) => loadMissionMessagesSuccess({ missionId: Number(id), messages }),
  notLoaded: (id, { message }) => loadMissionMessagesError({ missionId: Number(id), message }),
  arrived: (id, message) => insertNewMissionMessage({ missionId: Number(id), message }),
  sent: missionMessageSent,
  notSent: sendMissionMessageError,
});

/** What the two people of a mission write to each other. */
export function* watchMissionMessages() {
  // takeEvery and not takeLatest, here and for sending: a second message must not cancel the
  // first, nor one mission's load that of another.
  yield* takeEvery(loadMissionMessages, ({ payload }) => missionChat.load(String(payload.missionId)));
  yield* takeEvery(submitMissionMessage, ({ payload }) => missionChat.send(payload));
  yield* fork(keepFollowing, {
    open: subscribeToMissionMessages,
    close: unsubscribeFromMissionMessages,
    // Opening and closing both get their name from here, so the two actions have to carry the same
    // missionId to mean the same chat.
    refOf: ({ missionId }: { missionId: number }) => String(missionId),
    join: missionChat.join,
    catchUp: missionChat.refresh,
  });
}
