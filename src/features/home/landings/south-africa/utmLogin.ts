/*
 * Gives the calls to action on the South African landing their routes and campaign tags.
 */
import type { LandingTargets } from '../market/records';

/**
 * Here utm_source names the spot, while medium and campaign stay fixed. SupportView uses it too,
 * to tag its learning link.
 */
export const campaign = (utm_source: string) => ({
  utm_source,
  utm_medium: '230505_za',
  utm_campaign: 'za-lp_230505_za',
});

export const utmLogin: LandingTargets = {
  heroBanner: { type: 'root.login', query: campaign('lp') },
  uspSection: { type: 'root.login', query: campaign('lp') },
  swap: {
    type: 'root.swapForm',
    payload: { mode: 'swap', currency: 'zar', destinationCurrency: 'btc' },
    query: campaign('lp-swap'),
  },
  buyBTC: { type: 'root.landing', payload: { mode: 'btc', type: 'buy' }, query: campaign('lp-p2p') },
  lastSection: { type: 'root.login', query: campaign('lp-bottom') },
};
