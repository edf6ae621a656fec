import { useCurrentUser } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { useLocationType } from '@/navigation';
import { later } from '@/ui/shared/later';
import { useNewDevices } from '../access-devices';
import { alertsFor } from './alertsFor';

/** Where people arrive. Elsewhere they are in the middle of something; the settings draw them below their heading. */
const MAIN_PAGES = ['root.landing', 'root.dashboard.wallets'];

const AlertList = later(async () => {
  const [{ AlertList }, { closeAccountFeature }] = await Promise.all([
    import('./AlertList'),
    import('@/features/account/settings/close-account/feature'),
    loadWords('verification', 'account'),
  ]);
  await getStore()?.addFeature(closeAccountFeature);
  return AlertList;
}, null);

/** At the top of the main pages. */
export const AccountAlerts = () => (MAIN_PAGES.includes(useLocationType()) ? <OwnAlerts /> : null);

/** What the owner of an account has to know. Most people have nothing there. */
export function OwnAlerts() {
  const user = useCurrentUser();
  const page = useLocationType();
  const hasNewDevices = useNewDevices().length > 0;
  if (!user) return null;
  const alerts = alertsFor({ user, page, hasNewDevices });
  return alerts.length > 0 ? <AlertList alerts={alerts} user={user} /> : null;
}
