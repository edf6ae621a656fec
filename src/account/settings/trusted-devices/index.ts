/** The devices on which some actions need no code. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsTrustedDevice } from './routine';
import { settingsTrustedDevice } from './slice';

export { TrustedDevicesPage as default } from './TrustedDevicesPage';

export const features = [
  { slices: [settingsTrustedDevice], routines: { accountSettingsTrustedDevice: watchAccountSettingsTrustedDevice } },
];
export const words: PageModule['words'] = ['account'];
