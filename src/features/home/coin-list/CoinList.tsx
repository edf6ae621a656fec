import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { isArrayEqual } from '@/core/dates';
import { useSecondDrawing } from '@/ui/base/useSecondDrawing';
import { later } from '@/ui/shared/later';
import { CoinListItem } from './CoinListItem';
import { ROW_HEIGHT } from './columns';
import { FIRST_COIN_NUMBER, SLICED_COIN_NUMBER } from './limits';
import type { CoinPriceRow } from './records';

// Nobody sees more at first, and what draws long lists well is more code than all the rest.
const OtherRows = later(async () => (await import('./OtherRows')).OtherRows, null);

interface Props {
  coins?: CoinPriceRow[];
  /** Chooses a coin. Without it a press leads to the swap. */
  onItemClick?(coin: string): void;
  forLandingPage?: boolean;
}

/** Coins with their prices, in the given order. Each row reads the currency itself. */
export const CoinList = memo(
  ({ coins, onItemClick, forLandingPage }: Props) => {
    const drawRow = useCallback(
      (row: CoinPriceRow) => (
        <CoinListItem key={row.coin} {...row} onClick={onItemClick} forLandingPage={forLandingPage} />
      ),
      [onItemClick, forLandingPage],
    );
    const isDrawnWhole = useSecondDrawing();
    if (!coins) return null;
    const others = coins.slice(SLICED_COIN_NUMBER);
    return (
      <View testID="coin-list">
        {coins
          .slice(0, SLICED_COIN_NUMBER)
          .map((row, place) =>
            place < FIRST_COIN_NUMBER || isDrawnWhole ? (
              drawRow(row)
            ) : (
              <View key={row.coin} style={{ height: ROW_HEIGHT }} />
            ),
          )}
        {others.length > 0 && <OtherRows coins={others} drawRow={drawRow} />}
      </View>
    );
  },
  // Whoever draws the list may hand in a new `onItemClick` each time: every one of them does the same.
  (before, now) => isArrayEqual(before.coins, now.coins),
);
CoinList.displayName = 'CoinList';
