/*
 * Asks for consent before a user goes on to a derivatives exchange. The checkbox drives one local
 * flag, and the confirm button stays disabled until that flag is true. Both callbacks pass to
 * ConfirmDialog unchanged, so the parent decides what follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';

interface Props {
  onConfirm(): void;
  onClose(): void;
}

/** What can become of coins at a derivatives exchange. It is drawn as long as it is open. */
export function DerivativesDisclaimerDialog({ onConfirm, onClose }: Props) {
  // Starts unticked at each mount. As isOpened is fixed, the parent closes the dialog by not
  // rendering it, and the consent is forgotten with it.
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <ConfirmDialog
      isOpened
      modalSize="md"
      title={translate('disclaimer')}
      body={
        <View style={styles.body}>
          <VText size={16}>
            <VText bold color="yellow500">
              {beforeValue(translate('disclaimer'))}
            </VText>
            {translate('derivative_disclaimer_body')}
          </VText>
          <CheckBox
            testID="agree-derivatives-disclaimer"
            checked={hasAgreed}
            title={translate('derivatives_disclaimer_read_and_agreed')}
            onPress={() => setAgreed(!hasAgreed)}
          />
        </View>
      }
      cancelText={translate('cancel')}
      confirmText={translate('continue')}
      disableConfirmButton={!hasAgreed}
      onConfirm={onConfirm}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({ body: { gap: 12 } });
