/*
 * Draws the large heart as a button with the number of likes as text beside it. It keeps no state:
 * a press dispatches through usePostLike, and the new icon and count come back from the store.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import type { ForumPost } from '../posts/records';
import { usePostLike } from './usePostLike';

/** The heart below a post, with the number of people who like it. */
export function PostLikeButtons({ post }: { post: ForumPost }) {
  // The icon shows what is, the button's label what a press will do: a filled heart is labelled
  // with the words for taking the like back.
  const { isLiked, count, press } = usePostLike(post);
  return (
    <View style={styles.row}>
      <VButton
        testID="post-like-button"
        variant="tertiary"
        outline
        wider
        size="md"
        accessibilityLabel={translate(isLiked ? 'forum_unlike' : 'forum_like')}
        onClick={press}
      >
        <Icon icon={isLiked ? 'like-active' : 'like'} size={24} />
      </VButton>
      <View testID="post-like-count-button">
        <PlainText>{`${beforeValue(translate('likes'))}${count}`}</PlainText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
