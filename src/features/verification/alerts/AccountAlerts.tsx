import { useCurrentUser } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { useLocationType } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import { useNewDevices } from '../access-devices';
import { alertsFor } from './alertsFor';

const AlertList = later(async () => {
  const [{ AlertList }, { closeAccountFeature }] = await Promise.all([
    import('./AlertList'),
    import('@/features/account/settings/close-account/feature'),
    loadWords('verification', 'account'),
  ]);
  await getStore()?.addFeature(closeAccountFeature);
  return AlertList;
}, null);

/** What the owner of an account has to know. Most people have nothing there. */
export function OwnAlerts({ isAbove = false }) {
  const user = useCurrentUser();
  const page = useLocationType();
  const hasNewDevices = useNewDevices().length > 0;
  if (!user) return null;
  const alerts = alertsFor({ user, page, hasNewDevices });
  return alerts.length > 0 ? <AlertList {...{ alerts, user, isAbove }} /> : null;
}

/** Where people arrive. Elsewhere they are in the middle of something; pages with a heading have it below that. */
const PAGES = isNativeApp ? ['root.landing', 'root.dashboard.wallets'] : ['root.landing'];

/** Above the page. */
export const AccountAlerts = () => (PAGES.includes(useLocationType()) ? <OwnAlerts isAbove /> : null);
