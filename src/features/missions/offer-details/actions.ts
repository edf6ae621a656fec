/*
 * Defines the actions through which the components, routines and slices of an offer's page talk to
 * each other. Loading, deleting and commanding each have a request, a success and an error. For
 * applications, the routine answers the request and the slice keeps the outcome.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { MissionOffer, MissionOfferApplication } from '../records';

/**
 * Both forms are allowed, so whoever compares ids has to bring them to one type first, as the
 * applications slice does with String().
 */
type Id = { id: number | string };
const ofOffer = (name: string) => `vantorix/MissionOffer/${name}`;
const ofApplication = (name: string) => `vantorix/MissionOfferApplication/${name}`;

export const loadMissionOffer = action<Id & { refreshingScreen?: string }>(ofOffer('LOAD_MISSION_OFFER'));
export const loadMissionOfferSuccess = action<{ data: MissionOffer }>(ofOffer('LOAD_MISSION_OFFER_SUCCESS'));
export const loadMissionOfferError = action<{ error: ApiError }>(ofOffer('LOAD_MISSION_OFFER_ERROR'));

/** What has changed of the offer with this id. */
export const updateMissionOffer = action<Partial<MissionOffer> & { id: number }>(ofApplication('UPDATE_MISSION_OFFER'));
/**
 * This and its counterpart carry only a type and at most an id.
 */
export const subscribeMissionOfferApplicationStatusChange = action<Id>(
  ofApplication('SUBSCRIBE_MISSION_OFFER_APPLICATION_STATUS_CHANGE'),
);
export const unsubscribeMissionOfferApplicationStatusChange = action(
  ofApplication('UNSUBSCRIBE_MISSION_OFFER_APPLICATION_STATUS_CHANGE'),
);

export const deleteMissionOffer = action<Id>(ofOffer('DELETE_MISSION_OFFER'));
export const deleteMissionOfferSuccess = action<Id>(ofOffer('DELETE_MISSION_OFFER_SUCCESS'));
export const deleteMissionOfferError = action<{ error: ApiError }>(ofOffer('DELETE_MISSION_OFFER_ERROR'));

/** Who wants to do it, for its owner. */
export const loadApplications = action<Id>(ofApplication('LOAD_APPLICATIONS'));
export const loadApplicationsSuccess = action<{ applications: MissionOfferApplication[] }>(
  ofApplication('LOAD_APPLICATIONS_SUCCESS'),
);
/**
 * Only the message is kept, as it is shown in place of the list.
 */
export const loadApplicationsError = action<{ message: string }>(ofApplication('LOAD_APPLICATIONS_ERROR'));
/** Somebody applied, was chosen, or has started. */
export const updateApplication = action<MissionOfferApplication>(ofApplication('UPDATE_APPLICATION'));

export type Command = 'approve' | 'reject' | 'remind';
/**
 * The id is the application's, not the offer's. The command becomes the last part of the request's
 * path, so a new one needs an endpoint of that name.
 */
export const commandApplication = action<{ id: number; command: Command }>(ofApplication('COMMAND_APPLICATION'));
/**
 * The command comes back with the result, because the slice must tell a reminder from a decision
 * to note who was reminded.
 */
export const commandApplicationSuccess = action<{ application: MissionOfferApplication; command: Command }>(
  ofApplication('COMMAND_APPLICATION_SUCCESS'),
);
/**
 * It has no payload: the routine shows the message itself, and the slice just clears what is
 * running.
 */
export const commandApplicationError = action(ofApplication('COMMAND_APPLICATION_ERROR'));
