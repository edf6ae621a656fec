/*
 * Shows the searched text in a heading and below it the posts, with useForumResults giving both
 * the state of the search and the way to load a page.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { PostListView } from './PostListView';
import { useForumResults } from './useForumResults';

const Posts = withLoading({ displayWhileLoading: false })(
  ({ posts }: LoadedList & Parameters<typeof PostListView>[0]) => <PostListView posts={posts} />,
);

/** Every post that was found, page by page. */
export function AllPostsListing() {
  // The rest carries posts, loading, error and meta to the wrapper, while PostListView gets only
  // the posts.
  const { searchStr, loadPosts, ...found } = useForumResults();
  return (
    <View style={styles.list}>
      <VText heading={2} type="l1" bold>
        {`${beforeValue(translate('posts_have_title_of'))}"${searchStr}"`}
      </VText>
      <Posts {...found} filters={{ searchStr }} onLoad={loadPosts} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
