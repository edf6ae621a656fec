import { put, select } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { selectCurrentRoute } from '@/core/app-state';
import { NativeAppActions } from '@/core/app-state/actions';
import { updateEnvFromMode, updateServerEnvAction } from '@/core/env';
import { SERVER_ENV } from '@/core/env/globals';
import type { ActionOf } from '@/core/store';

const { changeNavigationState, setMode } = NativeAppActions;

/** Another screen is in front. */
export function* handleChangeNavigationState({ payload: route }: ActionOf<typeof changeNavigationState.request>) {
  const previous = yield* select(selectCurrentRoute);
  yield* put(changeNavigationState.success(route));
  if (route.name) sendEventLog(route.name, { prevScreen: previous?.name });
}

/** A login link names the coin that its reader trades: prices and menus follow. */
export function* handleSetMode({ payload: mode }: ActionOf<typeof setMode>) {
  updateEnvFromMode(mode);
  yield* put(updateServerEnvAction(SERVER_ENV));
}
