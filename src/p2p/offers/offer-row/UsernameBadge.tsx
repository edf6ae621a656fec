import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWeb } from '@/platform/target';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { Icon } from '@/ui/components/Icon';
import { IconWithText } from '@/ui/components/IconWithText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { OfferRecord } from '../records';

export interface UsernameBadgeProps {
  offer: Partial<OfferRecord>;
  /** Nothing in a preview leads away. */
  preview?: boolean;
  /** The older badge marks verified traders on demand; the newer one then also says who is online. */
  needShowKycIcon?: boolean;
}

/** From this level on a trader has shown who they are. */
const VERIFIED_LEVEL = 2;
export const isVerified = ({ user_level = 0 }: Partial<OfferRecord>) => user_level >= VERIFIED_LEVEL;

const statusOf = ({ online_or_auto }: Partial<OfferRecord>) => (online_or_auto ? 'online' : 'offline');

/** The press is the link's own: the row around it stays closed. */
const ToProfile = ({ offer, preview, children }: UsernameBadgeProps & { children: ReactNode }) =>
  preview ? (
    children
  ) : (
    <View style={styles.row}>
      <RootLink variant="base" to={{ type: 'root.profile', payload: { username: offer.username } }}>
        {children}
      </RootLink>
    </View>
  );

/** Who published an offer. */
export const UsernameBadge = withComponentMemo(function UsernameBadge(props: UsernameBadgeProps) {
  const { offer, needShowKycIcon } = props;
  return (
    <ToProfile {...props}>
      <AutoStackedInlineList itemSpacing="xs">
        <IconWithText
          icon={statusOf(offer)}
          iconProps={{ size: 8, color: offer.online_or_auto ? 'green500' : 'text200' }}
        >
          {offer.username}
        </IconWithText>
        {needShowKycIcon && <Icon icon="verified_level2" size={18} color="primaryA" testID="verified_level2_icon" />}
      </AutoStackedInlineList>
    </ToProfile>
  );
});

/** The same in the newest views. */
export const UsernameBadgeV2Point1 = withComponentMemo(function UsernameBadgeV2Point1(props: UsernameBadgeProps) {
  const { offer, needShowKycIcon } = props;
  const isWide = useLgScreen() && isWeb;
  return (
    <ToProfile {...props}>
      <View style={styles.badge}>
        {needShowKycIcon && (
          <Icon icon={statusOf(offer)} size={7} color={offer.online_or_auto ? 'success-dark' : 'text200'} />
        )}
        <View style={styles.name}>
          <VText bold color="darkPurple500" type={isWide ? 'l2' : 'l3'} numberOfLines={1}>
            {offer.username}
          </VText>
        </View>
        {isVerified(offer) && <Icon icon="verified_level2" size={13} color="primaryA" testID="verified_level2_icon" />}
      </View>
    </ToProfile>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
