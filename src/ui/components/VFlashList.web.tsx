import { type CSSProperties, startTransition, useEffect, useRef, useState } from 'react';
import type { VFlashListProps } from '../base/listProps';

export type { VFlashListProps } from '../base/listProps';

/** Rows are drawn when the end of those before them comes this near, in pixels. */
const AHEAD = 1200;

/** A list for long data: it grows as it is read, and the browser skips the rows that are out of sight. */
export function VFlashList<Item>({
  data,
  renderItem,
  keyExtractor = (_item, index) => String(index),
  initialNumToRender = 12,
  maxToRenderPerBatch = 8,
  testID,
}: VFlashListProps<Item>) {
  const [count, setCount] = useState(initialNumToRender);
  const end = useRef<HTMLLIElement>(null);
  const hasMore = count < data.length;
  useEffect(() => {
    if (!hasMore || !end.current) return;
    const watcher = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) startTransition(() => setCount(count + maxToRenderPerBatch));
      },
      { root: scrollerOf(end.current), rootMargin: `${AHEAD}px` },
    );
    watcher.observe(end.current);
    return () => watcher.disconnect();
  }, [hasMore, count, maxToRenderPerBatch]);

  return (
    <ul data-testid={testID} style={list}>
      {data.slice(0, count).map((item, index) => (
        <li key={keyExtractor(item, index)} style={row}>
          {renderItem({ item, index })}
        </li>
      ))}
      <li ref={end} aria-hidden />
    </ul>
  );
}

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

const list: CSSProperties = {
  margin: 0,
  padding: 0,
  listStyle: 'none',
  // In a parent of a certain height the list scrolls by itself; elsewhere the page does.
  flexShrink: 1,
  minHeight: 0,
  overflowY: 'auto',
};
const row: CSSProperties = {
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 72px',
  overflowClipMargin: 4, // room for the focus ring
};
