/*
 * Tells the user what can be done after a payment, in two translated lines above a button that
 * leads home. It keeps no state: the parent decides when it is open, and gets closing and going
 * home as two separate callbacks.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';

interface Props {
  showModal: boolean;
  closeModal(): void;
  handleBackToHome(): void;
}

/** The partner has sent the user back, and tells by mail how the payment went. */
export const PaymentStatusPopup = ({ showModal, closeModal, handleBackToHome }: Props) => (
  <ConfirmDialog
    testID="simplex"
    modalSize="md"
    isOpened={showModal}
    title={translate('what_you_can_do_next')}
    hideCancelButton
    confirmText={translate('back_to_home')}
    onConfirm={handleBackToHome}
    onClose={closeModal}
    body={
      <View style={{ gap: 8 }}>
        {(['you_will_receive_detail_simplex_email', 'you_can_contact_simplex'] as const).map(key => (
          <VText key={key} type="l3">
            - {translate(key)}
          </VText>
        ))}
      </View>
    }
  />
);
