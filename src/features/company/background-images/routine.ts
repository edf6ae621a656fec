/*
 * Answers each load action with a request for the place and the current country, then puts a
 * success or failure action for the slice.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { getServerEnvFromStore } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadBackgroundImages, loadBackgroundImagesError, loadBackgroundImagesSuccess } from './actions';
import type { BackgroundImages } from './records';

export function* watchBackgroundImages() {
  // With takeEvery, a load for one place doesn't cancel another that is still running.
  yield* takeEvery(loadBackgroundImages, load);
}

function* load({ payload: { place } }: ActionOf<typeof loadBackgroundImages>) {
  const query = { place, country_code: getServerEnvFromStore('current_country') };
  try {
    const images = yield* call(get<BackgroundImages | null>, '/api/v1/background_images', query);
    // A null answer puts nothing, so the record stays as the load action left it: empty and
    // without error.
    if (images) yield* put(loadBackgroundImagesSuccess({ ...images, place }));
  } catch (error) {
    yield* put(loadBackgroundImagesError({ error: failureOf(error), place }));
  }
}
