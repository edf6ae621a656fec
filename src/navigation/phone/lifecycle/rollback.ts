import { call } from 'typed-redux-saga';
import { saveItem } from '@/core/storage';
import { restartApp } from '@/platform/updates';

/** Back to the older app: the next start reads this mark. */
export function* handleRollbackToLegacyVantorix() {
  yield* call(saveItem, 'legacy-version-enable', 'true');
  yield* call(restartApp);
}
