/*
 * Shows in large type the amount picked for the trade's present situation, with its currency, or
 * nothing at all where the situation has no such amount.
 */
import type { TextProps } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { VText, type VTextProps } from '@/ui/kit/VText';
import type { TradeWithRole } from '../records';
import { amountThatMatters } from './situation';

interface Props extends Pick<VTextProps, 'align'> {
  tradeWithRole: TradeWithRole;
}

/** The one big number of the page. */
export function AmountThatMatters({ tradeWithRole, align }: Props) {
  const quantity = amountThatMatters(tradeWithRole);
  if (!quantity) return null;
  return (
    <VText type="d4" align={align} testID="trade-amount" style={figures}>
      {`${quantity.formattedAmount} ${displayCurrency(quantity.currency)}`}
    </VText>
  );
}

/**
 * Digits of equal width keep the number from shifting sideways when it changes.
 */
const figures: TextProps['style'] = { fontVariant: ['tabular-nums'] };
