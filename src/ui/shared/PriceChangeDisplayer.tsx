/*
 * Shows a change in percent as coloured text or in a lozenge. Colour and sign both rest on
 * `isNone`, so a change too small for two decimals gets neither.
 */
import { inPercent } from '@/i18n';
import { Lozenge } from '../classic/Lozenge';
import { PlainText } from '../classic/PlainText';

export const AS_VALUES = ['text', 'lozenge'] as const;

export interface PriceChangeDisplayerProps {
  percentageOfChange: number;
  as?: (typeof AS_VALUES)[number];
  textSize?: number;
  withParentheses?: boolean;
}

/** What rounds to nothing neither rose nor fell. */
const isNone = (change: number) => Math.abs(change) < 0.005;

/** The sign says the same as the colour. */
export const changeInPercent = (change: number) =>
  `${isNone(change) ? '' : change < 0 ? '- ' : '+ '}${inPercent(Math.abs(change).toFixed(2))}`;

/** How much a price rose or fell. */
export function PriceChangeDisplayer({
  percentageOfChange: change,
  as = 'text',
  textSize = 16,
  withParentheses = false,
}: PriceChangeDisplayerProps) {
  // Checked in spite of the type, so that a missing or uncomputable change draws nothing.
  if (typeof change !== 'number' || Number.isNaN(change)) return null;
  // For -0.5 this is 'danger' and the words start with "- " before 0.50; for -0.004 there is no
  // variant, no sign and 0.00.
  const variant = isNone(change) ? undefined : change < 0 ? 'danger' : 'success';
  const words = changeInPercent(change);
  const text = withParentheses ? `(${words})` : words;
  if (as === 'text')
    return (
      <PlainText testID="coin-price-change" color={variant ?? 'text600'} size={textSize}>
        {text}
      </PlainText>
    );
  if (as === 'lozenge')
    return (
      <Lozenge variant={variant ?? 'third'} size="md">
        <PlainText testID="coin-price-change" align="center" size={textSize}>
          {text}
        </PlainText>
      </Lozenge>
    );
  // Reached when `as` is neither of the two values at run time.
  return null;
}
