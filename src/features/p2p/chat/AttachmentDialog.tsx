import { StyleSheet, View } from 'react-native';
import { isOwnAddress } from '@/core/env/ownAddress';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { TradeMessage } from '../trade-room/records';

interface AttachmentDialogProps {
  isModalOpen: boolean;
  onClose(): void;
  message?: TradeMessage;
}

/** A picture from a chat at its full size. A press on it opens it by itself, to be enlarged or saved. */
export function AttachmentDialog({ isModalOpen, onClose, message }: AttachmentDialogProps) {
  const address = message?.attachment_full_url;
  return (
    <ConfirmDialog
      testID="attachment-dialog"
      isOpened={isModalOpen}
      modalSize="lg"
      hideConfirmButton
      cancelText={translate('close')}
      onCancel={onClose}
      onClose={onClose}
      backdropClose
      body={
        // The partner has sent it: it is a picture that lies with us, or none.
        isOwnAddress(address) && (
          <ExternalLink block testID="dlink" href={address}>
            <View style={styles.picture}>
              <VImage testID="attachment-message" src={address} alt={translate('chat_picture')} resizeMode="contain" />
            </View>
          </ExternalLink>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', width: '100%' } });
