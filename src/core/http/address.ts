let base = '';

/** Where requests go from now on: the active API domain, with its port. */
export const setApiAddress = (address: string) => {
  base = address.replace(/\/+$/, '');
};
export const getApiAddress = () => base;

/** One part of a path, taken from outside: it can never change which path is asked. */
export const segment = (value: string | number) =>
  // Nothing is named by dots alone, and ".." leads up a path however it is encoded: encoded twice it names nobody.
  encodeURIComponent(value).replace(/^\.+$/, dots => dots.replaceAll('.', '%252E'));

export type Query = Record<string, unknown>;

/** A path with a query record behind it; lists become `name[]=a&name[]=b`, absent values stay out. */
export function withQuery(path: string, query: Query = {}) {
  const pairs = Object.entries(query).flatMap(([name, value]) => {
    if (value === undefined || value === null) return [];
    return Array.isArray(value) ? value.map(one => [`${name}[]`, String(one)]) : [[name, String(value)]];
  });
  if (pairs.length === 0) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${new URLSearchParams(pairs)}`;
}
