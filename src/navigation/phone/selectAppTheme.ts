import { createSelector } from 'reselect';
import { nativeAppStateSlice } from '@/core/app-state/nativeAppState';
import { selectLastSelectedCoin } from '@/core/last-coin';
import { COLORS_PALETTE } from '@/ui/base/palette';

/** The theme of the navigators, in the colour of the coin that was chosen last. */
export const selectAppTheme = createSelector(
  [state => nativeAppStateSlice.select(state).theme, selectLastSelectedCoin],
  ({ dark, colors }, coin) => {
    const ofCoin = (COLORS_PALETTE as Record<string, string | undefined>)[coin ?? ''];
    return { dark, colors: ofCoin ? { ...colors, primary: ofCoin } : colors };
  },
);
