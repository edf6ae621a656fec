/*
 * Draws one post as a link in two layouts chosen by isFirst: a column with a tall picture and a
 * larger title, or a row with a small picture of fixed width. The first picture is loaded at once,
 * the others lazily.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import type { ForumPost } from '../posts/records';
import { PostLink } from '../posts-list';

/** A post as a picture with its words below it, or beside it when it is not the first. */
export const PostCard = ({ post, isFirst }: { post: ForumPost; isFirst?: boolean }) => (
  <PostLink post={post} style={isFirst ? styles.first : styles.other}>
    <View style={!isFirst && styles.picture}>
      <VImage src={post.cover_image_url} height={isFirst ? 240 : 88} borderRadius={4} lazyload={!isFirst} />
    </View>
    <View style={styles.words}>
      <VText type={isFirst ? 'h3' : 'h6'}>{post.title}</VText>
      <VText type={isFirst ? 'l2' : 'l3'} color="text600" numberOfLines={2}>
        {post.description}
      </VText>
    </View>
  </PostLink>
);

/**
 * In the row the picture keeps its 132, and flexShrink lets the words wrap in what is left instead
 * of running past the edge.
 */
const styles = StyleSheet.create({
  first: { gap: 12 },
  other: { flexDirection: 'row', gap: 16 },
  picture: { width: 132 },
  words: { flexShrink: 1, gap: 4 },
});
