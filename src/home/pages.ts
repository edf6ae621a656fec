import type { PageList } from '@/navigation/router/pageList';
import { settings } from '@/platform/settings';

/** The front page and what it leads to first. */
export const pages: PageList = {
  'landing.nigeria': () => import('./landings/nigeria'),
  'landing.southAfrica': () => import('./landings/south-africa'),
  'landing.home': () => import('./page'),
  'root.vnMarket': () => import('./landings/vietnam'),
  'root.tradePromoted': () => import('./sections/promoted/PromotedPage'),
  'root.earnPromoted': () => import('./sections/promoted/PromotedPage'),
  // It shows a page of another site: without an address there is none.
  ...(settings.CHAIN_SITE_URL && { 'root.introduceKovra': () => import('./landings/chain') }),
  'root.mirvalo': () => import('./landings/fund'),
  'root.priceAlert': () => import('./price-alert'),
};
