/*
 * Shows the history of positions to whoever is logged in, and a box with a login button to
 * everybody else. The history container is mounted only after login, so nothing that it does when
 * it appears runs for a guest.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LiquidityHistoryContainer } from '../position-history';

/** The pools are open to everybody, what lies in them is not. */
export function MyPositions({ perPage }: { perPage: number }) {
  const logIn = useLoginHere();
  return (
    <View style={styles.page}>
      {useIsLoggedIn() ? (
        <LiquidityHistoryContainer perPage={perPage} />
      ) : (
        <EmptyBox title={translate('amm_positions_log_in')} btnTitle={translate('log_in')} onPress={logIn} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
