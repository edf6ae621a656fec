/*
 * Draws the like button with its count, and a reply button where the caller passes onReply.
 * Pressing like dispatches the sharing as it is drawn now, and its count matters: the slice adds
 * one to it to work out the new count. The button changes once the store holds the like, not at
 * the press.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { likeSharing } from '../actions';
import type { LaeSharing } from '../records';

interface Props {
  sharing: Omit<LaeSharing, 'children'>;
  /** Answers are not answered themselves. */
  onReply?: () => void;
}

/** A like is given once and stays. */
export function SharingActions({ sharing, onReply }: Props) {
  const dispatch = useDispatch();
  // A missing liked counts as not liked, so the button can then be pressed.
  const { like_counts, liked } = sharing;
  return (
    <View style={styles.row}>
      <Button
        type="text"
        size="extra-small"
        left={<Icon icon={liked ? 'like-active' : 'like'} color={liked ? 'primaryA' : 'text600'} />}
        title={`${like_counts}`}
        titleProps={{ color: 'text600' }}
        accessibilityLabel={`${beforeValue(translate(liked ? 'sharing_liked' : 'sharing_like'))}${like_counts}`}
        onPress={liked ? undefined : () => void dispatch(likeSharing(sharing))}
      />
      {onReply && (
        <Button
          type="text"
          size="extra-small"
          title={translate('sharing_reply')}
          titleProps={{ color: 'text600' }}
          onPress={onReply}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 32 } });
