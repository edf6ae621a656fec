/*
 * Joins the form's state with the routine that does its requests until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchAmmPositionCreate } from './routine';
import { ammPositionCreate } from './slice';

export const ammPositionCreateFeature: Feature = {
  slices: [ammPositionCreate],
  routines: { watchAmmPositionCreate: untilLogout(watchAmmPositionCreate) },
};
