import type { PageList } from '@/navigation/router/pageList';

/** The chain's own coin, and creative projects that sell NFTs. */
export const pages: PageList = {
  'landing.mining': () => import('./mining'),
  'root.kovraWhitepaper': () => import('./mining/whitepaper'),
  'root.kovraDownliners': () => import('./mining/downliners'),
};
