/*
 * Lets the user lock the account with a reason, and offers the support team once it is locked.
 * ReasonForLeaving reports the words up to the form; the button checks that there are some, and
 * the dialog asks once more before the request is sent. The status in the session picks the view,
 * so the locked one appears when the user becomes 'banned', not because the dialog closes.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserStatus } from '@/core/session';
import { withChatSelectorModal } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { deactivateAccountRequest } from './actions';
import { ReasonForLeaving } from './ReasonForLeaving';

export function DeactivateMyAccount() {
  const accountDeactivated = useSelector(selectUserStatus) === 'banned';
  return (
    <SettingsLayout testID="deactivate-account-page" title={translate('deactivate_my_account')}>
      {accountDeactivated ? <Locked /> : <LockForm />}
    </SettingsLayout>
  );
}

const Locked = withChatSelectorModal(({ onClick }) => (
  <>
    <VText testID="deactivated">{translate('account_deactivated')}</VText>
    <Button fullWidth title={translate('contact_support')} onPress={onClick} />
  </>
));

function LockForm() {
  const dispatch = useDispatch();
  // It looks chosen from the start, so it is.
  const [reason, setReason] = useState<string>(translate('deactivation_reason_phone'));
  // Holds the error back until the first press. After that it follows the text, and goes as soon
  // as something is typed.
  const [isTried, setTried] = useState(false);
  const [isAsking, setAsking] = useState(false);
  // Spaces alone count as missing, but the reason is sent as typed, not trimmed.
  const isMissing = reason.trim() === '';
  const lock = () => {
    setTried(true);
    setAsking(!isMissing);
  };
  return (
    <>
      <VText>{translate('deactivate_account_text')}</VText>
      <ReasonForLeaving onChange={setReason} error={isTried && isMissing && translate('input_required')} />
      <Button fullWidth title={translate('deactivate_my_account')} onPress={lock} />
      <ConfirmDialog
        isOpened={isAsking}
        testID="confirm-deactivation"
        title={translate('deactivate_account_question')}
        body={translate('deactivate_account_consequence')}
        confirmText={translate('deactivate_my_account')}
        cancelText={translate('buttonCancel')}
        onConfirm={async () => {
          // Waits for the answer, so that the dialog stays up meanwhile. It then closes after a
          // refusal as well, and the form behind it still has its reason.
          await new Promise<void>(resolve => dispatch(deactivateAccountRequest({ reason }, resolve)));
          setAsking(false);
        }}
        onClose={() => setAsking(false)}
      />
    </>
  );
}
