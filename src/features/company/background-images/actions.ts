/*
 * Defines the start, success and failure of one request. Each carries the place, because the slice
 * files its records under it and loads for several places may overlap.
 */
import { action } from '@/core/store/action';
import type { BackgroundImages } from './records';

const type = (name: string) => `vantorix/BackgroundImages/${name}`;

export const loadBackgroundImages = action<{ place: string }>(type('LOAD_BACKGROUND_IMAGES'));
export const loadBackgroundImagesSuccess = action<BackgroundImages & { place: string }>(
  type('LOAD_BACKGROUND_IMAGES_SUCCESS'),
);
export const loadBackgroundImagesError = action<{ error: unknown; place: string }>(
  type('LOAD_BACKGROUND_IMAGES_ERROR'),
);
