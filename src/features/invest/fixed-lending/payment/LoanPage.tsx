/*
 * Frames one loan and keeps it current while the page is in front and somebody is logged in. The
 * effect subscribes and loads, and its cleanup unsubscribes when the page goes behind, the
 * reference changes or the session ends. The same load also serves missed messages and the card's
 * reload button.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import ContactSupport from '@/features/verification/contact-support';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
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
  // Callers need no checks of their own: without a reference or a login nothing is asked for.
  const load = () => void (ref && isLoggedIn && dispatch(fetchFixedLendingLoanInfo(ref)));
  useEffect(() => {
    if (!isLoggedIn || !isInFront) return;
    // Subscribing goes first, so that the loading does not leave a gap before updates are listened
    // for.
    dispatch(subscribeFixedLoans());
    load();
    return () => void dispatch(unsubscribeFixedLoans());
  }, [dispatch, ref, isLoggedIn, isInFront]);
  useMissedMessages(load);

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!ref) return <NotFoundPage />;
  return (
    <ContainerCompact testID={testID}>
      <PageHead title={title} back={{ type: 'root.fixedLending.form' }} />
      <View style={styles.page}>
        {isLoggedIn ? <LoanCard loanRef={ref} kind={kind} onReload={load} /> : <LogInFirst />}
        <ContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
