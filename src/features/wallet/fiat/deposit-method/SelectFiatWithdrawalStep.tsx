/*
 * Lists withdrawals that wait to be paid out and starts a trade for the one that is pressed. The
 * outer component connects the store: it spreads the loaded list into the inner one and gives it
 * the actions for loading and picking. The inner one only draws rows and reports the id of the
 * pressed one. Currency and amount go both into the filters and into the request, so the two have
 * to stay in step.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { getBankIcon } from '../../bank-accounts/bankIcon';
import { selectAwaitingFiatWithdrawals } from '../awaiting-withdrawals';
import { createTradeWithFiatWithdrawal, fetchAwaitingFiatWithdrawal } from '../awaiting-withdrawals/actions';
import type { AwaitingFiatWithdrawal } from '../awaiting-withdrawals/records';
import { useDrawing } from './drawing';

interface Deposit {
  fiatAmount: Amount;
  currency: string;
}

/** Withdrawals of others, each of which the reader can pay out instead of sending the exchange their deposit. */
export function SelectFiatWithdrawalStep({ fiatAmount, currency }: Deposit) {
  const dispatch = useDispatch();
  return (
    <Withdrawals
      {...useSelector(selectAwaitingFiatWithdrawals)}
      currency={currency}
      filters={{ currency, fiatAmount }}
      onLoad={() => dispatch(fetchAwaitingFiatWithdrawal({ currency, fiatAmount }))}
      onPick={id => dispatch(createTradeWithFiatWithdrawal({ id, currency }))}
    />
  );
}

interface WithdrawalsProps extends LoadedList {
  awaitingFiatWithdrawals: AwaitingFiatWithdrawal[];
  currency: string;
  onPick(id: number): void;
}

const Withdrawals = withLoading({ displayWhileLoading: true })((props: WithdrawalsProps) => {
  // Loading disables the rows, and the sentence for an empty list waits until there is neither
  // loading nor an error, so that a pending or failed request isn't read as "no withdrawals".
  const { awaitingFiatWithdrawals, currency, loading, error, onPick } = props;
  const { Choice, Words } = useDrawing();
  // With "300000" and "VND" this gives "300,000 VND". The bonus goes through it only when its
  // number is above zero, because the text "0" counts as true by itself.
  const money = (amount: Amount) => `${formatFiatAmount(amount, currency)} ${displayCurrency(currency)}`;
  return (
    <View style={styles.list}>
      {awaitingFiatWithdrawals.map(({ id, fiat_amount, bonus_amount, bank_name }) => (
        <Choice
          key={id}
          testID={`fiat-withdrawal-${id}`}
          icon={getBankIcon(bank_name)}
          title={translate('deposit_pay_withdrawal', { amount: money(fiat_amount), bankName: bank_name })}
          note={
            bonus_amount &&
            Number(bonus_amount) > 0 &&
            translate('deposit_withdrawal_bonus', { amount: money(bonus_amount) })
          }
          disabled={loading}
          onPress={() => onPick(id)}
        />
      ))}
      {awaitingFiatWithdrawals.length === 0 && !loading && !error && (
        <Words>{translate('deposit_no_withdrawals')}</Words>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap: 8, minHeight: 40 } });
