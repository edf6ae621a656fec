/*
 * Defines the messages by which pages, routine and slice talk about a mission. A load or a command
 * is asked for with one action and answered by another for success or failure. The commands share
 * one pair of answers, told apart by `command`. News that nobody asked for comes in as
 * missionChanged with a whole mission.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { Mission } from '../records';

const type = (name: string) => `vantorix/Mission/${name}`;
/** Which mission, and what should be changed or has happened. */
export type Asked = { id: number; reason?: string };
type Id = Pick<Asked, 'id'>;

/**
 * A page's address gives the id as text, other callers may have a number; the slice turns it into
 * text before it compares.
 */
export const loadMission = action<{ id: number | string; refreshingScreen?: string }>(type('LOAD_MISSION'));
export const loadMissionSuccess = action<Mission>(type('LOAD_MISSION_SUCCESS'));
export const loadMissionError = action<{ error: ApiError }>(type('LOAD_MISSION_ERROR'));

/** Somebody starts to do what is offered. */
export const createMission = action<{ mission_offer_id: number }>(type('CREATE_MISSION'));
export const reviewMission = action<Id>(type('REVIEW_MISSION'));
export const requestChangesForMission = action<Asked>(type('REQUEST_CHANGES_FOR_MISSION'));
export const completeMission = action<Id>(type('COMPLETE_MISSION'));
export const cancelMission = action<Id>(type('CANCEL_MISSION'));
export const reportMission = action<Asked>(type('REPORT_MISSION'));

export type Command = 'create' | 'review' | 'requestChanges' | 'complete' | 'cancel' | 'report';
/**
 * Carries the mission as the server answered it, so no second load is needed after a command.
 */
export const missionCommandSuccess = action<{ command: Command; mission: Mission }>(type('COMMAND_SUCCESS'));
export const missionCommandError = action<{ command: Command; error: ApiError }>(type('COMMAND_ERROR'));

/** The other side did something, or time ran out. */
export const missionChanged = action<Mission>(type('MISSION_CHANGED'));
type Followed = { missionId: string };
export const subscribeMissionStatusChange = action<Followed>(type('SUBSCRIBE_MISSION_STATUS_CHANGE'));
export const unsubscribeMissionStatusChange = action<Followed>(type('UNSUBSCRIBE_MISSION_STATUS_CHANGE'));
