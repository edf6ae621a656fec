import type { MissionStatus } from '../../records';

/** It is on the one who does the work. */
export const mayHandIn = (status: MissionStatus) => status === 'in_progress' || status === 'changes_requested';
