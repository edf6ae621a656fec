import type { PageList } from '@/navigation/router/pageList';

/** The front page and what it leads to first. */
export const pages: PageList = {
  'landing.nigeria': () => import('./landings/nigeria'),
  'landing.southAfrica': () => import('./landings/south-africa'),
  'landing.home': () => import('./page'),
  'root.vnMarket': () => import('./landings/vietnam'),
  'root.tradePromoted': () => import('./sections/promoted/PromotedPage'),
  'root.earnPromoted': () => import('./sections/promoted/PromotedPage'),
  'root.introduceKovra': () => import('./landings/chain'),
  'root.mirvalo': () => import('./landings/fund'),
  'root.priceAlert': () => import('./price-alert'),
};
