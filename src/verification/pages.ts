import type { PageList } from '@/navigation/router/pageList';

/** Where people prove who they are. */
export const pages: PageList = {
  'root.phoneVerification': () => import('./phone/page'),
};
