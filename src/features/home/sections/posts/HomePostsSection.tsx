/*
 * Asks for the newest posts of the group 'all' on mount and draws them from the store, not from
 * the answer to the dispatch. What stands here depends on two things, the stored list and its
 * loading flag: rows, an empty column, or nothing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getPostGroupToParams, loadPosts, usePostsOf } from '@/features/forum/posts';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Box } from '@/ui/classic/Box';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { HomePostItem } from './HomePostItem';

/**
 * Used twice: as the page size of the request, and to cut the stored list, which may hold more
 * than was asked for here.
 */
const COUNT = 6;
const forum = getPostGroupToParams('all');

interface Props {
  /** Of a column that is kept free while the posts are on their way. */
  width?: number;
}

/** What the operator and the community wrote last. When there is nothing to read, nothing stands here. */
export function HomePostsSection({ width }: Props) {
  const dispatch = useDispatch();
  // Before the store knows the group, it counts as loading, so the first render keeps the column
  // free instead of closing it.
  const { posts, loading: isComing } = usePostsOf('all') ?? { posts: [], loading: true };
  // The void matters: React would take a returned value for a clean-up function.
  useEffect(
    () => void dispatch(loadPosts({ group: 'all', initial: true, isMobileHomePageSection: true, perPage: COUNT })),
    [dispatch],
  );
  // The length is asked before the flag, so posts already stored stay on screen during a reload.
  if (!posts.length) return isComing ? <View style={{ width }} /> : null;
  return (
    <View style={{ width }}>
      <Box testID="posts-section" size="md2" noBorder>
        <View style={styles.head}>
          <Icon name="forum-tab" size={24} />
          <VText heading={2} size={18} bold style={styles.title}>
            {translate('forum_news_tab')}
          </VText>
          {isBuilt(forum.type, forum.payload) && (
            <RootLink to={forum} isTarget size={16}>
              {translate('view_all')}
            </RootLink>
          )}
        </View>
        {posts.slice(0, COUNT).map(post => (
          <HomePostItem key={post.id} post={post} />
        ))}
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36, marginBottom: 8 },
  title: { flex: 1 },
});
