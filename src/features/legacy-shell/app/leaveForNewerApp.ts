import { call } from 'typed-redux-saga';
import { chooseLegacyVersion, saveItem } from '@/core/storage';
import { settings } from '@/platform/settings';
import { isProdEnv } from '@/platform/target';
import { ShellNativeServices } from '../core/services';
import { t } from '../core/texts';

/** Whoever has it came over to the newer app. */
const JOINED = 'betakiro-experimental-enable';

/** As long as the operator or the build opens this app at each start, the newer one would never come up. */
async function isShellDemanded() {
  if (!isProdEnv) return settings.LAUNCH_MODE === 'legacy';
  return !!(await ShellNativeServices.getRemoteConfigValue('webview_app_enabled'));
}

/** Opens the newer app, now and at every start from here on. */
export function* handleSwitchNativeVersion() {
  if (yield* call(isShellDemanded))
    return ShellNativeServices.showAlert(t('switch_new_version'), t('new_version_away'));
  yield* call(saveItem, JOINED, 'true');
  yield* call(chooseLegacyVersion, false);
}
