import { action } from '@/core/store/action';
import type { EarnRebalancePage } from '../records';

const type = (name: string) => `vantorix/earn/RebalanceHistory/${name}`;

export const loadEarnRebalanceRecords = action<{ fundId: string; page?: number | string; refreshingScreen?: string }>(
  type('LOAD_EARN_REBALANCE_RECORDS'),
);
export const loadEarnRebalanceRecordsSuccess = action<EarnRebalancePage>(type('LOAD_EARN_REBALANCE_RECORDS_SUCCESS'));
export const loadEarnRebalanceRecordsError = action<{ message: string }>(type('LOAD_EARN_REBALANCE_RECORDS_ERROR'));
