import { requestUpdateLocation } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { dispatchAction } from '@/core/store';

/** Notes a choice of the reader (a page of a list, a filter) in the address of the page that is open. */
export function updateUrlQuery(location: Location, key: string, value: unknown) {
  const search = new URLSearchParams(location.search);
  search.set(key, String(value));
  change(location, search, { ...location.query, [key]: value });
}

/** Forgets the filters. */
export function deleteUrlQuery(location: Location) {
  const search = new URLSearchParams(location.search);
  search.delete('filters');
  const { filters: _, ...query } = location.query;
  change(location, search, query);
}

const change = (location: Location, search: URLSearchParams, query: Location['query']) =>
  dispatchAction(requestUpdateLocation({ ...location, search: search.toString(), query }));
