/*
 * Draws both amounts of a trade, their worth in dollars, the tax withheld and the terms to agree
 * to, all from the form object that is passed in. Typing in either field replaces the typed amount
 * in the form, and both values come back worked out anew with the next render. A sell offer puts
 * the money first and a buy offer the coins. The limits and the refusal stand at that first field.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatFiatAmount, multiply } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Checkbox } from '@/ui/classic/Checkbox';
import { VText } from '@/ui/kit/VText';
import { CoinCurrencyToUSD } from '@/ui/shared/CoinCurrencyToUSD';
import { OwnCoins } from '../own-coins';
import { AmountField } from './AmountField';
import { limitsOf } from './limits';
import { amountWithFee, formPrice } from './tradeAmounts';
import type { OpenTradeForm } from './useOpenTradeForm';

/** The amounts of a trade: first what the taker gives, then what they get. */
export function OpenTradeFormView({ form }: { form: OpenTradeForm }) {
  const { offer } = form;
  const isLoggedIn = useIsLoggedIn();
  const isBuyOffer = offer.offer_type === 'buy';
  // In the unit of the first field, so that the limits can be compared with what is typed there.
  // With 1 to 20 coins at 1,000 VND, a buyer reads 1,000 to 20,000 VND and a seller 1 to 20 coins.
  const limits = limitsOf(offer, formPrice(offer, form.offerCalculator), isBuyOffer ? 'coin' : 'money');
  // `error` is false until the amount is both wrong and checked; the field shows the help as long
  // as there is no error.
  const given = {
    error: form.hasAmountError && translate('offer_amount_out_of_limits', limits),
    help: translate('offer_limits_range', limits),
    onLeave: form.onLeaveAmount,
  };
  // The second field names no limits, but leaving it also starts the check, and the refusal then
  // appears at the first field.
  const got = { onLeave: form.onLeaveAmount };
  // `as const` keeps the name a literal, which the type of the field's `name` demands.
  const money = { name: 'fiatAmount', value: form.fiatAmount, currency: offer.currency } as const;
  const coin = { name: 'amount', value: form.amount, currency: offer.coin_currency } as const;
  return (
    <View style={styles.form}>
      {isBuyOffer ? (
        <>
          <AmountField {...coin} {...given} label={translate('offer_you_send')} onChange={form.onAmountChange} />
          {isLoggedIn && <OwnCoins coin={offer.coin_currency} onSellAll={form.onAmountChange} />}
          <AmountField {...money} {...got} label={translate('offer_you_receive')} onChange={form.onFiatAmountChange} />
        </>
      ) : (
        <>
          <AmountField {...money} {...given} label={translate('offer_you_pay')} onChange={form.onFiatAmountChange} />
          <AmountField {...coin} {...got} label={translate('offer_you_receive')} onChange={form.onAmountChange} />
        </>
      )}
      <View style={styles.line}>
        <CoinCurrencyToUSD
          coinCurrencyAmount={Number(form.amount)}
          fromCoinCurrency={offer.coin_currency}
          textColor="base-light"
        />
      </View>
      <TdsDeduction form={form} />
      {form.mustAgree && <Terms form={form} />}
    </View>
  );
}

/** Some countries withhold a part of what a seller gets as tax. */
function TdsDeduction({ form: { offer, offerCalculator, amount } }: { form: OpenTradeForm }) {
  // Number turns a missing ratio into NaN and '0' into 0, so neither draws the line.
  if (offer.offer_type !== 'buy' || !Number(offer.tds_deduction_ratio)) return null;
  // An emptied amount yields no tax above zero: the words go, while the line keeps its height.
  const tax = multiply(offerCalculator.taxPricePerCoin, amountWithFee(amount));
  const words = { amount: formatFiatAmount(tax, offer.currency), currency: displayCurrency(offer.currency) };
  return (
    <View style={styles.line}>
      {tax > 0 && (
        <VText type="l4" color="text500" testID="tds-deduction">
          {translate('offer_tax_withheld', words)}
        </VText>
      )}
    </View>
  );
}

/**
 * Drawn while the form says that agreement is due. The refusal waits until a field was left or the
 * button pressed, and ticking the box takes it away at once.
 */
const Terms = ({ form }: { form: OpenTradeForm }) => (
  <View style={styles.terms}>
    <Checkbox
      testID="agree-terms"
      accessibilityLabel={translate('offer_agree')}
      checked={form.checkedAgreeTerms}
      onChange={form.setCheckedAgreeTerms}
    />
    <View style={styles.words}>
      {translate('agree_terms_checkbox_title')}
      {form.hasTermsError && (
        <VText type="l4" color="red500">
          {translate('offer_agree_first')}
        </VText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 12 },
  // The rates come after the form, the tax with an amount: nothing moves then.
  line: { minHeight: 20 },
  terms: { flexDirection: 'row', gap: 12 },
  words: { flexShrink: 1, gap: 4 },
});
