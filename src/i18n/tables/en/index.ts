/*
 * Puts the English words together: `first` is there at once, and each area of `later` is fetched
 * when it is asked for.
 */
import { core } from './core';
import { navigation } from './navigation';
import { offers } from './offers';
import { ui } from './ui';

/**
 * If two of these tables share a key, the one spread last wins without a word.
 */
export const first = { ...core, ...ui, ...navigation, ...offers };

/**
 * `import()` keeps these texts out of the code that loads first.
 */
export const later = {
  account: async () => (await import('./account')).account,
  policies: async () => (await import('./policies')).policies,
  tradeRoom: async () => (await import('./tradeRoom')).tradeRoom,
  trading: async () => (await import('./trading')).trading,
  wallet: async () => (await import('./wallet')).wallet,
};
