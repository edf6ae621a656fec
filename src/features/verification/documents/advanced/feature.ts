/*
 * Registers the slice for advanced documents with the store and keeps its watcher running until
 * logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchVerifyAdvancedDocuments } from './routine';
import { verifyAdvancedDocumentsReducer } from './slice';

export const advancedDocumentsFeature: Feature = {
  slices: [verifyAdvancedDocumentsReducer],
  routines: { watchVerifyAdvancedDocuments: untilLogout(watchVerifyAdvancedDocuments) },
};
