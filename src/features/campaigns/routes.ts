import type { RoutesMap } from '@/core/location/records';

const game = { access: 'user', noSEO: true, noFooterMargin: true } as const;
const campaign = { noSEO: true };

/** Campaigns, each with a page of its own. */
export const routes = {
  'root.coupon': { url: '/coupon/:slug', data: { noTitle: true, noFooterMargin: true } },
  'root.marketingInvestmentContest': { url: '/marketing-investment-contest', data: campaign },
  'root.sellInMay': { url: '/sell-in-may', data: { title: 'sell_in_may', noTitle: true, noSEO: true, access: 'user' } },
  'root.morvane': { url: '/morvane', data: campaign },
  'root.solviraVisual': { url: '/solvira', data: campaign },
  'root.spinToWinVisual': { url: '/spin-to-win', data: { noSEO: true, noFooterMargin: true } },
  'root.spinWheel.home': { url: '/lucky-draw' },
  'root.marketingGame': { url: '/vantorix-game/:game', data: game },
  'root.gameInApp.home': { url: '/game-in-app/:game', data: game },
  'root.solviraSpinWheel': { url: '/qua-mung-chi-em', data: campaign },
  'root.spinToWinWheel': { url: '/spin-to-win-wheel', data: campaign },
  'root.lucky10k': { url: '/lucky-10k', data: campaign },
} satisfies RoutesMap;
