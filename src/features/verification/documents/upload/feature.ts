/*
 * Ties the state of uploads to the routine that does the work, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchUploadDocument } from './routine';
import { uploadDocumentSlice } from './slice';

export const uploadDocumentFeature: Feature = {
  slices: [uploadDocumentSlice],
  routines: { watchUploadDocument: untilLogout(watchUploadDocument) },
};
