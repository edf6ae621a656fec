import type { PageList } from '@/navigation/router/pageList';

/** The settings and their pages. Each page stands in `SettingsLayout`. */
export const pages: PageList = {
  'root.settings': () => import('.'),
  'root.settings.authenticator': () => import('./authenticator'),
  'root.settings.touch_id': () => import('./touch-id'),
  'root.settings.lost_touch_id': () => import('./lost-touch-id'),
};
