/*
 * Defines the actions of two separate loads, the whole list of jobs and one job by its slug; a
 * success carries the data and a failure the API error.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { JobItem } from './records';

const listType = (name: string) => `vantorix/JobItems/${name}`;
/**
 * The name follows a double underscore: 'REQUEST' gives a type ending in
 * FETCH_JOB_ITEM_DETAIL__REQUEST.
 */
const detailType = (name: string) => `vantorix/job-item/details/FETCH_JOB_ITEM_DETAIL__${name}`;

export const loadJobItems = action(listType('LOAD_JOB_ITEMS'));
export const loadJobItemsSuccess = action<{ jobItems: JobItem[] }>(listType('LOAD_JOB_ITEMS_SUCCESS'));
export const loadJobItemsError = action<{ error: ApiError }>(listType('LOAD_JOB_ITEMS_ERROR'));

export const fetchJobItemDetail = {
  request: action<{ slug: string }>(detailType('REQUEST')),
  requestSuccess: action<JobItem>(detailType('REQUEST_SUCCESS')),
  requestError: action<{ error: ApiError }>(detailType('REQUEST_ERROR')),
};
