import { selectLocation } from '@/core/location';
import { requestUpdateLocation } from '@/core/location/actions';
import type { Location } from '@/core/location/records';
import { dispatchAction, getState } from '@/core/store';

/** Notes a choice of the reader (a page of a list, a filter) in the address of the page that is open, or forgets it. */
export const updateUrlQuery = (location: Location, key: string, value: unknown) =>
  change(location, (search, query) => {
    if (value === undefined) search.delete(key);
    else search.set(key, String(value));
    return { ...query, [key]: value };
  });

/** Forgets the filters. */
export const deleteUrlQuery = (location: Location) =>
  change(location, (search, { filters: _, ...query }) => {
    search.delete('filters');
    return query;
  });

function change(drawn: Location, edit: (search: URLSearchParams, query: Location['query']) => Location['query']) {
  // Two lists of a page can note something at once: the second one adds to what the first one wrote.
  const latest = selectLocation(getState());
  const noted = latest.pathname === drawn.pathname ? latest : drawn;
  const search = new URLSearchParams(noted.search);
  const query = edit(search, noted.query);
  // The rest is the page's own: on the phone a link may have opened it in another market than the one the app is in.
  dispatchAction(requestUpdateLocation({ ...drawn, search: search.toString(), query }));
}
