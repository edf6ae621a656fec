/*
 * Draws the signed-in user's name in bold as a link to their profile.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

/** Who is signed in. */
export function ProfileNavItem({ onClick }: EntryProps) {
  // Without a user this is undefined, and then so are both the row's text and the username in the
  // payload.
  const username = useCurrentUser()?.username;
  return (
    <PageNavItem
      icon="profile-v3"
      text={username}
      textProps={{ bold: true }}
      extra={<PlainText color="primaryA">{translate('view_profile')}</PlainText>}
      to={{ type: 'root.profile', payload: { username } }}
      onClick={onClick}
    />
  );
}
