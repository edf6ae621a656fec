import { startTransition, useLayoutEffect, useRef, useState } from 'react';
import { nextRows, type Piece, piecesOf, rowsBetween } from './rows';
import { useHeights } from './useHeights';

/** Up to here a list is drawn whole and stays: who prints the page or searches in it misses none of its rows. */
const PAGE = 100;
/** Of longer lists only the rows that are nearer to the reader than this, in pixels. */
const AHEAD = 2000;
const EVERYWHERE = 1_000_000;

/** In pixels a second. Nobody reads at such speed: rows would come too late, and make the way there stumble. */
const FLYING = 2000;
/** In ms. Speed is told by two looks, the second so soon after the first. */
const SOON = 500;

interface Options {
  /** Of all rows. */
  keys: readonly string[];
  estimatedItemSize: number;
  initialNumToRender: number;
  maxToRenderPerBatch: number;
}

/**
 * Which rows of a list are drawn: a few more between two frames, until the gaps that the others leave are far from the
 * reader. Whoever flies past sees gaps, and rows where they land. `list` is the element that holds the pieces, one child each.
 *
 * The browser says when a gap comes near, wherever the list scrolls and whatever moved it, but only when that changes. So
 * it is asked anew after each drawing, and then answers in any case: a list cannot stop while rows are missing.
 */
export function useRowsNearReader({ keys, estimatedItemSize, initialNumToRender, maxToRenderPerBatch }: Options) {
  const list = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState({ start: 0, end: initialNumToRender });
  const [used, setUsed] = useState<string>();
  const last = useRef({ top: 0, time: Number.NEGATIVE_INFINITY });
  const heights = useHeights(keys, estimatedItemSize);
  const pieces = piecesOf(keys.length, drawn, used === undefined ? -1 : keys.indexOf(used));

  useLayoutEffect(() => {
    const place = list.current;
    if (!place) return;
    const elements = new Map<Node, Piece>(pieces.map((piece, index) => [place.children[index] as Element, piece]));
    const ahead = keys.length > PAGE ? AHEAD : EVERYWHERE;

    const isReading = (top: number, time: number) => {
      const before = last.current;
      last.current = { top, time };
      const passed = time - before.time;
      return passed < SOON && Math.abs(top - before.top) * 1000 < FLYING * passed;
    };

    const look = (answers: IntersectionObserverEntry[]) => {
      for (const [element, { start, isGap }] of elements)
        if (!isGap) heights.note(start, (element as Element).getBoundingClientRect().height);
      const near = answers.find(({ isIntersecting }) => isIntersecting);
      if (!near) return;
      const top = heights.sum(0, elements.get(near.target)?.start ?? 0) - near.boundingClientRect.top;
      if (!isReading(top, near.time)) return watch();
      const rowsWithin = (margin: number) => rowsBetween(heights.all, top - margin, top + window.innerHeight + margin);
      // What is drawn reaches farther than what the browser watches, or it would have nothing new to say.
      const places = { seen: rowsWithin(0), near: rowsWithin(ahead * 1.2) };
      startTransition(() => setDrawn(nextRows(drawn, places, maxToRenderPerBatch)));
    };
    // Where the page itself scrolls, both margins count.
    const margin = `${ahead / 2}px`;
    const watcher = new IntersectionObserver(look, { rootMargin: margin, scrollMargin: margin });
    const watch = () => {
      watcher.disconnect();
      for (const [element, { isGap }] of elements) if (isGap) watcher.observe(element as Element);
    };
    watch();

    // The keyboard's focus must not go away with its row, so the row that was used last stays wherever it is.
    const noteUse = ({ target }: FocusEvent) => {
      for (const [element, { start }] of elements) if (element.contains(target as Node)) setUsed(keys[start]);
    };
    place.addEventListener('focusin', noteUse);
    return () => {
      watcher.disconnect();
      place.removeEventListener('focusin', noteUse);
    };
  }, [keys, drawn, used]);

  return { list, pieces: pieces.map(piece => ({ ...piece, height: heights.sum(piece.start, piece.end) })) };
}
