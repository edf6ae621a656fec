/*
 * Shows the fee of a quote as one labelled line; estimatedFee works out the text from the quote's
 * kind.
 */
import { translate } from '@/i18n';
import { ExplainLine } from './ExplainLine';
import { estimatedFee } from './estimatedFee';
import type { ShownQuote } from './useShownQuote';

export const EstimatedSwapFee = ({ quote }: { quote: ShownQuote }) => (
  <ExplainLine testID="estimated-fee" label={translate('swap_fee_inside')}>
    {estimatedFee(quote)}
  </ExplainLine>
);
