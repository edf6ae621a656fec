/*
 * Registers the collecting and submitting slices of the basic documents, together with the saga
 * that serves their actions under `untilLogout`.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchVerifyBasicDocuments } from './routine';
import { documentFlowValues, verifyBasicDocuments } from './slice';

export const basicDocumentsFeature: Feature = {
  slices: [verifyBasicDocuments, documentFlowValues],
  routines: { watchVerifyBasicDocuments: untilLogout(watchVerifyBasicDocuments) },
};
