import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLevel } from '@/core/session';
import { nextLevel } from '@/features/verification/nextLevel';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { AlertSection } from '@/ui/kit/AlertSection';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';

interface KycRequiredDialogProps {
  isOpened: boolean;
  onConfirm(): void;
  closeModal(): void;
}

/** Asks somebody to show who they are before they trade. */
export const KycRequiredDialog = ({ isOpened, onConfirm, closeModal }: KycRequiredDialogProps) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    testID="modal-dialog-action"
    title={translate('ekyc_identity_verification')}
    animation={!isTestEnv}
    onClose={closeModal}
  >
    <View style={styles.body}>
      <AlertSection type="warning" hideCloseBtn hideIcon content={translate('kyc_required_notice')} />
      <Button
        fullWidth
        title={translate('kyc_level', { level: nextLevel(useSelector(selectUserLevel)) })}
        onPress={onConfirm}
      />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({ body: { gap: 16 } });
