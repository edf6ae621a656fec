/*
 * Joins the invitation's slice with its watcher, which is wrapped in `untilLogout`.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMlmInvitation } from './routine';
import { mlmInvitation } from './slice';

export const mlmInvitationFeature: Feature = {
  slices: [mlmInvitation],
  routines: { watchMlmInvitation: untilLogout(watchMlmInvitation) },
};
