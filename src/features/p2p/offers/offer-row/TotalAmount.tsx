/*
 * Shows the total of a trade under a label, in one of three drawings chosen by `inGenerations`.
 * `TotalAmount` splits the text once, so the drawings receive both the whole and its two parts.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate, withColon } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { VText } from '@/ui/kit/VText';
import { inGenerations } from './generation';

interface TotalAmountProps {
  /** An amount, a space and a currency. */
  displayTotalAmount?: string;
}

interface DrawingProps extends TotalAmountProps {
  amount: string;
  currency: string;
}

/**
 * Uses the whole text as it came and ignores the split parts.
 */
const Classic = ({ displayTotalAmount }: DrawingProps) => (
  <PlainText size={16} testID="total-amount">
    <PlainText color="base-light">{beforeValue(translate('total_amount'))}</PlainText>
    <PlainText bold>{displayTotalAmount}</PlainText>
  </PlainText>
);

const V2 = ({ amount, currency }: DrawingProps) => (
  <View style={styles.row} testID="total-amount">
    <VText>{withColon(translate('total'))}</VText>
    <VText>
      <VText bold>{amount}</VText>
      {` ${currency}`}
    </VText>
  </View>
);

/**
 * Puts the currency in upper case, which `V2` leaves as it was given.
 */
const V2Point1 = ({ amount, currency }: DrawingProps) => (
  <View style={styles.row} testID="total-amount">
    <VText type="l5" color="text500">
      {withColon(translate('amount'))}
    </VText>
    <VText type="l5">{`${amount} ${currency.toUpperCase()}`}</VText>
  </View>
);

const Drawn = inGenerations('TotalAmount', { classic: Classic, v2: V2, 'v2.1': V2Point1 });

/** What the trade that somebody looks for comes to with this offer. */
export function TotalAmount({ displayTotalAmount }: TotalAmountProps) {
  // "1500 usd" becomes '1500' and 'usd'. Only the first two pieces are kept, so the amount must
  // not contain a space itself. A missing text gives two empty strings, which keeps `toUpperCase`
  // in the newest drawing from failing.
  const [amount = '', currency = ''] = displayTotalAmount?.split(' ') ?? [];
  return <Drawn displayTotalAmount={displayTotalAmount} amount={amount} currency={currency} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
