import type { MissionOffer } from './records';

/** How many people can still start. */
export const placesLeft = ({ total_slots, wip_count, completed_count }: MissionOffer) =>
  Math.max(0, total_slots - wip_count - completed_count);
