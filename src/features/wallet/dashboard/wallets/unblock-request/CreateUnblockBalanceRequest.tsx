/*
 * Shows either the request form or a message that the request was sent, depending on the status in
 * the slice, and renders nothing without a user.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Card, Container, VText } from '@/ui/kit';
import { closeUnblockRequest } from './actions';
import { unblockRequestSlice } from './slice';
import { UnblockRequestForm } from './UnblockRequestForm';

/** Asks the support team to open a blocked balance again. */
export function CreateUnblockBalanceRequest() {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const { status } = useSelector(unblockRequestSlice.select);
  // With an empty dependency list the cleanup waits until the page unmounts. Without it a status
  // of 'sent' would stay in the store, and a later visit would find the message in place of the
  // form.
  useEffect(() => () => void dispatch(closeUnblockRequest()), []);
  if (!currentUser) return null;
  return (
    <Container>
      <PageHead title={translate('unblock_title')} />
      <Card>
        {status === 'sent' ? (
          <VText type="l2">{translate('unblock_sent')}</VText>
        ) : (
          <UnblockRequestForm currentUser={currentUser} />
        )}
      </Card>
    </Container>
  );
}
