/*
 * Draws one row of a currency list: logo, name, and on the right an amount or else the code. It
 * keeps no state; the coin list and the wallet sheet both use it and decide what is current or
 * off. A row that is off gets no press handler and a paler name.
 */
import { toLowerCase, toUpperCase } from '@/core/amounts';
import { AutoStackedInlineList, Box, Icon, type IconProps, PlainText } from '@/ui/classic';

interface Props {
  /**
   * Goes into the test IDs as it is written, so "btc" gives "btc-item".
   */
  currency: string;
  name: string;
  /** How its logo is drawn. */
  icon?: Partial<IconProps>;
  /**
   * Changes the background alone; a current row can still be pressed.
   */
  isCurrent?: boolean;
  /** What there is of it. */
  amount?: string;
  /** It can't be chosen now. */
  isOff?: boolean;
  onClick(): void;
}

/** A currency to choose from a list. */
export function CurrencyBox({ currency, name, icon, isCurrent, amount, isOff, onClick }: Props) {
  // Lowered for the logo. `icon` is spread after the defaults, so a caller can replace the size or
  // the logo's name too.
  const code = toLowerCase(currency);
  return (
    <Box
      testID={`${currency}-item`}
      size="md"
      roundCorners={false}
      noBorder
      variant={isCurrent ? 'gray-lighter' : 'white'}
      hoverColor="gray-lighter"
      onClick={isOff ? undefined : onClick}
    >
      <AutoStackedInlineList itemSpacing="md">
        <Icon testID="coin-item" icon={code} size={24} {...icon} />
        <AutoStackedInlineList.Item grow>
          <PlainText testID={`${currency}-name`} bold size={16} clampLines={1} color={isOff ? 'text500' : undefined}>
            {name}
          </PlainText>
        </AutoStackedInlineList.Item>
        <AutoStackedInlineList.Item shrink={false}>
          <PlainText testID={`${currency}-currency`} size={16} color="text500">
            {amount ?? toUpperCase(currency)}
          </PlainText>
        </AutoStackedInlineList.Item>
      </AutoStackedInlineList>
    </Box>
  );
}
