import { useSelector } from 'react-redux';
import { selectShowPriceBeforeFeeEnabled } from '@/core/env';
import { translate } from '@/i18n';
import { ExplainLine } from './ExplainLine';
import { estimatedFee } from './estimatedFee';
import type { ShownQuote } from './useShownQuote';

export function EstimatedSwapFee({ quote }: { quote: ShownQuote }) {
  const isBeforeFee = useSelector(selectShowPriceBeforeFeeEnabled);
  return (
    <ExplainLine testID="estimated-fee" label={translate(isBeforeFee ? 'fee' : 'swap_fee_inside')}>
      {estimatedFee(quote)}
    </ExplainLine>
  );
}
