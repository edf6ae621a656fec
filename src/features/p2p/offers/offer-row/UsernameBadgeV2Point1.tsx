/*
 * Draws the owner's name between a small status dot and the verified icon, inside ToProfile. Here
 * needShowKycIcon decides about the dot, while isVerified alone decides about the icon. The dot
 * has no text, so the translated status is its label.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { isVerified, statusOf, ToProfile, type UsernameBadgeProps } from './ToProfile';

/** Who published an offer, in the newest views. */
export const UsernameBadgeV2Point1 = withComponentMemo((props: UsernameBadgeProps) => {
  const { offer, needShowKycIcon } = props;
  // The hook stands first so that it runs in each render, whatever isWeb says. A large native
  // screen keeps the smaller l3.
  const isWide = useLgScreen() && isWeb;
  const isHere = offer.online_or_auto;
  return (
    <ToProfile {...props}>
      <View style={styles.badge}>
        {needShowKycIcon && (
          <View role="img" aria-label={translate(statusOf(offer))} style={[styles.dot, isHere && styles.here]} />
        )}
        <VText bold color="darkPurple500" type={isWide ? 'l2' : 'l3'} numberOfLines={1} style={styles.name}>
          {offer.username}
        </VText>
        {isVerified(offer) && <Icon icon="verified_level2" size={13} color="primaryA" testID="verified_level2_icon" />}
      </View>
    </ToProfile>
  );
}, 'UsernameBadgeV2Point1');

/**
 * React Native shrinks nothing by itself: without flexShrink a long name would push the icon out
 * instead of being cut.
 */
const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  // The icons "online" and "offline", without the weight of a drawing in each row.
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colorValue('text200') },
  here: { backgroundColor: colorValue('success-dark') },
});
