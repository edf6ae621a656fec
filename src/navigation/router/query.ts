import { withQuery } from '@/core/http/address';

/** A query record as address text, without the "?". */
export const queryText = (query: Record<string, unknown>) => withQuery('', query).slice(1);

/** The other way round: `name[]=a&name[]=b` becomes a list. */
export function parseQuery(text: string) {
  const query = new Map<string, string | string[]>();
  for (const [name, value] of new URLSearchParams(text)) {
    const list = /^(.+)\[\]$/.exec(name)?.[1];
    if (list) query.set(list, [query.get(list) ?? [], value].flat());
    else query.set(name, value);
  }
  return Object.fromEntries(query);
}
