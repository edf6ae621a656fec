/*
 * Shows one comment with its actions, and below it the answers this reader may see. The answer
 * button opens a form with the comment as parent, or leads a stranger to the login. Answers are
 * drawn from the same two parts but get no onReply, so threads are one level deep.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isShownTo } from '@/core/discussions';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Answers } from '@/ui/shared/discussion/Answers';
import type { ForumPost } from '../posts/records';
import { CommentActions } from './CommentActions';
import { CommentForm } from './CommentForm';
import { CommentWords } from './CommentWords';
import { logInForPost } from './logInForPost';
import type { HeldComment } from './slice';

interface Props {
  comment: HeldComment;
  post: ForumPost;
}

/** A comment, the answers to it, and the place to write one. */
export function CommentItem({ comment, post }: Props) {
  const reader = useCurrentUser()?.username;
  const [showReplyInput, setShowReplyInput] = useState(false);
  // The wish to answer outlives the logout, and only the form goes. If somebody logs in while the
  // comment is still on the screen, the form is back.
  const isAnswering = showReplyInput && Boolean(reader); // somebody may log out in another tab
  const { replies, replyIds } = comment.children;
  // replyIds gives the order, and an id without a held answer drops out: with ids 7 and 9 and only
  // 7 held, one answer is left. The filter then takes out what this reader may not see.
  const shown = replyIds.flatMap(id => replies[id] ?? []).filter(isShownTo(reader));
  // A second press closes the form again, and with it goes the unfinished text.
  const reply = () => (reader ? setShowReplyInput(!showReplyInput) : logInForPost(post));
  return (
    <View style={styles.thread}>
      <CommentWords comment={comment} />
      <CommentActions comment={comment} post={post} onReply={reply} />
      {(shown.length > 0 || isAnswering) && (
        <Answers>
          {shown.map(answer => (
            <View key={answer.id}>
              <CommentWords comment={answer} />
              <CommentActions comment={answer} post={post} />
            </View>
          ))}
          {isAnswering && (
            <CommentForm
              label={translate('comment_answer_to', { username: comment.author.username })}
              target={{ post_id: post.id, parent_id: comment.id }}
            />
          )}
        </Answers>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ thread: { gap: 4 } });
