/*
 * Tells the user with a single button that a network is congested. The caller's props are spread
 * first, so the size, texts and hidden cancel button written after them win over props of the same
 * name.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  isOpened: boolean;
  /**
   * No cancel button is drawn, so NetworkChoice passes the same closing function here and as
   * onClose.
   */
  onConfirm(): void;
  onClose(): void;
}

/** The coins will arrive, but not soon. */
export const NetworkCongestionWarningDialog = (props: Props) => (
  <ConfirmDialog
    {...props}
    testID="network-congestion-warning-dialog"
    modalSize="sm"
    hideCancelButton
    confirmText={translate('i_got_it')}
    body={
      <View style={styles.body}>
        <Icon icon="warning" size={48} color="yellow500" />
        <VText bold size={20} align="center">
          {translate('network_congestion_exclamation')}
        </VText>
        <VText align="center">{translate('network_congestion_warning')}</VText>
      </View>
    }
  />
);

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 12 } });
