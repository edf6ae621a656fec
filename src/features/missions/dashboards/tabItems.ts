import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { type Tab, tabs } from './missionLists';

const icons: Record<Tab, string> = {
  wip: 'clock',
  changes_requested: 'edit',
  reviewing: 'in-progress',
  completed: 'complete-trade',
  cancelled: 'cancel',
};

/** One tab for each way in which a mission can stand. The address says which is open. */
export const tabItems = (stateGo: (to: RouteAction) => void, type: string) =>
  tabs.map(status => ({
    testID: status,
    value: status,
    text: translate(`missions_${status}_tab`),
    iconProps: { icon: icons[status], size: 24 },
    onClick: () => stateGo({ type, payload: { status, type: 'missions' } }),
  }));
