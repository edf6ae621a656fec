/*
 * Registers the income watcher as a routine, without any slice.
 */
import type { Feature } from '@/core/store';
import { watchFiatAgencyIncome } from './routine';

export const incomeFeature: Feature = { routines: { watchFiatAgencyIncome } };
