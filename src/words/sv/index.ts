/*
 * Splits the Swedish text by when it is loaded. Four tables are imported statically and merged
 * into one flat object that is ready as soon as this module is. The others sit behind functions
 * that import their module on demand and resolve to the table inside it, so their text is absent
 * until such a function has been called and awaited.
 */
import { core } from './core';
import { navigation } from './navigation';
import { p2pMarket } from './p2pMarket';
import { ui } from './ui';

/**
 * The spread flattens the tables, so their keys share one namespace. If two tables hold the same
 * key, the later spread wins: p2pMarket would override core.
 */
export const first = { ...core, ...ui, ...navigation, ...p2pMarket };

/**
 * Each path is written out as a literal so that a bundler can see it and split the module off. A
 * repeated call reuses the loaded module and resolves to the same table. A failed import rejects
 * the promise, and nothing here catches it.
 */
export const later = {
  account: async () => (await import('./account')).account,
  buy: async () => (await import('./buy')).buy,
  campaigns: async () => (await import('./campaigns')).campaigns,
  company: async () => (await import('./company')).company,
  coreStatuses: async () => (await import('./coreStatuses')).coreStatuses,
  distributors: async () => (await import('./distributors')).distributors,
  files: async () => (await import('./files')).files,
  forum: async () => (await import('./forum')).forum,
  home: async () => (await import('./home')).home,
  homeLandings: async () => (await import('./homeLandings')).homeLandings,
  invest: async () => (await import('./invest')).invest,
  launchpadMarket: async () => (await import('./launchpadMarket')).launchpadMarket,
  launchpadMining: async () => (await import('./launchpadMining')).launchpadMining,
  launchpadPages: async () => (await import('./launchpadPages')).launchpadPages,
  launchpadProjects: async () => (await import('./launchpadProjects')).launchpadProjects,
  merchant: async () => (await import('./merchant')).merchant,
  missions: async () => (await import('./missions')).missions,
  // The navigation table is already part of first. This one and the three after it are separate
  // modules, and their keys are not in first.
  navigationHeader: async () => (await import('./navigationHeader')).navigationHeader,
  navigationHeads: async () => (await import('./navigationHeads')).navigationHeads,
  navigationMenu: async () => (await import('./navigationMenu')).navigationMenu,
  navigationPhone: async () => (await import('./navigationPhone')).navigationPhone,
  p2pLanding: async () => (await import('./p2pLanding')).p2pLanding,
  p2pOffer: async () => (await import('./p2pOffer')).p2pOffer,
  p2pTradeRoom: async () => (await import('./p2pTradeRoom')).p2pTradeRoom,
  p2pTrading: async () => (await import('./p2pTrading')).p2pTrading,
  policies: async () => (await import('./policies')).policies,
  rewards: async () => (await import('./rewards')).rewards,
  rewardsGifts: async () => (await import('./rewardsGifts')).rewardsGifts,
  swap: async () => (await import('./swap')).swap,
  verification: async () => (await import('./verification')).verification,
  wallet: async () => (await import('./wallet')).wallet,
  walletBanks: async () => (await import('./walletBanks')).walletBanks,
  walletMoney: async () => (await import('./walletMoney')).walletMoney,
};
