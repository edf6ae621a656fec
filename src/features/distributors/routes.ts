/*
 * Ties the names of the distributor pages to their addresses and to what each page needs, such as
 * a login or a missing footer. Most of it is fixed data; root.mlm alone decides by its parameters,
 * both who may enter and which group opens when the address names none.
 */
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import type { RoutesMap } from '@/core/location/records';

/**
 * The const keeps the type at the literal 'user'; otherwise it would widen to string before the
 * check against RoutesMap.
 */
const forUsers = { access: 'user' } as const;

/** The distributor network: what one learns, earns and writes there. */
export const routes = {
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
      // One address serves open and personal groups: 'profile' and 'credits' ask for a user, while
      // 'learn-and-earn' gives undefined, like a route that names no access.
      access: ({ group }) => (group === 'profile' || group === 'credits' ? 'user' : undefined),
    },
    thunk: (dispatch, getState) => {
      // Without this return, every group would be replaced by learn-and-earn, and the step below,
      // which leads to this same route, would have no end to rely on.
      if (selectLocation(getState()).payload.group) return;
      dispatch(stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } }));
    },
  },
} satisfies RoutesMap;
