/*
 * Names what can happen to the messages of a mission: loading them, sending one, a new one coming
 * in, and starting or ceasing to follow them live. The payloads say which mission is meant, since
 * the slice keeps many threads side by side. Actions about somebody's own message carry
 * mission_id, as it is sent to the servers; the others carry missionId.
 */
import { action } from '@/core/store/action';
import type { MissionMessage, OwnMissionMessage } from './records';

const type = (name: string) => `vantorix/Mission/MissionMessage/${name}`;
type OfMission = { missionId: number };

export const loadMissionMessages = action<OfMission>(type('LOAD_MISSION_MESSAGES'));
export const loadMissionMessagesSuccess = action<OfMission & { messages: MissionMessage[] }>(
  type('LOAD_MISSION_MESSAGES_SUCCESS'),
);
/**
 * Carries just the text of the failure, which is all that the thread is given.
 */
export const loadMissionMessagesError = action<OfMission & { message: string }>(type('LOAD_MISSION_MESSAGES_ERROR'));
export const submitMissionMessage = action<OwnMissionMessage>(type('SUBMIT_MISSION_MESSAGE'));
/** The servers have this message. */
export const missionMessageSent = action<OwnMissionMessage>(type('SUBMIT_MISSION_MESSAGE_SUCCESS'));
/** What was not sent comes back, so that nobody has to write it again. */
export const sendMissionMessageError = action<OwnMissionMessage>(type('SUBMIT_MISSION_MESSAGE_ERROR'));
export const insertNewMissionMessage = action<OfMission & { message: MissionMessage }>(
  type('INSERT_NEW_MISSION_MESSAGE'),
);
/**
 * This and the next one change nothing in the slice; the routine takes them as the signs to open
 * and close the live connection.
 */
export const subscribeToMissionMessages = action<OfMission>(type('SUBSCRIBE_TO_MISSION_MESSAGES'));
export const unsubscribeFromMissionMessages = action<OfMission>(type('UNSUBSCRIBE_FROM_MISSION_MESSAGES'));
