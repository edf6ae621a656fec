import { useCurrentUser } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { useLocationType } from '@/navigation';
import { later } from '@/ui/shared/later';
import { useNewDevices } from '../access-devices';
import { alertsFor } from './alertsFor';

/** Where people arrive. Elsewhere they are in the middle of something. */
const MAIN_PAGES = ['root.landing', 'root.dashboard.wallets', 'root.settings'];

const AlertList = later(async () => {
  const [{ AlertList }, { closeAccountFeature }] = await Promise.all([
    import('./AlertList'),
    import('@/features/account/settings/close-account/feature'),
    loadWords('verification', 'account'),
  ]);
  await getStore()?.addFeature(closeAccountFeature);
  return AlertList;
}, null);

/** What the owner of an account has to know, at the top of the main pages. Most people have nothing there. */
export function AccountAlerts() {
  const user = useCurrentUser();
  const page = useLocationType();
  const hasNewDevices = useNewDevices().length > 0;
  if (!user || !MAIN_PAGES.includes(page)) return null;
  const alerts = alertsFor({ user, page, hasNewDevices });
  return alerts.length > 0 ? <AlertList alerts={alerts} user={user} /> : null;
}
