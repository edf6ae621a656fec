/*
 * Draws a white box with up to two parts: a counter that runs to the buyer's deadline, and a line
 * about the coin they receive. A title switches the first on and an icon the second, so one caller
 * can ask for the time and another for the coin. Without either the box is empty.
 */
import type { ReactNode } from 'react';
import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import type { IconProps } from '@/ui/classic/Icon';
import { Box } from '@/ui/kit/Box';
import { startTimeFor } from '@/ui/shared/CountTimer';
import { ProcessingCounter } from '@/ui/shared/ProcessingCounter';
import { BUYER_COLOR, displayedFor } from '../model';
import { buyerDeadline } from '../now/situation';
import type { TradeWithRole } from '../records';
import { StatusCurrency } from './StatusCurrency';

interface HeadInfoProps {
  tradeWithRole: TradeWithRole;
  /** What the time is for; without it there is no counter. */
  countdownTitle?: ReactNode;
  /**
   * False keeps the label and hides the clock, as for a disputed trade.
   */
  showTimer?: boolean;
  backgroundColor?: AnyColor;
  /** Of the coin; without it there is no line about it. */
  icon?: string;
  /**
   * This and iconProps go into the line about the coin, so they have no effect without `icon`.
   */
  headTitle?: ReactNode;
  iconProps?: Partial<IconProps>;
  squareBottomLeftCorner?: boolean;
  squareBottomRightCorner?: boolean;
}

/** The buyer's time, and how the coin stands that they get. */
export function HeadInfoContainer({
  tradeWithRole,
  countdownTitle,
  showTimer = true,
  backgroundColor = 'yellow100',
  icon,
  headTitle,
  iconProps,
  ...corners
}: HeadInfoProps) {
  const { buyer_receiving_coin_amount, coin_currency } = tradeWithRole.trade;
  // May be undefined. The counter then starts from the present moment with its clock hidden, and
  // just the label is read. As the key of the counter, a changed deadline mounts a new one instead
  // of leaving the old one running.
  const deadline = buyerDeadline(tradeWithRole);
  return (
    <Box backgroundColor="white" {...corners}>
      {countdownTitle && (
        <ProcessingCounter
          key={deadline}
          label={countdownTitle}
          isCountDown
          timer={startTimeFor(deadline ?? Date.now())}
          showTimer={showTimer && deadline !== undefined}
          backgroundColor={backgroundColor}
        />
      )}
      {icon && (
        <StatusCurrency
          iconProps={iconProps}
          icon={icon}
          status={headTitle}
          currencyName={displayedFor(tradeWithRole, coin_currency)}
          amount={formatUniAmount(buyer_receiving_coin_amount, coin_currency)}
          method={translate('buy')}
          methodColor={BUYER_COLOR}
        />
      )}
    </Box>
  );
}
