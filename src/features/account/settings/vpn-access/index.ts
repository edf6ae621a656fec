/** Whether the account opens through a VPN, and from which addresses. */
import type { PageModule } from '@/navigation';
import { watchAccountSettingsVpnAccess } from './routine';
import { settingsVpnAccess } from './slice';

export { VpnAccessPage as default } from './VpnAccessPage';

export const features = [
  { slices: [settingsVpnAccess], routines: { accountSettingsVpnAccess: watchAccountSettingsVpnAccess } },
];
export const words: PageModule['words'] = ['account', 'wallet'];
