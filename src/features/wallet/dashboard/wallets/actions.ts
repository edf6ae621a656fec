import { action } from '@/core/store/action';

/** What somebody wants to see of their wallets. Each changes only what it names. */
export const setHideZeroBalance = action<{ hideZeroBalance: boolean }>('vantorix/SET_HIDE_ZERO_BALANCE');
export const setHideBalance = action<{ hideBalance: boolean }>('vantorix/SET_HIDE_BALANCE');

/** The user has passed the check that comes before the first use of money: the server knows more about them now. */
export const requestAuthReload = action('vantorix/dashboard/wallets/pre-use/REQUEST_AUTH_RELOAD');

/** A screen with all balances opens: until it closes they follow every change. */
export const followBalances = action('vantorix/dashboard/wallets/FOLLOW_BALANCES');
export const unfollowBalances = action('vantorix/dashboard/wallets/UNFOLLOW_BALANCES');
export const balancesMoved = action('vantorix/dashboard/wallets/BALANCES_MOVED');
/** Asks for everything that is worth something; of the wallet that is open also for what moved in it. */
export const reloadBalances = action<{ currency?: string; refreshingScreen?: string } | undefined>(
  'vantorix/dashboard/wallets/RELOAD_BALANCES',
);
