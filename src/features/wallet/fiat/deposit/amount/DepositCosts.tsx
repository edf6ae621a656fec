/*
 * Shows what a deposit costs under the field where its amount is entered. A selector decides
 * whether fees apply to this currency. If they do, amountToSend works out the sum to transfer and
 * the fee follows from it by subtraction; if not, a plain notice takes the place of both.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Amount, displayCurrency, formatFiatAmount, subtract } from '@/core/amounts';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { amountToSend } from './amountProblem';
import { DepositFeeDialog } from './DepositFeeDialog';
import { createShouldShowDepositFeeSelector } from './depositFee';

interface DepositCostsProps {
  /** Once there is one that can be deposited. */
  amount?: Amount;
  currency: string;
  user?: CurrentUserRecord;
}

/** What a deposit costs, and what has to be sent for it. */
export function DepositCosts({ amount, currency, user }: DepositCostsProps) {
  // A new selector is made on each render, which is harmless here because its result is a plain
  // boolean that useSelector can compare.
  const costs = useSelector(createShouldShowDepositFeeSelector(currency));
  if (!costs)
    return (
      <VText color="text600">{translate('fiat_deposit_fee_notice', { currency: displayCurrency(currency) })}</VText>
    );

  const money = (value: Amount) => formatFiatAmount(value, currency, { unitFormat: 'unit' });
  // Stays undefined while there is no valid amount; then both sums are left out and just the fee
  // dialog's icon remains. If 1000 is to arrive and amountToSend gives 1010, the fee reads 10 and
  // the sum to send 1010.
  const toSend = amount && amountToSend(amount, currency, user);
  return (
    <Facts>
      <Fact label={translate('fiat_deposit_fee')}>
        <View style={styles.fee}>
          {amount && toSend && <VText bold>{money(subtract(toSend, amount))}</VText>}
          <DepositFeeDialog currency={currency} />
        </View>
      </Fact>
      {toSend && (
        <Fact label={translate('fiat_deposit_you_send')} testID="amount-to-send">
          {money(toSend)}
        </Fact>
      )}
    </Facts>
  );
}

const styles = StyleSheet.create({ fee: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
