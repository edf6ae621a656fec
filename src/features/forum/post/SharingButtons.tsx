/*
 * Builds the full address of a post and hands it to the share buttons, with the reader's referral
 * code when there is one.
 */
import { siteAddress } from '@/core/env/siteAddress';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { buildLocation, makeRouteAction } from '@/navigation';
import { ShareButtons } from '@/ui/shared/ShareButtons';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';

/** Lets the reader show the post to others; the link says who has sent them. */
export function SharingButtons({ post }: { post: ForumPost }) {
  const { type, payload } = getPostDetailsToParams(post);
  const code = useCurrentUser()?.default_referral_link?.code;
  const address = siteAddress() + buildLocation(makeRouteAction({ type, toParams: payload })).pathname;
  // Only the pathname was taken above, so the query can start with "?". Encoding keeps the code in
  // one piece: "a&b" becomes "?ref=a%26b".
  const url = code ? `${address}?ref=${encodeURIComponent(code)}` : address;
  return <ShareButtons label={translate('share_post')} title={post.title} url={url} />;
}
