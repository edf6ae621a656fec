import { type CSSProperties, Fragment, memo, startTransition, useEffect, useRef, useState } from 'react';
import type { VFlashListProps } from '../base/listProps';

export type { VFlashListProps } from '../base/listProps';

/** More rows are drawn when the end of those before them comes this near, in pixels. */
const AHEAD = 2000;
/** A page of rows is drawn whole, also for who prints it; only of long lists the browser skips what is out of sight. */
const PAGE = 100;

/** A list for long data: it grows as it is read. */
export function VFlashList<Item>({
  data,
  renderItem,
  keyExtractor = atPlace,
  estimatedItemSize = 80,
  initialNumToRender = 12,
  maxToRenderPerBatch = 6,
  testID,
}: VFlashListProps<Item>) {
  const [batches, setBatches] = useState(0);
  const end = useRef<HTMLDivElement>(null);
  const hasMore = initialNumToRender + batches * maxToRenderPerBatch < data.length;
  useEffect(() => {
    if (!hasMore || !end.current) return;
    const watcher = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) startTransition(() => setBatches(batches + 1));
      },
      { root: scrollerOf(end.current), rootMargin: `${AHEAD}px` },
    );
    watcher.observe(end.current);
    return () => watcher.disconnect();
  }, [hasMore, batches]);

  const rows = { data, renderItem, keyExtractor, estimatedItemSize };
  const later = Array.from({ length: batches }, (_, index) => initialNumToRender + index * maxToRenderPerBatch).filter(
    from => from < data.length,
  );
  return (
    <div data-testid={testID} style={list}>
      <Batch {...rows} from={0} size={initialNumToRender} />
      {later.map(from => (
        <Batch key={from} {...rows} from={from} size={maxToRenderPerBatch} />
      ))}
      <div ref={end} />
    </div>
  );
}

const atPlace = (_item: unknown, index: number) => String(index);

interface BatchProps
  extends Required<Pick<VFlashListProps, 'data' | 'renderItem' | 'keyExtractor' | 'estimatedItemSize'>> {
  from: number;
  size: number;
}

/** Rows that came together. Those that come later leave them alone. */
const Batch = memo(function Batch({ data, renderItem, keyExtractor, estimatedItemSize, from, size }: BatchProps) {
  const items = data.slice(from, from + size);
  return (
    <div
      style={
        data.length > PAGE ? { ...skipped, containIntrinsicSize: `auto ${items.length * estimatedItemSize}px` } : {}
      }
    >
      {items.map((item, index) => (
        <Fragment key={keyExtractor(item, from + index)}>{renderItem({ item, index: from + index })}</Fragment>
      ))}
    </div>
  );
});

/** What scrolls the element; nothing when it is the page. */
function scrollerOf(element: HTMLElement) {
  let parent = element.parentElement;
  while (parent && parent !== document.body) {
    if (/auto|scroll/.test(getComputedStyle(parent).overflowY) && parent.scrollHeight > parent.clientHeight)
      return parent;
    parent = parent.parentElement;
  }
  return null;
}

/** In a parent of a certain height the list scrolls by itself; elsewhere the page does. */
const list: CSSProperties = { flexShrink: 1, minHeight: 0, overflowY: 'auto' };

const skipped: CSSProperties = {
  contentVisibility: 'auto',
  overflowClipMargin: 4, // room for the focus ring
};
