import type { RouteAction } from '@/core/location/records';

/** By this the campaign is known wherever it leads. */
export const campaign = {
  utm_source: 'zorv-web',
  utm_medium: '221112_ac',
  utm_campaign: 'Spin-to-win_zorv-web_221112_ac',
};

export const ABOUT_ZORV_EMAIL_PAYLOAD: RouteAction = {
  type: 'root.login',
  payload: { mode: 'forum' },
  query: campaign,
};
