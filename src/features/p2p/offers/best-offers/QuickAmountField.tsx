/*
 * Lets the user type an amount and switch the unit it is counted in. The amount and its currency
 * live in the input object handed in, and this component keeps only whether the currency sheet is
 * open. Typed text passes through the amount formatter, whose plain form is stored while its
 * display text goes back into the entry. Choosing another currency changes the label and the
 * number of decimals with it.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION } from '@/core/env/globals';
import { translate } from '@/i18n';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { TextEntry } from '@/ui/base/field/TextEntry';
import { useAmountText } from '@/ui/base/field/useAmountText';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Icon } from '@/ui/kit/Icon';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import type { AmountInput } from './useAmountInput';
import type { QuickTrade } from './useQuickTrade';

/**
 * The sheet's module is imported on demand, so it is not loaded along with the field.
 */
const CurrencyChoice = popupOnDemand(async () => (await import('./CurrencyChoice')).CurrencyChoice);

interface QuickAmountFieldProps {
  quickTrade: QuickTrade;
  input: AmountInput;
  /** Phones have no room for a label above the field. */
  isLabelInside?: boolean;
}

/**
 * The two tables use different key cases, upper for the first and lower for the second. With ?? a
 * precision of 0 in the first table counts as an answer and does not fall through to the second.
 */
const decimalsOf = (currency: string) =>
  CURRENCY_PRECISION[currency.toUpperCase()] ?? COIN_CURRENCY_CONFIG.precision_digits?.[currency.toLowerCase()];

/** What the typed amount is for whoever types it. */
function labelOf({ type }: QuickTrade, { isInCoins }: AmountInput) {
  // A buyer gets coins and pays money; a seller sells coins and gets money. The "get" text
  // therefore serves both a buyer counting in coins and a seller counting in money.
  if (type === 'buy') return translate(isInCoins ? 'quick_amount_get' : 'quick_amount_pay');
  return translate(isInCoins ? 'quick_amount_sell' : 'quick_amount_get');
}

/** How much somebody wants to trade, in the coin or in money. */
export function QuickAmountField({ quickTrade, input, isLabelInside = false }: QuickAmountFieldProps) {
  const { amount, amountCurrency, setAmount, setSelectedInputCurrency } = input;
  const [isChoosing, setChoosing] = useState(false);
  const label = labelOf(quickTrade, input);
  const { text, type, leave, caretProps } = useAmountText(amount, decimalsOf(amountCurrency));
  // Built once and placed in either layout below. The accessibility label is set here because the
  // visible one may be inside the box or above it. The caret props are spread first, so the props
  // written after them win.
  const entry = (
    <TextEntry
      {...caretProps}
      testID="amount-input"
      inputMode="decimal"
      accessibilityLabel={label}
      value={text}
      onChangeText={typed => setAmount(type(typed).plain)}
      onBlur={leave}
    />
  );
  return (
    <KitField label={isLabelInside ? undefined : label}>
      <FieldBox height={56} right={<Unit currency={amountCurrency} onPress={() => setChoosing(true)} />}>
        {isLabelInside ? <Labelled label={label}>{entry}</Labelled> : entry}
      </FieldBox>
      <CurrencyChoice
        isOpened={isChoosing}
        closeModal={() => setChoosing(false)}
        currencies={[quickTrade.fiatCurrency, quickTrade.mode]}
        current={amountCurrency}
        onSelect={setSelectedInputCurrency}
      />
    </KitField>
  );
}

const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    <VText type="l5" color="text500">
      {label}
    </VText>
    {children}
  </View>
);

/**
 * The spoken label joins the currency with the sheet's title, since the currency alone would not
 * say what pressing does.
 */
const Unit = ({ currency, onPress }: { currency: string; onPress(): void }) => (
  <Pressable
    role="button"
    aria-label={`${displayCurrency(currency)}, ${translate('quick_amount_in')}`}
    onPress={onPress}
    style={styles.unit}
  >
    <VText bold>{displayCurrency(currency)}</VText>
    <Icon name="chevron-down" size={16} />
  </Pressable>
);

/**
 * A minWidth of 0 lets the labelled entry shrink beside the unit, which itself keeps a press area
 * of at least 44 by 44.
 */
const styles = StyleSheet.create({
  labelled: { flex: 1, minWidth: 0, justifyContent: 'center', paddingVertical: 6 },
  unit: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 44, minHeight: 44, justifyContent: 'flex-end' },
});
