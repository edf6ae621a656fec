/*
 * Explains the withdrawal whitelist in a dialog with a single button, asking nothing and changing
 * no setting. Confirming and closing both call `onClose`, so it makes no difference how the user
 * leaves.
 */
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Message } from '@/ui/classic/Message';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';

interface Props {
  /**
   * The dialog keeps no state of its own: it stays until the parent answers `onClose` by turning
   * this false.
   */
  isOpened: boolean;
  onClose: () => void;
}

/** What the whitelist means for whoever turns it on. */
export const EnableSettingNoticeDialog = ({ isOpened, onClose }: Props) => (
  <ConfirmDialog
    testID="withdrawal-whitelist-notice-dialog"
    modalSize="md"
    isOpened={isOpened}
    title={translate('withdrawal_whitelist')}
    body={
      <VerticalLayout itemSpacing="sm">
        <PlainText bold>{translate('withdrawal_whitelist_setting_notice_title')}</PlainText>
        <Message textColor="info" message={translate('withdrawal_whitelist_setting_notice_message_1')} />
        <Message textColor="info" message={translate('withdrawal_whitelist_setting_notice_message_2')} />
      </VerticalLayout>
    }
    hideCancelButton
    buttonsAlignedRight
    confirmText={translate('i_got_it')}
    onConfirm={onClose}
    onClose={onClose}
  />
);
