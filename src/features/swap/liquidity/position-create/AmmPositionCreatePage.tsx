/*
 * Shows the form once a pool is known, and until then a failure with a way to reload, or a
 * skeleton. The pool's id is the provider's key, so another pool mounts provider, form and dialogs
 * anew.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { AmmPositionCreateContextProvider } from './AmmPositionCreateContext';
import { PositionFormView } from './PositionFormView';
import { TokenSelectDialogs } from './TokenSelectDialogs';
import { usePoolPair } from './usePoolPair';

/** The form for a new position. Another pair begins it anew: prices and amounts of one say nothing in another. */
export function AmmPositionCreatePage() {
  // The pool is looked at before the error, so a failed load does not take away a form that has
  // its pool.
  const { availablePools, pool, choose, error, load } = usePoolPair();
  return (
    <View style={styles.page}>
      {pool ? (
        <AmmPositionCreateContextProvider key={pool.id}>
          <PositionFormView pool={pool} />
          <TokenSelectDialogs {...{ availablePools, pool, choose }} />
        </AmmPositionCreateContextProvider>
      ) : error ? (
        <LoadFailed message={error} onReload={load} />
      ) : (
        <Skeleton rows={6} rowHeight={64} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
