/*
 * Maps the names of the market's routes to their URL patterns and to the data of each page, such
 * as its access, title and layout flags. Shared sets of data are spread first, so an entry's own
 * keys come after them and win. The pattern /trades/:ref also fits /trades/create, which stands
 * before it; keep the narrower one first. The satisfies at the end checks the map but keeps its
 * exact keys for whoever imports it.
 */
import { isPublishedFeature } from '@/core/env';
import { stateGo } from '@/core/location/actions';
import type { RoutesMap } from '@/core/location/records';
import { selectCurrentUser } from '@/core/session';
import { USERNAME } from '@/core/session/access';
import { isWeb } from '@/platform/target';

/**
 * Without as const the value would widen to string, and satisfies would then check that wider type
 * against RoutesMap.
 */
const forUsers = { access: 'user' } as const;
/**
 * Shared by the profile and its redirect. The profile adds noTitle as a function of the user, so
 * the title is left out only on the web and with the feature published for that user.
 */
const profile = { title: 'main_title_profile', noSEO: true } as const;
const trade = { access: 'user', backgroundColor: 'violet50', noTitle: true } as const;
/**
 * Says nothing about access: the routes to edit and to proceed add it themselves, and
 * root.offerCreate has none.
 */
const form = { isCompact: true } as const;
const crossCountry = { access: 'user', noTitle: true } as const;

/** The market between people: offers, trades and traders. */
export const firstRoutes = {
  'root.offerDetails': { url: '/offers/:id(\\d+)-:canonical', data: { title: '', dynamicMetaImage: true } },
  'root.offerEdit': {
    url: '/offers/:id(\\d+)/edit',
    data: { ...form, access: 'user', title: 'offer_edit_offer', mode: 'edit' },
  },
  'root.offerCreate': {
    url: '/offers/create/:type(buy|sell)?',
    data: { ...form, title: 'offer_create_new_offer', mode: 'create' },
  },
  'root.offerCreateProceed': {
    url: '/offers/create-proceed',
    data: { ...form, access: 'user', title: 'offer_create_new_offer', noSEO: true, leadsOn: true },
  },
  'root.tradeCreate': { url: '/trades/create', data: { ...trade, title: 'create_trade_title', noSEO: true } },
  'root.trade': { url: '/trades/:ref', data: { ...trade, title: 'main_title_trade' } },
  /** What the two people of a trade write to each other, where there is no room for it beside the trade. */
  'root.tradeChat': {
    url: '/trades/:tradeRef/chat',
    data: { ...trade, title: 'chat', noSEO: true, noFooter: true, noFooterMargin: true },
  },
  'root.dashboard.escrow.trades': { url: '/dashboard/escrow/trades/:tradeStatus(\\w+)?', data: forUsers },
  'root.dashboard.escrow.offers': { url: '/dashboard/escrow/offers', data: forUsers },
  'root.dashboard.escrow.following_trades': { url: '/dashboard/escrow/following-trades', data: forUsers },
  'root.crossCountryTradeRequestStatus': { url: '/cross-country-trade-request-status', data: crossCountry },
  'root.createCrossCountryTradeRequest': { url: '/create-cross-country-trade-request', data: crossCountry },
  'root.liveChat': {
    url: `/live-chat/:receiverUsername(${USERNAME})`,
    data: { access: 'user', title: 'chat', noSEO: true, noTitle: true, noFooter: true, noFooterMargin: true },
  },
  'root.profile': {
    url: `/profile/:username(${USERNAME})`,
    data: { ...profile, noTitle: user => isWeb && isPublishedFeature('p2p_offer_list_v2_1', user) },
  },
  'root.profile.redirect': {
    url: '/profile',
    data: profile,
    component: null,
    // The bare /profile names nobody and has no component, so the name is read from the session
    // and the user is sent on: for minhanh it leads to /profile/minhanh.
    thunk: (dispatch, getState) => {
      const username = selectCurrentUser(getState())?.username;
      dispatch(stateGo({ type: 'root.profile', payload: { username } }));
    },
  },
} satisfies RoutesMap;
