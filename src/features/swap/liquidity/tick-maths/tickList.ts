/** Ticks at which positions begin or end, in order and each once. There is at least one. */
export type TickList<Entry extends { index: number } = { index: number }> = Entry[];

const first = <Entry extends { index: number }>(ticks: TickList<Entry>) => ticks[0] as Entry;
const last = <Entry extends { index: number }>(ticks: TickList<Entry>) => ticks.at(-1) as Entry;

export const isBelowSmallest = (ticks: TickList, tick: number) => tick < first(ticks).index;
export const isAtOrAboveLargest = (ticks: TickList, tick: number) => tick >= last(ticks).index;

/** The place of the last entry that is not above the tick. */
export function binarySearch(ticks: TickList, tick: number) {
  if (isBelowSmallest(ticks, tick)) throw new Error('BELOW_SMALLEST');
  let low = 0;
  let high = ticks.length - 1;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((ticks[middle] as { index: number }).index <= tick) low = middle;
    else high = middle - 1;
  }
  return low;
}

/** The next entry from a tick on: downwards with the tick's own one (`lte`), else upwards without it. */
export function nextInitializedTick<Entry extends { index: number }>(
  ticks: TickList<Entry>,
  tick: number,
  lte: boolean,
): Entry {
  if (lte) return ticks[binarySearch(ticks, tick)] as Entry;
  if (isAtOrAboveLargest(ticks, tick)) throw new Error('AT_OR_ABOVE_LARGEST');
  return isBelowSmallest(ticks, tick) ? first(ticks) : (ticks[binarySearch(ticks, tick) + 1] as Entry);
}

/** The same, but no further than the 256 ticks that a pool keeps in one word; with whether there is an entry. */
export function nextInitializedTickWithinOneWord(
  ticks: TickList,
  tick: number,
  lte: boolean,
  tickSpacing: number,
): [number, boolean] {
  const compressed = Math.floor(tick / tickSpacing);
  if (lte) {
    const minimum = ((compressed >> 8) << 8) * tickSpacing;
    if (isBelowSmallest(ticks, tick)) return [minimum, false];
    const { index } = nextInitializedTick(ticks, tick, true);
    return [Math.max(minimum, index), index >= minimum];
  }
  const maximum = (((((compressed + 1) >> 8) + 1) << 8) - 1) * tickSpacing;
  if (isAtOrAboveLargest(ticks, tick)) return [maximum, false];
  const { index } = nextInitializedTick(ticks, tick, false);
  return [Math.min(maximum, index), index <= maximum];
}
