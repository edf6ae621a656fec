import { NOT_FOUND } from '@/core/location/actions';
import type { PageList } from '@/navigation/router/pageList';

/**
 * Every page that exists, by the state whose address opens it; `landing.<area>` is what the front door shows there. A
 * feature adds its line when it is done: from then on menus, tabs and links lead to it. Each module holds a `PageModule`
 * and is fetched when it is first opened.
 */
export const pages: PageList = {
  'landing.market': () => import('@/p2p/offers/landing/MarketPage'),
  'root.dashboard.escrow.offers': () => import('@/p2p/offers/own-offers'),
  'root.offerDetails': () => import('@/p2p/offers/offer-details/page'),
  'root.tradeCreate': () => import('@/p2p/trading/trade-create'),
  'root.createCrossCountryTradeRequest': () => import('@/p2p/trading/cross-country/create-request'),
  'root.crossCountryTradeRequestStatus': () => import('@/p2p/trading/cross-country/request-status'),
  'root.trade': () => import('@/p2p/trade-room/page'),
  'root.tradeChat': () => import('@/p2p/trading/trade-chat'),
  'root.profile': () => import('@/p2p/offers/profile'),
  'root.login': () => import('@/account/login/landing'),
  'root.login_proceed': () => import('@/account/login/proceed'),
  'root.login_token': () => import('@/account/login/token'),
  'root.login_username': () => import('@/account/login/username'),
  'root.login_referral': () => import('@/account/login/referral'),
  'root.login_referral_join': () => import('@/account/login/referral-join'),
  'root.login_registration_complete': () => import('@/account/login/registration-complete'),
  'root.googleOauthCallback': () => import('@/account/login/google-callback'),
  'root.policy_default': () => import('@/account/policy'),
  'root.policy': () => import('@/account/policy'),
  'root.logout': () => import('@/account/logout'),
  'root.coin-info': () => import('@/wallet/dashboard/wallets/coin-info'),
  'root.dashboard.wallets': () => import('@/wallet/dashboard/wallets/page'),
  'root.notifications': () => import('@/navigation/pages/notifications/NotificationsPage'),
  'root.gameInApp.home': () => import('@/campaigns/marketing-game'),
  'root.fiatPartnerNetworkView': () => import('@/navigation/pages/FiatPartnerNetworkView'),
  'root.qrcode': () => import('@/navigation/pages/qr-code/QrCodePage'),
  'root.chart': () => import('@/prices/chart/ChartPage'),
  'root.maintenance': () => import('@/navigation/pages/MaintenancePage'),
  'root.tesUI.atoms': () => import('@/catalogue/test-pages/TestAtomsUI'),
  'root.tesUI.videoModal': () => import('@/catalogue/test-pages/TestVideoModalUI'),
  [NOT_FOUND]: () => import('@/navigation/pages/NotFoundPage'),
};
