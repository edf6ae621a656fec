/*
 * Shows a comment icon beside the number it is given. Counting is left to the caller, and a zero
 * is drawn as 0 like other numbers.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';

/** How much the post is talked about. */
export const CommentCount = ({ commentsCount }: { commentsCount: number }) => (
  <View testID="post-comment-title" style={styles.row}>
    <Icon icon="comment" color="secondary" size={20} />
    <PlainText size={16} color="base-light">
      {commentsCount}
    </PlainText>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
