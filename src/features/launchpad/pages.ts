import type { PageList } from '@/navigation/router/pageList';

/** The chain's own coin, and creative projects that sell NFTs. */
export const pages: PageList = {
  'landing.mining': () => import('./mining'),
  'root.kovraWhitepaper': () => import('./mining/whitepaper'),
  'root.kovraDownliners': () => import('./mining/downliners'),
  'root.artuvo.liveSupports': () => import('./nft/guide'),
  'root.artuvo.project': () => import('./nft/project'),
  'root.artuvo.projects': () => import('./nft/launchpad'),
};
