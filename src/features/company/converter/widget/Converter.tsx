/*
 * Two linked inputs, coins and money, of which only the one typed last is kept in state; the other
 * is worked out from it and the price at each render. So the two can't drift apart, and a new
 * price moves only the field that wasn't typed. The typed amount also goes along to the buy and
 * sell links.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, divide, multiply } from '@/core/amounts';
import { CURRENCY_PRECISION } from '@/core/env/globals';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { BuyAndSellButtonGroup } from './BuyAndSellButtonGroup';
import { useBitcoinPrice } from './bitcoinPrice';

interface Props {
  coinCurrency: string;
  /** "ZAR" */
  localFiat: string;
}

/** What an amount of coins is worth in money, and the other way round: whichever is typed, the other follows. */
export function Converter({ coinCurrency, localFiat }: Props) {
  const price = useBitcoinPrice(localFiat);
  // Starts at one coin with isOwn false, so the links carry no amount until somebody types one
  // above zero.
  const [typed, setTyped] = useState({ field: 'coin' as 'coin' | 'money', amount: '1', isOwn: false });
  if (!price) return null;
  const amountOf = (field: typeof typed.field) => {
    if (field === typed.field) return typed.amount;
    // Empty, zero or unreadable input leaves the other field empty instead of showing a 0 or a
    // failed result.
    if (!Number(typed.amount)) return '';
    // At a price of 1,000,000, typing 0.02 coins gives 20,000 in money, and typing 500,000 in
    // money gives 0.5 coins.
    return field === 'money' ? multiply(typed.amount, price) : divide(typed.amount, price);
  };
  const fields = [
    { field: 'coin', code: displayCurrency(coinCurrency), precision: 8 },
    { field: 'money', code: localFiat, precision: CURRENCY_PRECISION[localFiat] ?? 2 },
  ] as const;
  return (
    <View testID="converter" style={styles.card}>
      {fields.map(({ field, code, precision }) => (
        <NumberFormatInput
          key={field}
          name={`converter-${field}`}
          label={code}
          value={amountOf(field)}
          maxPrecision={precision}
          onChangeText={amount => setTyped({ field, amount, isOwn: Number(amount) > 0 })}
        />
      ))}
      <VText type="l4" color="text600">
        {translate('converter_note')}
      </VText>
      <BuyAndSellButtonGroup
        coinCurrency={coinCurrency}
        localFiat={localFiat}
        typed={
          typed.isOwn ? { amount: typed.amount, ...(typed.field === 'money' && { currency: localFiat }) } : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white } });
