import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import type { MenuItem } from './records';

/** Both are read once in a run of the app: the addresses of missions exist from the start or not at all. */
export const canViewMissionOffers = Boolean(getServerEnvFromStore('mission_offers_feature_enabled'));

/** The missions that somebody works on. */
export const taskerMissionsDashboardMenuItem: MenuItem[] = canViewMissionOffers
  ? [
      {
        sref: 'root.dashboard.taskerMissions',
        desktopIcon: 'freelancer',
        appIcon: 'dollar',
        text: translate('dashboard_freelancer'),
      },
    ]
  : [];
