import { type ComponentType, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Location, PagingMeta, RouteMatch } from '@/core/location/records';
import { useMissedMessages } from '@/core/socket';
import { itemSpacingMap } from '@/ui/base/itemSpacing';
import type { SpacingName } from '@/ui/base/props';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { Loading } from '@/ui/classic/Loading';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { useRouteLocation } from './hooks';
import { PageTurner } from './PageTurner';
import { deleteUrlQuery, updateUrlQuery } from './urlQuery';
import { useMatch } from './useMatch';
import { useOpenPage } from './useOpenPage';

interface Options {
  /** The list stays on the screen while another page of it is on its way. */
  displayWhileLoading?: boolean;
  /** How many page numbers stand around the current one. */
  maxPageSize?: number;
  verticalItemSpacing?: SpacingName;
  /** Notes the filters in the address too, so that a filtered list can be shared. */
  displayUrlQuery?: boolean;
  /** What the address adds to every load, such as a currency. */
  additionalFilterFromMatch?: (match: RouteMatch) => Record<string, unknown>;
}

/** What the list's container provides. */
export interface LoadedList {
  loading?: boolean;
  /** Nothing when the load went well. */
  error?: string | { message?: string } | null;
  meta?: PagingMeta | null;
  filters?: Record<string, unknown>;
  /** Under which name the address holds the page number. Several lists of one page each need their own. */
  pageKey?: string;
  /** The list itself gets it with the open page and filters: `onLoad({})` loads what is on screen anew. */
  onLoad(filter: Record<string, unknown>): void;
}

/** Loads a list when it is shown, and again for another page or filter. The page number stands in the address. */
export const withLoading =
  ({
    displayWhileLoading = false,
    maxPageSize,
    verticalItemSpacing = 'md',
    displayUrlQuery = false,
    additionalFilterFromMatch,
  }: Options = {}) =>
  <Props extends LoadedList>(List: ComponentType<Props>) =>
    function LoadingList(props: Props) {
      const { loading, error, meta, filters, pageKey = 'page', onLoad } = props;
      const location = useRouteLocation();
      const match = useMatch();
      const page = useOpenPage(pageKey);

      // Containers make these objects anew each time they are drawn; only another content is another list.
      const wanted = JSON.stringify({ ...filters, ...additionalFilterFromMatch?.(match) });
      const filter = useMemo(() => JSON.parse(wanted), [wanted]);
      const load = (other?: Record<string, unknown>) => onLoad({ ...filter, page, ...other });
      const loadedFilter = useRef(filter);
      useEffect(() => {
        const isOther = loadedFilter.current !== filter;
        loadedFilter.current = filter;
        // Other filters have other pages: their list begins at the first.
        if (isOther && page > 1) return updateUrlQuery(location, pageKey, 1);
        load();
        if (displayUrlQuery) showFilters(location, filters);
      }, [filter, page]);

      const pageCount = meta?.total_pages ?? 1;
      // An old link can name a page that the list no longer has. Until its answer is there, `meta` is that of another page.
      const isBeyondEnd = !loading && meta?.current_page === page && page > Math.max(pageCount, 1);
      useEffect(() => {
        if (isBeyondEnd) updateUrlQuery(location, pageKey, Math.max(pageCount, 1));
      }, [isBeyondEnd]);

      const top = useRef<View>(null);
      const turn = (next: number) => {
        scrollIntoView(top.current); // the new page is read from its first row
        updateUrlQuery(location, pageKey, next);
      };
      const pages = { page, pageCount, pageKey, onPageChange: turn };
      const message = typeof error === 'string' ? error : error?.message;
      // What failed without a connection comes by itself once there is one again.
      useMissedMessages(() => void (message && load()));
      return (
        <View ref={top} style={{ gap: itemSpacingMap[verticalItemSpacing] }}>
          {message && <LoadFailed isPart={Boolean(meta)} message={message} onReload={() => load()} />}
          {(displayWhileLoading || !loading) && <List {...props} onLoad={load} />}
          {pageCount > 1 && <PageTurner {...pages} displayRange={maxPageSize} />}
          {loading && (
            <View style={styles.above}>
              <Loading />
            </View>
          )}
        </View>
      );
    };

function showFilters(location: Location, filters?: object) {
  const shown = filters && JSON.stringify(filters);
  if (location.query.filters === shown) return;
  if (shown) updateUrlQuery(location, 'filters', shown);
  else deleteUrlQuery(location);
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', zIndex: 1000 },
});
