/*
 * Draws one post as a row with its date above its title, and the whole row links to the post's
 * details.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { VText } from '@/ui/kit/VText';
import { getPostDetailsToParams } from '../../posts';
import type { ForumPost } from '../../posts/records';
import { ResultScreenName } from '../records';
import { ResultRow } from '../results/ResultRow';
import { useResultLink } from '../results/useResultLink';

/** A post that was found. */
export function PostItem({ post }: { post: ForumPost }) {
  // The title is put in as plain text, so tags such as <b> are shown as they are written.
  return (
    <ResultRow
      link={useResultLink(ResultScreenName.DISCOVER_SCREEN, getPostDetailsToParams(post))}
      testID="search-result-post-item"
    >
      <View style={styles.words}>
        <VText testID="post-item-published-at" size={12} color="text600">
          {formatDateTime(post.published_at_timestamp)}
        </VText>
        <VText testID="post-item-title" size={14} numberOfLines={2}>
          {post.title}
        </VText>
      </View>
    </ResultRow>
  );
}

/**
 * Takes the width that the arrow leaves, so a long title wraps within it.
 */
const styles = StyleSheet.create({ words: { flex: 1 } });
