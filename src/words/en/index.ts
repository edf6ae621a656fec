/*
 * Splits the English words by when they load. The four groups imported here are ready as soon as
 * this module is, while each function in the second table imports its group when called. Such a
 * function unwraps the module and resolves to the word object itself, so its caller never handles
 * the module.
 */
import { core } from './core';
import { navigation } from './navigation';
import { offers } from './offers';
import { ui } from './ui';

/**
 * A key found in two of these groups takes its value from the one spread last, so offers wins over
 * core without an error.
 */
export const first = { ...core, ...ui, ...navigation, ...offers };

/**
 * Calling a loader again is cheap, as the module system keeps what it has imported. A failed
 * import rejects the promise, which the caller has to handle.
 */
export const later = {
  account: async () => (await import('./account')).account,
  artuvo: async () => (await import('./artuvo')).artuvo,
  banking: async () => (await import('./banking')).banking,
  campaigns: async () => (await import('./campaigns')).campaigns,
  community: async () => (await import('./community')).community,
  company: async () => (await import('./company')).company,
  distributors: async () => (await import('./distributors')).distributors,
  fiatWallet: async () => (await import('./fiatWallet')).fiatWallet,
  forum: async () => (await import('./forum')).forum,
  header: async () => (await import('./header')).header,
  heads: async () => (await import('./heads')).heads,
  home: async () => (await import('./home')).home,
  identity: async () => (await import('./identity')).identity,
  invest: async () => (await import('./invest')).invest,
  landing: async () => (await import('./landing')).landing,
  landings: async () => (await import('./landings')).landings,
  menu: async () => (await import('./menu')).menu,
  merchant: async () => (await import('./merchant')).merchant,
  mining: async () => (await import('./mining')).mining,
  missions: async () => (await import('./missions')).missions,
  nft: async () => (await import('./nft')).nft,
  nftProjects: async () => (await import('./nftProjects')).nftProjects,
  offerPage: async () => (await import('./offerPage')).offerPage,
  phone: async () => (await import('./phone')).phone,
  policies: async () => (await import('./policies')).policies,
  rewards: async () => (await import('./rewards')).rewards,
  statuses: async () => (await import('./statuses')).statuses,
  swap: async () => (await import('./swap')).swap,
  tradeRoom: async () => (await import('./tradeRoom')).tradeRoom,
  trading: async () => (await import('./trading')).trading,
  wallet: async () => (await import('./wallet')).wallet,
};
