import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagingMeta } from '@/core/location/records';
import { Loading } from '../classic/Loading';
import { VButton } from '../classic/VButton';
import { LoadFailed } from './states/LoadFailed';

/** What the container of a list that grows provides: it adds each page to those before. */
export interface GrowingList {
  /** Of the last page that came. */
  meta?: PagingMeta | null;
  loading?: boolean;
  error?: string | null;
  /** What the button says. */
  loadMoreText: string;
  onLoad(request: { page: number }): void;
}

/** Loads the first page of a list when it is shown, and each further one when the reader asks for it. */
export const withLoadMore =
  ({ testID }: { testID?: string } = {}) =>
  <Props extends GrowingList>(List: ComponentType<Props>) =>
    function GrowingListView(props: Props) {
      const { meta, loading, error, loadMoreText, onLoad } = props;
      const loadFirst = () => onLoad({ page: 1 });
      useEffect(loadFirst, []);

      if (loading && !meta) return <Loading />;
      const next = nextPage(meta);
      return (
        <View style={styles.list}>
          <List {...props} />
          {/* A further page that failed is asked for again with the same button. */}
          {error && <LoadFailed isPart message={error} onReload={next ? undefined : loadFirst} />}
          {next && (
            <View style={styles.more}>
              <VButton outline testID={testID} loading={loading} onClick={() => onLoad({ page: next })}>
                {loadMoreText}
              </VButton>
            </View>
          )}
        </View>
      );
    };

/** Some lists name their next page, others only say how many there are. */
function nextPage(meta?: PagingMeta | null) {
  if (!meta) return;
  const { current_page = 1, total_pages = 1, next_page = current_page < total_pages ? current_page + 1 : null } = meta;
  return next_page ?? undefined;
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  more: { alignItems: 'center' },
});
