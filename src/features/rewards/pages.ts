import type { PageList } from '@/navigation/router/pageList';

/** What people get beside their trades. */
export const pages: PageList = {
  'root.dashboard.frozenBalances': () => import('./frozen-balances'),
  'root.gamehub.items': () => import('./gamehub/items'),
  'root.gamehub.preview': () => import('./gamehub/preview'),
  'root.rewardCenter.items': () => import('./reward-center'),
  'root.referral_program': () => import('./referral-program/page'),
  'root.referral_program.referral_links_list': () => import('./referral-program/links-list'),
  'root.referral_program.friends_and_earning_list': () => import('./referral-program/friends'),
};
