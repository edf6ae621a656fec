/*
 * Shows the first posts of the forum search, with a skeleton while they load and a way to retry
 * after a failure. The button leads to the same search page with the text in its query, where
 * viewMoreResults asks for the posts alone.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { PostListView } from '../posts/PostListView';
import { useForumResults } from '../posts/useForumResults';
import { ResultsSection } from './ResultsSection';

/**
 * The button needs more than this: five posts show without it, six show five and the button.
 */
const SHOWN = 5;

/** Posts with the text in their title, and the way to all of them. */
export function ForumResults() {
  const stateGo = useStateGo();
  const { searchStr, posts, loading, error, loadPosts } = useForumResults();
  return (
    <ResultsSection
      title={translate('forum')}
      showViewMore={!loading && posts.length > SHOWN}
      viewMore={translate('show_more')}
      onToggleViewMore={() =>
        stateGo({ type: 'root.globalSearch', payload: { viewMoreResults: 'post' }, query: { query: searchStr } })
      }
    >
      {loading && <Skeleton rows={3} rowHeight={60} />}
      {error && <LoadFailed isPart message={error} onReload={() => loadPosts({})} />}
      {!loading && <PostListView posts={posts.slice(0, SHOWN)} />}
    </ResultsSection>
  );
}
