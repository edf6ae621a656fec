/** The addresses from which the account was opened lately. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsRecentUsedIps } from './routine';
import { settingsRecentUsedIps } from './slice';

export { RecentIpsPage as default } from './RecentIpsPage';

export const features = [
  { slices: [settingsRecentUsedIps], routines: { accountSettingsRecentUsedIps: watchAccountSettingsRecentUsedIps } },
];
export const words: PageModule['words'] = ['account'];
