/*
 * A heading with the number of comments, and a login link for strangers. The number comes from
 * outside; the post is needed only for the login, which is told where the reader came from.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { beforeValue, translate } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { VText } from '@/ui/kit/VText';
import type { ForumPost } from '../posts/records';
import { logInForPost } from './logInForPost';

/** How many comments there are, and for strangers the way to write one. */
export function CommentsSummary({ post, commentsCount }: { post: ForumPost; commentsCount: number }) {
  // The exact opposite of the condition for the form in CommentsSection, so either the link or the
  // form is shown, not both. If one changes, the other has to follow.
  const isStranger = !useCurrentUser()?.username;
  return (
    <Box testID="comments-summary" size="sm" variant="gray-lighter" noBorder>
      <View style={styles.row}>
        <VText heading={2} type="l3" bold transform="uppercase">
          {`${beforeValue(translate('comments'))}${commentsCount}`}
        </VText>
        {isStranger && (
          <NotScrollTopAnchor testID="login-link" fontSize={14} onClick={() => logInForPost(post)}>
            {translate('login_to_comment')}
          </NotScrollTopAnchor>
        )}
      </View>
    </Box>
  );
}

/**
 * On a narrow screen the link wraps below the heading instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
