import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Card, Container } from '@/ui/classic';
import { VText } from '@/ui/kit';
import { closeUnblockRequest } from './actions';
import { unblockRequestSlice } from './slice';
import { UnblockRequestForm } from './UnblockRequestForm';

/** Asks the support team to open a blocked balance again. */
export function CreateUnblockBalanceRequest() {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const { status } = useSelector(unblockRequestSlice.select);
  useEffect(() => () => void dispatch(closeUnblockRequest()), []);
  if (!currentUser) return null;
  return (
    <Container>
      <View style={styles.page}>
        <VText heading={1} type="h3">
          {translate('unblock_title')}
        </VText>
        <Card>
          {status === 'sent' ? (
            <VText type="l2">{translate('unblock_sent')}</VText>
          ) : (
            <UnblockRequestForm currentUser={currentUser} />
          )}
        </Card>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 24 } });
