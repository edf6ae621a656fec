/*
 * Shows the slippage tolerance and the smallest amount it allows, and adds a warning when the
 * tolerance differs from the default. A higher one gets the front-running text, a lower one the
 * text about failing.
 */
import { type Amount, divide, formatFixedNumber, formatUniAmount, multiply, subtract } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Fact } from '@/ui/shared/Facts';
import { DEFAULT_SLIPPAGE_TOLERANCE } from '../../rules/constants';

interface Props {
  slippageTolerancePercentage: number;
  estimatedDestinationAmount: Amount;
  destinationCoin: string;
}

/**
 * Takes the percentage off the amount through the amount helpers: 200 at 1 percent is 200 × (1 −
 * 0.01) = 198. The caller decides whether tax has already been taken off.
 */
const leastOf = (amount: Amount, percentage: number) => multiply(amount, subtract(1, divide(percentage, 100)));

/** How far the price may still move, and what is left at least. The usual tolerance needs no warning. */
export const SlippageToleranceWarning = ({
  slippageTolerancePercentage: percentage,
  estimatedDestinationAmount,
  destinationCoin,
}: Props) => (
  <>
    <Fact label={translate('your_max_slippage')}>{inPercent(formatFixedNumber(percentage))}</Fact>
    <Fact label={translate('min_received_amount')}>
      {formatUniAmount(leastOf(estimatedDestinationAmount, percentage), destinationCoin, {
        stripInsignificantZeros: true,
        unitFormat: 'unit',
      })}
    </Fact>
    {percentage !== DEFAULT_SLIPPAGE_TOLERANCE && (
      <AlertSection
        type="warning"
        hideCloseBtn
        content={translate(
          percentage > DEFAULT_SLIPPAGE_TOLERANCE
            ? 'slippage_tolerance_warning_frontrun'
            : 'slippage_tolerance_warning_fail',
        )}
      />
    )}
  </>
);
