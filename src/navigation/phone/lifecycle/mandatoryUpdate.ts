import { call, take } from 'typed-redux-saga';
import { updateServerEnvAction } from '@/core/env';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { systemVersion } from '@/platform/device';
import { isOutDate } from '@/platform/isOutDate';
import { openStorePage } from '@/platform/review';
import { settings } from '@/platform/settings';
import { isIos, isProdEnv } from '@/platform/target';

/** The store offers nothing newer to these phones. */
const isLeftBehind = isIos && Number.parseInt(systemVersion, 10) < 13;

/** An app that the servers no longer support has to be updated. The dialog comes back until it is. */
export function* handleCheckMandatoryUpdateVersion() {
  if (!isProdEnv || isLeftBehind) return;
  for (;;) {
    const { payload } = (yield* take(updateServerEnvAction)) as ActionOf<typeof updateServerEnvAction>;
    const latest = payload?.latest_mobile_app_version;
    if (latest && isOutDate(settings.APP_VERSION, latest)) yield* call(showMandatoryUpdateDialog, latest);
  }
}

/** Ends when the user has pressed its one button. */
const showMandatoryUpdateDialog = (version: string) =>
  new Promise<void>(resolve => {
    const update = () => {
      void openStorePage();
      resolve();
    };
    showAlert('', translate('update_notice', { version }), [{ text: translate('button_update'), onPress: update }]);
  });
