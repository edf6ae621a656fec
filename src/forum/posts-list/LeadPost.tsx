/*
 * Draws a post across the full width of its list. Cover, title and up to three lines of the
 * description share one link, so a press on any of them opens the post; author details and counts
 * stand outside that link. The cover shows unless `hasCover` is false, and `hideMeta` drops only
 * the details, never the counts.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/ui/atoms/Hr';
import { VImage } from '@/ui/components/VImage';
import { VText } from '@/ui/kit/VText';
import { PostCounts } from './PostCounts';
import { PostLink } from './PostLink';
import { PostMeta } from './PostMeta';
import type { PostItemProps } from './records';

/** The first post of a list, large enough to begin reading. */
export const LeadPost = ({ post, hideMeta, hasCover = true }: PostItemProps & { hasCover?: boolean }) => (
  <View testID={`post-item post-item-${post.id}`} style={styles.post}>
    <PostLink post={post} style={styles.link}>
      {hasCover && <VImage src={post.cover_image_url} height={200} borderRadius={4} />}
      <VText type="h3">{post.title}</VText>
      <VText type="l2" color="text600" numberOfLines={3}>
        {post.description}
      </VText>
    </PostLink>
    {!hideMeta && <PostMeta post={post} />}
    <PostCounts post={post} />
    <Hr size="sm" />
  </View>
);

/**
 * The link needs a gap of its own, because the outer one spaces only the direct children of the
 * post.
 */
const styles = StyleSheet.create({ post: { width: '100%', gap: 12 }, link: { gap: 8 } });
