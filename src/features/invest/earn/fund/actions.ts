/*
 * The request for one fund and its two outcomes, which the routine takes and puts.
 */
import { action } from '@/core/store/action';
import type { EarnFund } from '../records';

const type = (name: string) => `vantorix/earn/FundDetails/${name}`;

/**
 * The id is text when it comes from an address.
 */
export const loadEarnFundDetails = action<{ id: string | number; refreshingScreen?: string }>(
  type('LOAD_EARN_FUND_DETAILS'),
);
export const loadEarnFundDetailsSuccess = action<EarnFund>(type('LOAD_EARN_FUND_DETAILS_SUCCESS'));
export const loadEarnFundDetailsError = action<{ message: string }>(type('LOAD_EARN_FUND_DETAILS_ERROR'));
