import type { PageList } from '@/navigation/router/pageList';

/** The market, the offers on it, and the trades that come of them. */
export const pages: PageList = {
  'landing.market': () => import('./offers/landing/MarketPage'),
  'root.dashboard.escrow.trades': () => import('./my-trades/trades'),
  'root.dashboard.escrow.offers': () => import('./my-trades/offers'),
  'root.dashboard.escrow.following_trades': () => import('./my-trades/following'),
  'root.offerDetails': () => import('./offers/offer-details/page'),
  'root.offerCreate': () => import('./offer-editor/create'),
  'root.offerCreateProceed': () => import('./offer-editor/create-proceed'),
  'root.offerEdit': () => import('./offer-editor/edit'),
  'root.tradeCreate': () => import('./opening/page'),
  'root.createCrossCountryTradeRequest': () => import('./offers/cross-country/create-request'),
  'root.crossCountryTradeRequestStatus': () => import('./offers/cross-country/request-status'),
  'root.trade': () => import('./trade-room/page'),
  'root.liveChat': () => import('./chat/user-chat'),
  'root.tradeChat': () => import('./trade-room/chat-page'),
  'root.profile': () => import('./offers/profile'),
};
