/** What the user is told about. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsNotification } from './routine';
import { settingsNotification } from './slice';

export { NotificationPage as default } from './NotificationPage';

/**
 * The routine answers the action that a flip dispatches, and the slice keeps the loading marks and
 * the flash that the page reads.
 */
export const features = [
  { slices: [settingsNotification], routines: { accountSettingsNotification: watchAccountSettingsNotification } },
];
export const words: PageModule['words'] = ['account', 'verification'];
