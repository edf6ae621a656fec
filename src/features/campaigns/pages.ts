import type { PageList } from '@/navigation/router/pageList';

/** Games and campaigns. */
export const pages: PageList = {
  'root.coupon': () => import('./coupon'),
  'root.morvane': () => import('./morvane'),
  'root.sellInMay': () => import('./sell-in-may'),
  'root.solviraVisual': () => import('./solvira'),
  'root.spinWheel.home': () => import('./spin-wheel-game'),
  'root.spinToWinVisual': () => import('./spin-to-win'),
  'root.gameInApp.home': () => import('./marketing-game/in-app'),
  'root.marketingInvestmentContest': () => import('./investment-contest'),
  'root.marketingGame': () => import('./marketing-game'),
  'root.solviraSpinWheel': () => import('./spin-wheel'),
  'root.spinToWinWheel': () => import('./spin-wheel'),
  'root.lucky10k': () => import('./spin-wheel'),
};
