import { type Feature, type RootState, untilLogout } from '@/core/store';
import { watchAmmPositionDetails } from './routine';
import { ammPositionDetails } from './slice';

export const ammPositionDetailsFeature: Feature = {
  slices: [ammPositionDetails],
  routines: { watchAmmPositionDetails: untilLogout(watchAmmPositionDetails) },
};

/** Until the pool has it; also before anything is known of the position. */
export const isStarting = (ref: string) => (state: RootState) => {
  const { ammPosition } = ammPositionDetails.select(state);
  return ammPosition?.ref !== ref || ['awaiting', 'starting'].includes(ammPosition.status);
};
