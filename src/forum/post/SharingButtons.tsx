/*
 * Builds one absolute address for the post and gives it to both share buttons. It goes from the
 * post to its route, from the route to a path, and from there to the site's address with that path
 * behind it.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { buildLocation, makeRouteAction } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { ShareSocial } from '@/ui/shared/ShareSocial';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';
import { siteAddress } from './siteAddress';

/** Lets the reader show the post to others; the link says who has sent them. */
export function SharingButtons({ post }: { post: ForumPost }) {
  const { type, payload } = getPostDetailsToParams(post);
  // Undefined for a guest and for a user without a default referral link; both share the bare
  // address.
  const code = useCurrentUser()?.default_referral_link?.code;
  // `makeRouteAction` expects the parameters as `toParams`, hence the change of name. Only the
  // path is taken from the location.
  const address = siteAddress() + buildLocation(makeRouteAction({ type, toParams: payload })).pathname;
  // Encoded so that the code stays a single query value: "a&b" becomes "?ref=a%26b".
  const url = code ? `${address}?ref=${encodeURIComponent(code)}` : address;
  return (
    <View style={styles.row}>
      <VText bold>{translate('share_post')}</VText>
      <ShareSocial network="facebook" title={post.title} url={url} size="lg" />
      <ShareSocial network="twitter" title={post.title} url={url} size="lg" />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
