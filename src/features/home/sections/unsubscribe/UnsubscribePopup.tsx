import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

/** Whoever came by the link in a daily mail about prices gets no more of them. */
export function UnsubscribePopup() {
  const stateGo = useStateGo();
  const leave = () => stateGo({ type: 'root.landing', payload: { mode: 'home' } });
  return (
    <ConfirmDialog
      isOpened
      title={translate('setting_unsubscribe_daily_price_email_successfully_popup_title')}
      body={translate('setting_unsubscribe_daily_price_email_successfully_popup_content')}
      confirmText={translate('DIALOGS_OK')}
      hideCancelButton
      onConfirm={leave}
      onClose={leave}
    />
  );
}
