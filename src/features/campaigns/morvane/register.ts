import type { RouteAction } from '@/core/location/records';

/** The login page, as the campaign leads to it. */
export const ABOUT_ZORV_EMAIL_PAYLOAD: RouteAction = {
  type: 'root.login',
  payload: { mode: 'forum' },
  query: {
    utm_source: 'zorv-web',
    utm_medium: '221031_ac',
    utm_campaign: 'morvane-landingpage_zorv-web_221031_ac',
  },
};
