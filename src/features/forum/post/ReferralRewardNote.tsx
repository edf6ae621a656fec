/*
 * Shows a message about the referral reward under a post. A reader who is logged in is invited to
 * share, and anyone else gets a sign-in link that passes the post along. The promise and the link
 * to the program follow in both cases.
 */
import { useIsLoggedIn } from '@/core/session';
import { useReferralPromise, useSenderOfAddress } from '@/features/rewards/referral-program';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { logInForPost } from '../comments';
import type { ForumPost } from '../posts/records';

/** Whoever comes by the link that a user shares counts as invited by them. */
export function ReferralRewardNote({ post }: { post: ForumPost }) {
  const isLoggedIn = useIsLoggedIn();
  const promise = useReferralPromise();
  // Called for its effect alone, as nothing is taken from it. Being a hook, it must run on each
  // render, whether or not the reader is logged in.
  useSenderOfAddress();
  return (
    <Message
      message={
        <VText>
          {isLoggedIn ? (
            `${translate('share_post')} ·`
          ) : (
            <>
              <NotScrollTopAnchor fontSize={14} onClick={() => logInForPost(post)}>
                {translate('sign_in')}
              </NotScrollTopAnchor>{' '}
              {translate('get_link_to_share')}
            </>
          )}{' '}
          {promise} <RootLink to={{ type: 'root.referral_program' }}>{translate('learn_more')}</RootLink>
        </VText>
      }
    />
  );
}
