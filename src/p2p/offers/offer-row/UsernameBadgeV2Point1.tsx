/*
 * Draws the trader's name on one line between a status icon and a verified mark, inside ToProfile.
 * The two icons have separate conditions: needShowKycIcon turns on the status icon, while the
 * verified mark follows from isVerified(offer).
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/components/Icon';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { isVerified, statusOf, ToProfile, type UsernameBadgeProps } from './ToProfile';

/** Who published an offer, in the newest views. */
export const UsernameBadgeV2Point1 = withComponentMemo((props: UsernameBadgeProps) => {
  const { offer, needShowKycIcon } = props;
  // The hook stands before isWeb so that it runs on every platform; the other way round, && would
  // skip it outside the browser. Phones' apps therefore keep the smaller text at any width.
  const isWide = useLgScreen() && isWeb;
  return (
    <ToProfile {...props}>
      <View style={styles.badge}>
        {needShowKycIcon && (
          <Icon
            icon={statusOf(offer)}
            size={7}
            color={offer.online_or_auto ? 'success-dark' : 'text200'}
            accessibilityLabel={translate(statusOf(offer))}
          />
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
}, 'UsernameBadgeV2Point1');

/**
 * Shrinking lets a long name be cut to its one line while both icons keep their size.
 */
const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
