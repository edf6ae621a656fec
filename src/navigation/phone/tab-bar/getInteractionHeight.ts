import { TAB_BAR_ITEM_HEIGHT } from './tabBarHeight';

export const ENTRIES_IN_A_ROW = 4;
export const ROW_HEIGHT = 80;
/** The panel goes on below its entries, so that nothing shines through where the bar ends. */
export const WHITE_TAIL_H = 30;

/** How high the panel above the tabs is, with so many entries. */
export const getInteractionHeight = (count = 0) =>
  ROW_HEIGHT * Math.ceil(count / ENTRIES_IN_A_ROW) + TAB_BAR_ITEM_HEIGHT + WHITE_TAIL_H;
