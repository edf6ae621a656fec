import { action } from '@/core/store/action';
import type { EarnFundPage } from '../records';

const type = (name: string) => `vantorix/earn/FundsList/${name}`;

export const loadEarnFunds = action<{ page?: number; refreshingScreen?: string }>(type('LOAD_EARN_FUNDS'));
export const loadEarnFundsSuccess = action<EarnFundPage>(type('LOAD_EARN_FUNDS_SUCCESS'));
export const loadEarnFundsError = action<{ message: string }>(type('LOAD_EARN_FUNDS_ERROR'));
