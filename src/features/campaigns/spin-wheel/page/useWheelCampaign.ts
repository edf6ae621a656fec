/*
 * Finds the campaign by the type of the open route; a route that isn't in the table gets the
 * `solvira` wheel.
 */
import { useLocationType } from '@/navigation';
import {
  ENTITY_TYPE_OF_LUCKY_10K,
  ENTITY_TYPE_OF_SOLVIRA,
  ENTITY_TYPE_OF_SPIN_TO_WIN,
  type WheelCampaign,
} from '../records';

const campaigns: Record<string, WheelCampaign> = {
  'root.spinToWinWheel': ENTITY_TYPE_OF_SPIN_TO_WIN,
  'root.lucky10k': ENTITY_TYPE_OF_LUCKY_10K,
};

/** Whose wheel the open page shows. */
export const useWheelCampaign = () => campaigns[useLocationType()] ?? ENTITY_TYPE_OF_SOLVIRA;
