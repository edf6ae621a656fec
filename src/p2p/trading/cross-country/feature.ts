/*
 * Gathers the request creation and request status features into one array.
 */
import type { Feature } from '@/core/store';
import { createRequestFeature } from './create-request/feature';
import { requestStatusFeature } from './request-status/feature';

export const crossCountryFeatures: Feature[] = [createRequestFeature, requestStatusFeature];
