/*
 * Defines the request for a schedule's buys and its two outcomes, an answer with records or an
 * error text, under one prefix.
 */
import { action } from '@/core/store/action';
import type { RecurringBuyRecords } from '../records';

const type = (name: string) => `vantorix/recurring-buy/history/${name}`;

export const loadRecords = action<{ id?: number | string; refreshingScreen?: string }>(type('LOAD_RECORDS'));
export const loadRecordsSuccess = action<RecurringBuyRecords>(type('LOAD_RECORDS_SUCCESS'));
export const loadRecordsError = action<{ error: string }>(type('LOAD_RECORDS_ERROR'));
