import type { MissionStatus } from '../records';

/** Something can still be done about it. */
export const isAtWork = (status: MissionStatus) => status !== 'completed' && status !== 'cancelled';
