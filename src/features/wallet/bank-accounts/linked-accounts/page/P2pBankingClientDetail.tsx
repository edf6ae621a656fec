/*
 * Shows one linked account: first what stands in the way, then its facts, then the button that
 * ends it. The parts all read the same `account` from the parent. Their two buttons share
 * `isWorking` from the slice, so a running request shows on both, as loading on one and as
 * disabled on the other.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatDate } from '@/core/dates';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { maskedNumber } from '../accountNumber';
import type { P2pBankingClient } from '../records';
import { AccountStatus } from './AccountStatus';
import { deleteP2pBankingClient, reverifyP2pBankingClient } from './actions';
import { RenewalNotice } from './RenewalNotice';
import { p2pBankingClientsSlice } from './slice';

/** One linked account: how it stands, until when, and the way to end that. */
export function P2pBankingClientDetail({ account }: { account?: P2pBankingClient }) {
  // An id that isn't among the loaded accounts, for example after a removal, arrives as undefined
  // and has to stop here, before the fields are read.
  if (!account)
    return (
      <Card>
        <EmptyBox title={translate('p2p_banking_not_found_title')} />
      </Card>
    );
  // The number may be an empty text, and the holder and the end may be missing; such a fact is
  // left out rather than shown blank. The end date also needs `otp_activated`, so an account that
  // isn't active shows no date even if it has one.
  const { id, bank_account_number: number, account_holder, consent_expires_at_timestamp: end } = account;
  return (
    <Card testID={`p2p-banking-client-${id}`} style={styles.card}>
      <Obstacle account={account} />
      <Facts>
        <Fact label={translate('p2p_banking_verification_status')}>
          <AccountStatus account={account} />
        </Fact>
        {number !== '' && <Fact label={translate('p2p_banking_account_number')}>{maskedNumber(number)}</Fact>}
        {account_holder && <Fact label={translate('p2p_banking_account_holder')}>{account_holder}</Fact>}
        {account.otp_activated && end && <Fact label={translate('p2p_banking_consent_until')}>{formatDate(end)}</Fact>}
      </Facts>
      <Withdrawal account={account} />
    </Card>
  );
}

/** What keeps the bank from telling us of payments, and the way on. */
function Obstacle({ account }: { account: P2pBankingClient }) {
  const dispatch = useDispatch();
  const { isWorking } = useSelector(p2pBankingClientsSlice.select);
  const { id, status, status_explanation, bank_name: bankName } = account;
  // Only these two statuses offer the way to the bank here. Any other status is left to
  // `RenewalNotice`.
  if (status !== 'pending' && status !== 'verify_failed') return <RenewalNotice account={account} />;
  // A pending account gets a fixed notice, a failed one its `status_explanation` if there is one.
  // The button appears in both cases, so a failure without an explanation can still be tried
  // again.
  return (
    <View style={styles.part}>
      {status === 'pending' ? (
        <AlertSection hideCloseBtn content={translate('p2p_banking_not_answered')} />
      ) : (
        status_explanation && <AlertSection type="error" hideCloseBtn content={status_explanation} />
      )}
      <Button
        title={translate('p2p_banking_go_to_bank', { bankName })}
        loading={isWorking}
        onPress={() => dispatch(reverifyP2pBankingClient(id))}
      />
    </View>
  );
}

/**
 * One delete action serves both cases. With `otp_activated` the button speaks of withdrawing and
 * the effect is spelled out below; without it the button speaks of removing, and there is no
 * effect to explain.
 */
function Withdrawal({ account: { id, otp_activated: holds } }: { account: P2pBankingClient }) {
  const dispatch = useDispatch();
  const { isWorking } = useSelector(p2pBankingClientsSlice.select);
  return (
    <View style={styles.part}>
      <Button
        type="light"
        title={translate(holds ? 'p2p_banking_withdraw' : 'p2p_banking_remove')}
        titleProps={{ color: 'red500' }}
        disabled={isWorking}
        onPress={() => dispatch(deleteP2pBankingClient(id))}
      />
      {holds && (
        <VText type="l4" color="text600">
          {translate('p2p_banking_withdraw_effect')}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 }, part: { gap: 8 } });
