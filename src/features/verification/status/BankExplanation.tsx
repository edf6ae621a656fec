/*
 * Shows a link that opens a dialog with two paragraphs; one local flag steers it, and nothing is
 * loaded or sent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { VText } from '@/ui/kit/VText';

/** Why a bank account can't be verified yet. */
export function BankExplanation() {
  const [isOpen, setOpen] = useState(false);
  // Serves onConfirm and onClose alike: the dialog asks nothing, so pressing the button and
  // dismissing it both just lower the flag.
  const close = () => setOpen(false);
  return (
    <>
      <NotScrollTopAnchor testID="open-bank-explanation-modal" onClick={() => setOpen(true)}>
        {translate('learn_more')}
      </NotScrollTopAnchor>
      <ConfirmDialog
        testID="bank-verification-info-dialog"
        isOpened={isOpen}
        title={translate('information')}
        body={
          <View style={{ gap: 12 }}>
            <VText>{translate('bank_not_verifiable_explanation_1')}</VText>
            <VText>{translate('bank_not_verifiable_explanation_2')}</VText>
          </View>
        }
        hideCancelButton
        confirmText={translate('DIALOGS_OK')}
        onConfirm={close}
        onClose={close}
      />
    </>
  );
}
