import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import ContactSupport from '@/features/verification/contact-support';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { VText } from '@/ui/kit/VText';
import { fetchFixedLendingLoanInfo, subscribeFixedLoans, unsubscribeFixedLoans } from '../actions';
import { LogInFirst } from '../LogInFirst';
import type { Kind } from './kinds';
import { LoanCard } from './LoanCard';

interface Props {
  /** The loan's reference, from the address. */
  loanRef?: string;
  kind: Kind;
  title: string;
  testID: string;
}

export function LoanPage({ loanRef: ref, kind, title, testID }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const isInFront = useContext(FocusedContext);
  const load = () => void (ref && isLoggedIn && dispatch(fetchFixedLendingLoanInfo(ref)));
  useEffect(() => {
    if (!isLoggedIn || !isInFront) return;
    dispatch(subscribeFixedLoans());
    load();
    return () => void dispatch(unsubscribeFixedLoans());
  }, [dispatch, ref, isLoggedIn, isInFront]);
  useMissedMessages(load);
  useEffect(() => void setTranslated(title), [title]);

  if (!ref) return <NotFoundPage />;
  return (
    <ContainerCompact testID={testID}>
      <View style={styles.page}>
        {!isNativeApp && (
          <VText heading={1} type="h4" testID={`${testID}-title`}>
            {title}
          </VText>
        )}
        {isLoggedIn ? <LoanCard loanRef={ref} kind={kind} onReload={load} /> : <LogInFirst />}
        <ContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
