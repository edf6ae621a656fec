declare global {
  /** Tests set it to know what comes out of a shuffle. */
  var shuffleArrayMockResult: unknown[] | undefined;
}

/** The same elements in random order. */
export function shuffleArray<Item>(list: readonly Item[]): Item[] {
  if (globalThis.shuffleArrayMockResult) return globalThis.shuffleArrayMockResult as Item[];
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other] as Item, shuffled[last] as Item];
  }
  return shuffled;
}

/** A record of its own: what is changed in the old page does not change in the new one. */
const copyOf = <Item>(record: Item): Item => JSON.parse(JSON.stringify(record));

/**
 * The first page of a list after one of its records changed or came into being. A new one comes first; the last one
 * then leaves a page that is full. Callers that do not say what full is have pages that always are.
 */
export function updatePaginationDataWithNewObject<Item extends object>(
  list: readonly Item[] | null | undefined,
  item: Item,
  same: (one: Item, other: Item) => boolean = (one, other) => 'id' in one && 'id' in other && one.id === other.id,
  pageSize = list?.length ?? 0,
): Item[] {
  if (!list?.length) return [item];
  const updated = list.map(one => (same(one, item) ? item : copyOf(one)));
  return updated.includes(item) ? updated : [item, ...updated].slice(0, pageSize);
}

/** Whether both lists hold the very same elements in the same order. */
export function isArrayEqual(a: readonly unknown[] | null | undefined, b: readonly unknown[] | null | undefined) {
  if (!a || !b) return !a && !b;
  return a.length === b.length && a.every((one, at) => one === b[at]);
}

/** One page of a list that is here as a whole. Pages count from 1. */
export const paginateArray = <Item>(list: readonly Item[], page: number, size: number) =>
  page < 1 ? [] : list.slice((page - 1) * size, page * size);
