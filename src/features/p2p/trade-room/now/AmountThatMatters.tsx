/*
 * Asks useAmountThatMatters for the text and prints it large, in digits of equal width so that a
 * changing number doesn't shift; where the hook gives nothing, no empty line is left behind.
 */
import type { TextProps } from 'react-native';
import { VText, type VTextProps } from '@/ui/kit/VText';
import type { TradeWithRole } from '../records';
import { useAmountThatMatters } from './useAmountThatMatters';

interface Props extends Pick<VTextProps, 'align'> {
  tradeWithRole: TradeWithRole;
}

/** The one big number of the page. */
export function AmountThatMatters({ tradeWithRole, align }: Props) {
  const amount = useAmountThatMatters(tradeWithRole);
  if (!amount) return null;
  return (
    <VText type="d4" align={align} testID="trade-amount" style={figures}>
      {amount}
    </VText>
  );
}

const figures: TextProps['style'] = { fontVariant: ['tabular-nums'] };
