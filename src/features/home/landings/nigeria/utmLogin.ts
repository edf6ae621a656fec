/*
 * Gives the calls to action on the Nigerian landing their routes and campaign tags. Source and
 * medium stay fixed while utm_campaign names the spot, so a press on the hero banner arrives as
 * 'ng-lp-hero-banner'.
 */
import type { LandingTargets } from '../market/records';

const campaign = (utm_campaign: string) => ({ utm_source: 'fbads', utm_medium: '230417_ac', utm_campaign });

export const utmLogin: LandingTargets = {
  heroBanner: { type: 'root.login', query: campaign('ng-lp-hero-banner') },
  uspSection: { type: 'root.login', query: campaign('ng-lp-usp-section') },
  swap: {
    type: 'root.swapForm',
    payload: { mode: 'swap', currency: 'ngn', destinationCurrency: 'btc' },
    query: campaign('ng-lp-swap'),
  },
  buyBTC: { type: 'root.landing', payload: { mode: 'btc', type: 'buy' }, query: campaign('ng-lp-buybtc') },
  lastSection: { type: 'root.login', query: campaign('ng-lp-last-section') },
};
