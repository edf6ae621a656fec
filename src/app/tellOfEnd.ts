import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { crashReports } from '@/platform/crashReports';
import { isTestEnv } from '@/platform/target';
import { restartApp, rollbackOldVersion } from '@/platform/updates';

/** The app cannot go on. Users read what they can do; only test builds show the fault itself. */
export function tellOfEnd(error: unknown) {
  const message = isTestEnv ? textOf(error) : translate('fatal_unexpected_error_message');
  showAlert(translate('fatal_unexpected_error_occurs'), message, [
    { text: translate('fatal_unexpected_error_action'), onPress: () => void startAnew() },
  ]);
}

const textOf = (error: unknown) =>
  typeof error === 'string' ? error : (error as Error | undefined)?.message || JSON.stringify(error);

/** An update may have brought the fault: the version before it is the safer one. */
async function startAnew() {
  await rollbackOldVersion('rollback_old_version').catch(crashReports.exception);
  await restartApp();
}
