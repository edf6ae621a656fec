/** Neighbouring rows of a list: from `start` up to `end`, which is not one of them. */
export interface Rows {
  start: number;
  end: number;
}

/** The rows that lie between two heights, both counted from the beginning of the list. */
export function rowsBetween(heights: readonly number[], top: number, bottom: number): Rows {
  let start = 0;
  let end = 0;
  let y = 0;
  for (const height of heights) {
    if (y >= bottom) break;
    y += height;
    end += 1;
    if (y <= top) start = end;
  }
  return { start, end };
}

interface Places {
  /** On the screen. */
  seen: Rows;
  /** To be drawn before somebody sees them; all others are taken away. */
  near: Rows;
}

/** What is drawn next: a few rows more, where the reader misses them first. */
export function nextRows({ start, end }: Rows, { seen, near }: Places, step: number): Rows {
  const hasJumped = end < seen.start || start > seen.end;
  if (hasJumped) return { start: seen.start, end: Math.min(seen.start + step, near.end) };
  const growsUp = start > near.start && (end >= near.end || (end >= seen.end && start > seen.start));
  return growsUp
    ? { start: Math.max(start - step, near.start), end: Math.min(end, near.end) }
    : { start: Math.max(start, near.start), end: Math.max(end, Math.min(end + step, near.end)) };
}

/** A drawn row, or a gap: the place of rows that are not drawn. */
export interface Piece extends Rows {
  isGap: boolean;
}

/** A whole list: its drawn rows, one more that stays wherever it is, and the gaps between them. */
export function piecesOf(count: number, drawn: Rows, staying: number): Piece[] {
  const pieces: Piece[] = [];
  for (let row = 0; row < count; row += 1) {
    const isGap = row !== staying && (row < drawn.start || row >= drawn.end);
    const last = pieces.at(-1);
    if (isGap && last?.isGap) last.end = row + 1;
    else pieces.push({ start: row, end: row + 1, isGap });
  }
  return pieces;
}
