/*
 * A switch for trusting the device in use, with its explanation beside it. It keeps no state: the
 * value comes in, and a change goes out through onToggleTrustDevice.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VSwitch } from '@/ui/classic/VSwitch';
import { VText } from '@/ui/kit/VText';

interface Props {
  trustThisDevice: boolean;
  onToggleTrustDevice: (trusts: boolean) => void;
  /**
   * Locks the switch while a code is being sent.
   */
  submitting: boolean;
}

/**
 * The test id ends in " checked" while the switch is on, so the state can be read from it.
 */
export const TrustThisDeviceToggle = ({ trustThisDevice, onToggleTrustDevice, submitting }: Props) => (
  <View style={styles.row}>
    <VSwitch
      testID={`trust-this-device${trustThisDevice ? ' checked' : ''}`}
      accessibilityLabel={translate('trust_this_device')}
      value={trustThisDevice}
      onValueChange={onToggleTrustDevice}
      disabled={submitting}
    />
    <View style={styles.words}>
      <VText>{translate('trust_this_device')}</VText>
      <VText type="l4" color="text600">
        {translate('trust_this_device_text')}
      </VText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flexShrink: 1 },
});
