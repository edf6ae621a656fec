/*
 * Shows one of two views by the user's status: the way to ask for closing or, once suspended, when
 * it will happen and the way to take it back. Neither view switches by itself: the routine stores
 * the user that the server answers with, and the new status picks the other one. Whether the
 * dialog is open lives in the slice, since a successful request has to close it from outside.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { closesOn } from '@/core/session/closesOn';
import { cancelCloseAccountRequest, showConfirm } from '@/features/verification/alerts/actions';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { ConfirmClosing } from './ConfirmClosing';
import { settingsCloseAccount } from './slice';

export function CloseAccountPage() {
  const isClosing = useCurrentUser()?.status === 'suspended';
  return (
    <SettingsLayout testID="close-account-page" title={translate('close_my_account')}>
      {isClosing ? <Scheduled /> : <Open />}
    </SettingsLayout>
  );
}

function Open() {
  const dispatch = useDispatch();
  const { displayConfirm } = useSelector(settingsCloseAccount.select);
  return (
    <>
      <VText>{translate('close_account_text')}</VText>
      <VText color="text600">{translate('close_account_before')}</VText>
      <Button fullWidth type="light" title={translate('close_my_account')} onPress={() => dispatch(showConfirm())} />
      {displayConfirm && <ConfirmClosing />}
    </>
  );
}

function Scheduled() {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const [isKeeping, setKeeping] = useState(false);
  // The button shows that it waits until the routine calls back. That happens after a failure too,
  // so it can be pressed again.
  const keep = () => {
    setKeeping(true);
    dispatch(cancelCloseAccountRequest(() => setKeeping(false)));
  };
  return (
    <>
      <VText>{translate('account_schedule_to_be_closed', { time: closesOn(user) })}</VText>
      <Button fullWidth title={translate('cancel_close_account_request')} loading={isKeeping} onPress={keep} />
    </>
  );
}
