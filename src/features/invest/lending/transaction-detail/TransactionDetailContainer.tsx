/*
 * Loads the request named in the address and shows it, a failure or a skeleton. Every load goes
 * through the store: the page dispatches `getDetails.request`, the routine fetches, and the slice
 * hands back a transaction or an error. While the request is under way and the page has focus,
 * quiet requests repeat at an interval, and they stop once a final status arrives.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import ContactSupport from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { isUnderWay } from '../standing';
import { getDetails } from './actions';
import { lendingTransactionDetail } from './slice';
import { TransactionDetailView } from './TransactionDetailView';

const ASK_EVERY = 3000;

/** The request that the address names, until the pool has carried it out. */
export function TransactionDetailContainer({ match: { params } }: PageProps) {
  const dispatch = useDispatch();
  const ref = String(params.ref ?? '');
  const { transaction: loaded, error } = useSelector(lendingTransactionDetail.select);
  // The store may still hold the one that was open before.
  const transaction = loaded?.ref === ref ? loaded : null;
  // Not quiet, so an earlier error is cleared first. The reload button uses it too.
  const load = () => void dispatch(getDetails.request({ ref }));
  useEffect(() => {
    load();
    // Runs when the page closes and also before another `ref` is loaded, so the old transaction
    // and its error are gone by then.
    return () => void dispatch(getDetails.requestSuccess({ transaction: null }));
  }, [ref, dispatch]);
  useIntervalEffect(() => void dispatch(getDetails.request({ ref, isQuiet: true })), {
    interval: ASK_EVERY,
    shouldRunEffect: useContext(FocusedContext) && !!transaction && isUnderWay(transaction),
  });

  // Stands below the hooks for the same reason. The effect has still dispatched an empty `ref` by
  // then, which the routine drops without a fetch.
  if (!ref) return <NotFoundPage />;
  return (
    <ContainerCompact testID="lending-transaction-detail">
      <PageHead title={translate('lending_transaction_detail_title')} back={{ type: 'root.lending.transactions' }} />
      <View style={styles.page}>
        <Card size="lg">
          {transaction ? (
            <TransactionDetailView transaction={transaction} />
          ) : error ? (
            <LoadFailed message={error} onReload={load} />
          ) : (
            <Skeleton rows={6} rowHeight={44} />
          )}
        </Card>
        <ContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingBottom: 16 } });
