import { report } from './reports';
import { settings } from './settings';
import { withoutSecrets } from './withoutSecrets';

/** Faults that a developer must hear of, also when the app is about to end. */
export const crashReports = {
  message(text: string) {
    if (settings.ENV_NAME !== 'production') console.error(text);
    report('crashes', 'message', { message: withoutSecrets(text), appVersion: settings.APP_VERSION });
  },
  exception(error: unknown) {
    if (settings.ENV_NAME !== 'production') console.error(error);
    const { name, message, stack = '' } = error instanceof Error ? error : new Error(String(error));
    report('crashes', name, {
      message: withoutSecrets(message),
      stack: withoutSecrets(stack),
      appVersion: settings.APP_VERSION,
    });
  },
};
