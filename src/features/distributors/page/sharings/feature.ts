/*
 * Joins the slice of the stories with the routine that fills it, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMlmHomePageLaeSharings } from './routine';
import { mlmHomePageLaeSharings } from './slice';

export const mlmHomePageLaeSharingsFeature: Feature = {
  slices: [mlmHomePageLaeSharings],
  routines: { watchMlmHomePageLaeSharings: untilLogout(watchMlmHomePageLaeSharings) },
};
