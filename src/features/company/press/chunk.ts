/** Cuts a list into pairs; the last one may be alone. */
export const chunk = <Item>(list: Item[] | null): Item[][] =>
  (list ?? []).flatMap((_, index, all) => (index % 2 === 0 ? [all.slice(index, index + 2)] : []));
