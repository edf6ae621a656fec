/*
 * Chooses what a reader may do with a fund. Guests get a login button; users get deposit,
 * withdrawal and a link to their transactions. A full fund shows a notice to both, which for users
 * takes the place of the deposit button.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { EarnFund } from '../records';
import { DepositButton } from './DepositButton';
import { WithdrawButton } from './WithdrawButton';

/** What somebody can do with a fund. */
export function FundItemActions({ fund }: { fund: EarnFund }) {
  // Called before the early return below, as React needs the same hooks in the same order on every
  // render, also when somebody logs in.
  const logIn = useLoginHere();
  const full = fund.is_full && <VText bold>{translate('fund_full')}</VText>;
  if (!useIsLoggedIn())
    return (
      <>
        {full}
        <Button title={translate('login_or_register')} onPress={logIn} />
      </>
    );
  // Withdrawing stays possible in a full fund.
  return (
    <View style={styles.actions}>
      {full || <DepositButton fund={fund} />}
      <WithdrawButton fund={fund} />
      <View style={styles.history}>
        <Icon name="calendar" size={18} color="primaryA" />
        <View>
          <RootLink isTarget to={{ type: 'root.earnTransactions', payload: { fundId: fund.id, type: 'deposit' } }}>
            {translate('transactions_history')}
          </RootLink>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  history: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
