/*
 * Joins the page's two slices with the two routines that work beside them, and wraps each routine
 * in untilLogout so that its watching is tied to the session.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMissionOfferApplications } from './applicationsRoutine';
import { missionOfferApplications } from './applicationsSlice';
import { watchMissionOfferDetails } from './routine';
import { missionOfferDetails } from './slice';

export const missionOfferDetailsFeature: Feature = {
  slices: [missionOfferDetails, missionOfferApplications],
  routines: {
    watchMissionOfferDetails: untilLogout(watchMissionOfferDetails),
    watchMissionOfferApplications: untilLogout(watchMissionOfferApplications),
  },
};
