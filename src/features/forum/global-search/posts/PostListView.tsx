/*
 * Draws the posts in the order given, keyed by id, so ids must not repeat within one list.
 */
import { StyleSheet, View } from 'react-native';
import type { ForumPost } from '../../posts/records';
import { PostItem } from './PostItem';

export const PostListView = ({ posts }: { posts: ForumPost[] }) => (
  <View style={styles.list}>
    {posts.map(post => (
      <PostItem key={post.id} post={post} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 4 } });
