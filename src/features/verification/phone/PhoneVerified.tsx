/*
 * Tells that the number is proven; the polite live region lets a screen reader announce it without
 * interrupting.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

export const PhoneVerified = () => (
  <View style={styles.line} aria-live="polite">
    <Icon name="checkmark-circle" size={24} color="green500" />
    <VText style={styles.words}>{translate('phone_verified')}</VText>
  </View>
);

/**
 * The words shrink, so a long translation wraps beside the icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
