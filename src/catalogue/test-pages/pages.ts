import type { PageList } from '@/navigation/router/pageList';

/** Pages on which pieces of the design system are tried on a phone. */
export const pages: PageList = {
  'root.tesUI.atoms': () => import('./TestAtomsUI'),
  'root.tesUI.videoModal': () => import('./TestVideoModalUI'),
};
