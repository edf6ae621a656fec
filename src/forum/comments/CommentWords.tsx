/*
 * Draws one comment or one answer, with the avatar on the left and the name, age and text in a
 * column beside it. The prop type leaves out `children`, so a held comment, which keeps its
 * answers by id, fits as well as a plain answer does. Nesting is therefore up to whoever renders
 * this.
 */
import { StyleSheet, View } from 'react-native';
import { timeAgo } from '@/core/dates';
import { translate } from '@/i18n';
import { Avatar } from '@/ui/kit/Avatar';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { PostComment } from './records';

/** Who said what. It is a text and nothing else, whatever was typed. */
export function CommentWords({ comment }: { comment: Omit<PostComment, 'children'> }) {
  // Only 'pending' adds a note below the text; any other status is drawn without one, so hiding a
  // comment has to happen before it gets here.
  const { author, status, content, created_at_timestamp } = comment;
  const { username } = author;
  return (
    <View style={styles.comment}>
      <Avatar name={username} />
      <View style={styles.words}>
        <View style={styles.head}>
          <RootLink variant="base" to={{ type: 'root.profile', payload: { username } }}>
            <VText bold>{username}</VText>
          </RootLink>
          <VText type="l5" color="text500">
            {timeAgo(created_at_timestamp)}
          </VText>
        </View>
        <VText type="l2">{content}</VText>
        {status === 'pending' && (
          <VText type="l5" color="text500">
            {translate('comment_pending')}
          </VText>
        )}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the words the width that the avatar leaves, so long text wraps inside the
 * column. The head wraps too, which moves the age below a long name.
 */
const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
});
