/*
 * Draws one coin of somebody's deposits or debts as a card, with the amount and a note beside its
 * name and a button for each step below. It keeps no state and works nothing out: the caller
 * decides what is shown and offered. A press opens the lending form, with the coin as payload and
 * the step as the query's type.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { LendingType } from '../records';

interface Props {
  currency: string;
  /**
   * In units of the coin, not in USDT.
   */
  amount: Amount;
  /** What it earns or costs. */
  note: ReactNode;
  /** What can be done with it, the likelier one last. */
  steps: LendingType[];
}

/**
 * The first step is part of the card's testID, as in "lending-asset-withdraw-btc", so reordering
 * the steps changes it. Steps also serve as React keys and must not repeat.
 */
export function AssetRow({ currency, amount, note, steps }: Props) {
  const stateGo = useStateGo();
  return (
    <Card testID={`lending-asset-${steps[0]}-${currency}`} style={styles.card}>
      <View style={styles.line}>
        <CoinIconWithText icon={currency} size={32}>
          <VText bold>{displayCurrency(currency)}</VText>
        </CoinIconWithText>
        <View style={styles.amount}>
          <VText type="l2" bold align="right">
            {formatCoinAmount(amount, currency, { unitFormat: 'unit' })}
          </VText>
          <VText type="l4" color="text600" align="right">
            {note}
          </VText>
        </View>
      </View>
      <View style={styles.steps}>
        {steps.map(type => (
          <Button
            key={type}
            testID={`${type}-${currency}`}
            type="light"
            size="small"
            title={translate(type === 'withdraw' ? 'lending_take_back' : type)}
            accessibilityLabel={translate(`lending_${type}_this`, { what: displayCurrency(currency) })}
            onPress={() => stateGo({ type: 'root.lending.forms', payload: { currency }, query: { type } })}
          />
        ))}
      </View>
    </Card>
  );
}

/**
 * The amount may shrink, so a long note wraps inside the card.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  amount: { flexShrink: 1, gap: 2 },
  steps: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
