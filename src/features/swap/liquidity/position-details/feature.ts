import { type Feature, untilLogout } from '@/core/store';
import { watchAmmPositionDetails } from './routine';
import { ammPositionDetails } from './slice';

export const ammPositionDetailsFeature: Feature = {
  slices: [ammPositionDetails],
  routines: { watchAmmPositionDetails: untilLogout(watchAmmPositionDetails) },
};
