/*
 * Registers the upload watcher as a routine; the feature has no slice.
 */
import type { Feature } from '@/core/store';
import { watchFileUpload } from './routine';

export const fileUploadFeature: Feature = { routines: { watchFileUpload } };
