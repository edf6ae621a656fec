import type { ReactElement } from 'react';
import type { AnyColor } from '@/ui/base/palette';
import { VText } from '@/ui/components/VText';
import {
  type AmountParts,
  coinAmountParts,
  fiatAmountParts,
  joinAmount,
  type NumberTextOptions,
  type TextUnit,
  uniAmountParts,
} from './amountText';
import type { Amount } from './decimals';

/** "unitAdvanced" sets the number in bold; "full" lets the number and its unit have colours of their own. */
type RichUnit = 'unitAdvanced' | 'full';

export interface AmountOptions extends NumberTextOptions {
  unitFormat?: TextUnit | RichUnit;
  amountColor?: AnyColor;
  amountBold?: boolean;
  currencyColor?: AnyColor;
}

/** An amount as it is shown: a text, or an element for the two rich unit formats, to stand inside a text. */
interface FormatAmount {
  (
    amount: Amount | null | undefined,
    currency: string,
    options?: Omit<AmountOptions, 'unitFormat'> & { unitFormat?: TextUnit },
  ): string;
  (amount: Amount | null | undefined, currency: string, options: AmountOptions): ReactElement | string;
}

const formatter =
  (partsOf: typeof coinAmountParts): FormatAmount =>
  // biome-ignore lint/suspicious/noExplicitAny: which of the two comes back follows from the options, as declared above
  (amount, currency, options: AmountOptions = {}): any => {
    const parts = partsOf(amount, currency, options);
    const { unitFormat = 'none' } = options;
    return unitFormat === 'unitAdvanced' || unitFormat === 'full'
      ? richAmount(parts, unitFormat, options)
      : joinAmount(parts, unitFormat);
  };

export const formatCoinAmount = formatter(coinAmountParts);
export const formatFiatAmount = formatter(fiatAmountParts);
/** For an amount that may be in a fiat currency or in a coin. */
export const formatUniAmount = formatter(uniAmountParts);

function richAmount({ number, unit = '' }: AmountParts, format: RichUnit, options: AmountOptions) {
  if (format === 'unitAdvanced') {
    return (
      <VText>
        <VText bold>{`${number} `}</VText>
        {unit}
      </VText>
    );
  }
  const { amountColor, amountBold, currencyColor } = options;
  return (
    <VText>
      <VText testID="amount" color={amountColor} bold={amountBold}>
        {number}
      </VText>{' '}
      <VText testID="currency" color={currencyColor}>
        {unit}
      </VText>
    </VText>
  );
}
