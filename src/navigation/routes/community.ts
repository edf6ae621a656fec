/*
 * Maps state names to address patterns and page settings, with one state that also redirects.
 * Addresses are tried in the order of the table, and "/gamehub/:id?" fits a bare "/gamehub" too,
 * so the entry for the list has to stand before the one for the preview. Settings that repeat are
 * shared through constants, and an entry that needs more keys spreads them or writes its own.
 */
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RoutesMap } from '@/core/location/records';

const forUsers = { access: 'user' } as const;
/**
 * Shared by the two states whose address names a game; a change here reaches both.
 */
const game = { access: 'user', noSEO: true, noFooterMargin: true } as const;
/**
 * One object stands behind several campaign pages, so a key added here applies to all of them.
 * Those that need more, such as "/spin-to-win", write their settings out.
 */
const campaign = { noSEO: true };

/** The exchange's own coin, creative projects, distributors, games, rewards and campaigns. */
export const communityRoutes = {
  'root.kovraWhitepaper': { url: '/kovra-whitepaper' },
  'root.kovraDownliners': {
    url: '/kovra-downliners',
    data: { title: 'cano_title_kovra_ref_link', noSEO: true, noTitle: true, access: 'user' },
  },
  'root.artuvo.projects': { url: '/artuvo-projects', data: { dynamicMetaImage: true } },
  'root.artuvo.project': { url: '/artuvo-projects/:id([0-9]+)' },
  'root.artuvo.liveSupports': { url: '/artuvo-live-supports' },

  'root.mlmCreditProgramDetail': { url: '/distributors/credit-programme', data: forUsers },
  'root.mlmCreditProgramSwap': { url: '/distributors/credit-programme/swap', data: forUsers },
  'root.mlmTrainingCourseDetail': { url: '/mlm-course/:id(\\d+)/:lesson(\\d+)?' },
  'root.mlmTrainingLessonDetail': { url: '/mlm-course/:courseId(\\d+)/lesson/:id(\\d+)' },
  'root.mlmTrainingCongrats': {
    url: '/mlm-course/:courseId(\\d+)/lesson/:id(\\d+)/finished',
    data: { ...forUsers, noSEO: true, leadsOn: true },
  },
  'root.mlmInvitation': { url: '/distributors/invitations/:token', data: { ...forUsers, noSEO: true } },
  'root.chatMessages': {
    url: '/distributors/chat/:mlmUsername?',
    data: { access: 'user', title: 'chat', noSEO: true, noTitle: true, noFooter: true, noFooterMargin: true },
  },
  'root.mlm': {
    url: '/mlm-training/:group?/:month(\\d{4}-0[1-9]|\\d{4}-1[0-2])?',
    data: {
      title: 'learn_and_earn_menu',
      noTitle: true,
      // Depends on the group in the address: "/mlm-training/profile" gives 'user',
      // "/mlm-training/learn-and-earn" gives undefined. The month plays no part.
      access: ({ group }) => (group === 'profile' || group === 'credits' ? 'user' : undefined),
    },
    // Runs in `followRedirects`, which shows it the location as if this page were open already.
    // "/mlm-training" has no group and is sent on to "/mlm-training/learn-and-earn"; the second
    // round finds the group and the move ends there.
    thunk: (dispatch, getState) => {
      // Without this return the state would send each move on to itself until the steps allowed
      // for redirects are used up.
      if (selectLocation(getState()).payload.group) return;
      dispatch(stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } }));
    },
  },

  'root.gamehub.items': { url: '/gamehub', data: { dynamicMetaImage: true } },
  'root.gamehub.preview': {
    url: '/gamehub/:id([a-zA-Z0-9-_]+)?',
    data: { noTitle: true, dynamicMetaImage: true },
  },
  'root.rewardCenter.items': { url: '/reward-center', data: { noFooterMargin: true, access: 'user' } },

  'root.coupon': { url: '/coupon/:slug', data: { noTitle: true, noFooterMargin: true } },
  'root.marketingInvestmentContest': { url: '/marketing-investment-contest', data: campaign },
  'root.sellInMay': { url: '/sell-in-may', data: { title: 'sell_in_may', noSEO: true, access: 'user' } },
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
