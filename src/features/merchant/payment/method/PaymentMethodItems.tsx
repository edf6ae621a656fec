/*
 * Draws the select for the way to pay and, for the wallet or a deposit, a second one for the coin.
 * It keeps no state: choices come in as props and go back through the two callbacks, and the
 * caller works out whether balance and amount suffice. Each coin select shows the obstacle of its
 * own way. Buying has no coin select, but a cashback notice when the charge names an amount.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { InlineSelect } from '@/ui/classic/InlineSelect';
import type { MerchantCharge, PaymentMethod } from '../records';
import { PromoCashbackAmount } from './PromoCashbackAmount';

interface Props {
  merchantPayment: MerchantCharge;
  paymentMethodOptions: { value: PaymentMethod; label: string }[];
  paymentMethod: PaymentMethod;
  onPaymentMethodChanged(method: PaymentMethod): void;
  coinsToPickOptions: { value: string; label: string }[];
  paymentCoinCurrency: string;
  onPaymentCoinCurrencyChanged(coin: string): void;
  /**
   * Comes in whichever way is chosen, but shows as an error only in the wallet's select.
   */
  hasEnoughBalance: boolean;
  isPaymentAmountBelowMinDepositAmount: boolean;
}

/** The ways to pay and, where it can be chosen, the coin; what stands in the way is said at once. */
export function PaymentMethodItems({
  merchantPayment: charge,
  paymentMethod,
  paymentCoinCurrency: coin,
  ...props
}: Props) {
  // Shared by the wallet's and the deposit's select. They hang on different payment methods, so at
  // most one is drawn and the testID doesn't occur twice here. `as const` keeps 'md' a literal
  // type instead of widening it to string.
  const coins = {
    testID: 'merchant_payment_coin_currency',
    size: 'md',
    items: props.coinsToPickOptions,
    value: coin,
    onSelect: props.onPaymentCoinCurrencyChanged,
  } as const;
  // Null and undefined both mean that there is no notice. A cashback of 0 would still be told, as
  // the condition below doesn't test for truthiness.
  const { promo_cashback_coin_amount: cashback } = charge;
  return (
    <View style={styles.items}>
      <View style={styles.methods}>
        <View style={styles.choice}>
          <InlineSelect
            testID="merchant_payment_method"
            size="md"
            label={translate('select_payment_method')}
            items={props.paymentMethodOptions}
            value={paymentMethod}
            onSelect={props.onPaymentMethodChanged}
          />
        </View>
        <InfoPopup message={translate('payment_method_info')} testID="merchant_payment_method" />
      </View>
      {paymentMethod === 'buy_coin' && cashback !== null && cashback !== undefined && (
        <PromoCashbackAmount coinAmount={cashback} coinCurrency={charge.promo_cashback_coin_currency ?? ''} />
      )}
      {paymentMethod === 'vantorix_coin_wallet' && (
        <InlineSelect
          {...coins}
          label={translate('select_coin_to_pay')}
          hasError={!props.hasEnoughBalance}
          message={translate('insufficient_coin_balance', {
            currency: COIN_CURRENCY_CONFIG.coin_names?.[coin] ?? coin,
          })}
        />
      )}
      {paymentMethod === 'deposit_coin' && (
        <InlineSelect
          {...coins}
          label={translate('select_coin_to_deposit')}
          hasError={props.isPaymentAmountBelowMinDepositAmount}
          message={translate('payment_amount_below_min_deposit_amount', { currency: displayCurrency(coin) })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  items: { gap: 16 },
  methods: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  choice: { flex: 1 },
});
