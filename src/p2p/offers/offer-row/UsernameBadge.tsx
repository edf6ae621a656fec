/*
 * Shows the trader's name beside a small status icon, all wrapped in ToProfile, which gets the
 * same props. The icon comes from statusOf and its colour from online_or_auto.
 */
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { Icon } from '@/ui/components/Icon';
import { IconWithText } from '@/ui/components/IconWithText';
import { statusOf, ToProfile, type UsernameBadgeProps } from './ToProfile';

/** Who published an offer. */
export const UsernameBadge = withComponentMemo((props: UsernameBadgeProps) => {
  // The verified icon follows needShowKycIcon alone; the offer itself isn't asked.
  const { offer, needShowKycIcon } = props;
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
