import { type CSSProperties, memo, useMemo } from 'react';
import type { VFlashListProps } from '../base/listProps';
import { useRowsNearReader } from '../base/long-list/useRowsNearReader';
import { COLORS } from '../kit/config/colors';

export type { VFlashListProps } from '../base/listProps';

/** A list for long data: it takes the room of all its rows, and draws those near the reader. */
export function VFlashList<Item>({
  data,
  renderItem,
  keyExtractor = atPlace,
  estimatedItemSize = 80,
  initialNumToRender = 12,
  maxToRenderPerBatch = 6,
  testID,
}: VFlashListProps<Item>) {
  const keys = useMemo(() => data.map(keyExtractor), [data, keyExtractor]);
  const { list, pieces } = useRowsNearReader({ keys, estimatedItemSize, initialNumToRender, maxToRenderPerBatch });
  return (
    <div ref={list} data-testid={testID} style={listStyle}>
      {pieces.map(({ start, isGap, height }) =>
        isGap ? (
          <div key={`gap ${start}`} style={{ ...gapStyle, background: plainRows(estimatedItemSize), height }} />
        ) : (
          <Row
            key={`row ${keys[start]}`}
            item={data[start]}
            index={start}
            renderItem={renderItem as VFlashListProps['renderItem']}
          />
        ),
      )}
    </div>
  );
}

const atPlace = (_item: unknown, index: number) => String(index);

interface RowProps extends Pick<VFlashListProps, 'renderItem'> {
  item: unknown;
  index: number;
}

const Row = memo(({ item, index, renderItem }: RowProps) => <div style={rowStyle}>{renderItem({ item, index })}</div>);

/** In a parent of a certain height the list scrolls by itself; elsewhere the page does. */
const listStyle: CSSProperties = { flexShrink: 1, minHeight: 0, overflowY: 'auto' };

/** The browser need not look into the other rows when one comes or goes. Shadows and focus rings may stand out a little. */
const rowStyle: CSSProperties = { contain: 'content', overflowClipMargin: 8 };

/** Whoever flies over a gap, or is faster than a slow phone, sees that rows belong there: a plain one at each place. */
const plainRows = (height: number) => `
  linear-gradient(transparent 16px, ${COLORS.gray100} 0 28px, transparent 0) 16px 0 / 45% ${height}px repeat-y,
  linear-gradient(${COLORS.white} calc(100% - 8px), transparent 0) 0 0 / 100% ${height}px`;

/** When rows take a gap's place, the browser holds the reader's place by the rows on the screen, not by the gap. */
const gapStyle: CSSProperties = { overflowAnchor: 'none' };
