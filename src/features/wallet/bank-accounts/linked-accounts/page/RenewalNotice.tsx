/*
 * Warns of a consent that is over or close to its end by the server clock, and renders nothing for
 * other accounts. The press dispatches the renewal, and the saga behind it leads to the bank.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { serverSeconds } from '@/core/clock';
import { formatDate } from '@/core/dates';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import type { P2pBankingClient } from '../records';
import { reverifyP2pBankingClient } from './actions';
import { p2pBankingClientsSlice } from './slice';
import { endsSoon, hasEnded } from './standing';

/** A consent that has ended, or will within days, and the way to the bank that renews it. */
export function RenewalNotice({ account }: { account: P2pBankingClient }) {
  const dispatch = useDispatch();
  // The slice has one flag for linking, renewing and removing, so the button also spins while
  // another account is being worked on.
  const { isWorking } = useSelector(p2pBankingClientsSlice.select);
  // Without an end this formats zero, but that date is not shown: endsSoon needs an end, and the
  // text for an ended consent takes no date.
  const date = formatDate(account.consent_expires_at_timestamp ?? 0);
  const isOver = hasEnded(account);
  if (!isOver && !endsSoon(account, serverSeconds())) return null;
  return (
    <View style={styles.notice}>
      <AlertSection
        type="warning"
        hideCloseBtn
        content={isOver ? translate('p2p_banking_ended') : translate('p2p_banking_ends_soon', { date })}
      />
      <Button
        size="small"
        style={styles.button}
        title={translate('p2p_banking_renew')}
        loading={isWorking}
        onPress={() => dispatch(reverifyP2pBankingClient(account.id))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 8 }, button: { alignSelf: 'flex-start' } });
