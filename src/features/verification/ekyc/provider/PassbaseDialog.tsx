/*
 * Puts the Passbase check into a small dialog without confirm or cancel buttons, so its result
 * comes only through the submitted and error callbacks. In test builds plain buttons fire the same
 * callbacks instead. The parent owns the open state and has to close the dialog when an event
 * arrives.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { PassbaseButton, type PassbaseEvents } from './PassbaseButton';
import { PassbaseTestButtons } from './PassbaseTestButtons';

interface PassbaseDialogProps extends PassbaseEvents {
  isOpened: boolean;
  onClose(): void;
  country?: string;
  email?: string;
}

export function PassbaseDialog({ isOpened, onClose, country, email, ...events }: PassbaseDialogProps) {
  const apiKey = useServerEnv('passbase_publishable_api_key', '');
  // This element is created in test builds too, but it isn't mounted there, so no provider page
  // can open.
  const check = (
    <View style={styles.check}>
      <VText type="l2">{translate('verify_level_2_click_verification_button')}</VText>
      <PassbaseButton apiKey={apiKey} prefillAttributes={{ country, email }} {...events} />
    </View>
  );
  return (
    <ConfirmDialog
      isOpened={isOpened}
      modalSize="sm"
      title={translate('verify_document')}
      onClose={onClose}
      hideConfirmButton
      hideCancelButton
      body={isTestEnv ? <PassbaseTestButtons {...events} /> : check}
    />
  );
}

const styles = StyleSheet.create({ check: { gap: 16, backgroundColor: COLORS.white } });
