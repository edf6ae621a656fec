/*
 * Builds the heading row of a trade's facts: the trade type in square brackets as label, the
 * currency or currencies as value. The wording, colour and currencies come from useTradeType; this
 * component only chooses between two layouts. A pair with an arrow needs both fromCurrency and
 * toCurrency.
 */
import { StyleSheet, View } from 'react-native';
import { toLowerCase } from '@/core/amounts';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { useTradeType } from '../model';
import type { TradeWithRole } from '../records';
import { IconWithCurrency, RowItem } from './RowItem';

/** What kind of trade it is, and of what. */
export function TradeInfoTitleContainer({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // If just one side of the pair is set, the single-currency branch is taken and reads currency,
  // which may be missing: the icon then gets an empty string.
  const { text, currency, fromCurrency, toCurrency, color } = useTradeType(tradeWithRole);
  return (
    <RowItem
      testID="trade-info-title"
      label={
        <VText type="l2" bold color={color}>
          {`[${text}]`}
        </VText>
      }
      value={
        fromCurrency && toCurrency ? (
          <View testID={`${toLowerCase(fromCurrency)}-to-${toLowerCase(toCurrency)}`} style={styles.pair}>
            <IconWithCurrency currency={fromCurrency} />
            <Icon icon="right" size={16} />
            <IconWithCurrency currency={toCurrency} />
          </View>
        ) : (
          <IconWithCurrency currency={currency ?? ''} testID={toLowerCase(currency)} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
