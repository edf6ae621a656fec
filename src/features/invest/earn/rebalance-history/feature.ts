import type { Feature } from '@/core/store';
import { watchEarnRebalanceRecords } from './routine';
import { earnRebalanceRecords } from './slice';

export const earnRebalanceFeature: Feature = {
  slices: [earnRebalanceRecords],
  routines: { earnRebalanceRecords: watchEarnRebalanceRecords },
};
