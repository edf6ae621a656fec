/*
 * Draws the name of an offer's owner beside the icon that statusOf picks, all of it inside
 * ToProfile, which gets the same props. The verified icon is up to the caller: without
 * needShowKycIcon it stays away.
 */
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { Icon } from '@/ui/classic/Icon';
import { IconWithText } from '@/ui/classic/IconWithText';
import { statusOf, ToProfile, type UsernameBadgeProps } from './ToProfile';

/** Who published an offer. */
export const UsernameBadge = withComponentMemo((props: UsernameBadgeProps) => {
  const { offer, needShowKycIcon } = props;
  // Tells only the colour; the shape of the icon comes from statusOf.
  const color = offer.online_or_auto ? 'green500' : 'text200';
  return (
    <ToProfile {...props}>
      <AutoStackedInlineList itemSpacing="xs">
        <IconWithText icon={statusOf(offer)} iconProps={{ size: 8, color }}>
          {offer.username}
        </IconWithText>
        {needShowKycIcon && <Icon icon="verified_level2" size={18} color="primaryA" testID="verified_level2_icon" />}
      </AutoStackedInlineList>
    </ToProfile>
  );
}, 'UsernameBadge');
