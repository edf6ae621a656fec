/*
 * Lists the global notices in a dialog that its parent opens and closes; it holds no state of its
 * own.
 */
import { translate } from '@/i18n';
import { NoticeMessages } from '@/navigation/notices';
import { Dialog } from '@/ui/classic/Dialog';
import { VModal } from '@/ui/classic/VModal';
import { Button } from '@/ui/kit/Button';

interface Props {
  isOpened: boolean;
  /**
   * Called by the button in the footer and by the modal's own `onClose`. It has to set `isOpened`
   * to false, or the dialog stays.
   */
  closeModal(): void;
}

/** All notices in full. */
export const ImportanceNoticeDialog = ({ isOpened, closeModal }: Props) => (
  <VModal open={isOpened} onClose={closeModal} size="md">
    <Dialog>
      <Dialog.Header>{translate('system_messages')}</Dialog.Header>
      <Dialog.Body>
        <NoticeMessages places={['global']} />
      </Dialog.Body>
      <Dialog.Footer>
        <Button
          type="light"
          align="right"
          title={translate('close')}
          testID="error-dialog-close"
          onPress={closeModal}
        />
      </Dialog.Footer>
    </Dialog>
  </VModal>
);
