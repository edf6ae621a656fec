import { hasNotch } from '@/platform/device';
import { isIos } from '@/platform/target';

export const TAB_BAR_ITEM_HEIGHT = 50;
/** Keeps the tabs clear of the home bar of phones without a home button. */
export const tabBarBottomPadding = isIos && hasNotch ? 30 : 0;
/** The room that screens leave free for the tab bar. */
export const tabBarHeight = TAB_BAR_ITEM_HEIGHT + tabBarBottomPadding;
