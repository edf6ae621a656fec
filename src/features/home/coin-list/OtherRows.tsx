import { type ReactElement, useCallback, useMemo } from 'react';
import { Rows } from '@/features/p2p/offers/offers-list';
import { ROW_HEIGHT } from './columns';
import type { CoinPriceRow } from './records';

interface Props {
  coins: CoinPriceRow[];
  drawRow(row: CoinPriceRow): ReactElement;
}

/** The rest of a long list: in a browser only what is near the reader. */
export function OtherRows({ coins, drawRow }: Props) {
  const byCode = useMemo(() => new Map(coins.map(row => [row.coin, row])), [coins]);
  const renderRow = useCallback(
    ({ item }: { item: string }) => drawRow(byCode.get(item) as CoinPriceRow),
    [byCode, drawRow],
  );
  return <Rows ids={useMemo(() => [...byCode.keys()], [byCode])} rowHeight={ROW_HEIGHT} renderRow={renderRow} />;
}
