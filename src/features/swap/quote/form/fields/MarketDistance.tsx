/*
 * Puts the typed limit price beside the market's rate and says in one line whether it is above,
 * below or at it. The colour follows `badLimitPricePercentage` from the form state, not the sign
 * worked out here.
 */
import { useSelector } from 'react-redux';
import { formatFixedNumber, formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { distanceFromMarket } from '../../rates';
import { selectSwapFormState } from '../state/selectors';

/** How far the user's price is from the market's; in a warning's colour where it is worse for them. */
export function MarketDistance() {
  const { inputValues, marketSwapRate, badLimitPricePercentage } = useSelector(selectSwapFormState);
  const { limitPrice } = inputValues;
  // An empty price, a zero or text that is no number draws nothing, and neither does a missing
  // rate.
  if (!Number(limitPrice) || !marketSwapRate) return null;
  const distance = distanceFromMarket(limitPrice ?? 0, marketSwapRate);
  const percentage = formatFixedNumber(Math.abs(distance));
  const price = formatNumber(marketSwapRate);
  // A distance of 0 picks "below" here, but its text is then "0.00" and the wording for "at
  // market" is taken instead.
  const key = distance > 0 ? 'swap_above_market' : 'swap_below_market';
  return (
    <VText type="l5" color={badLimitPricePercentage ? 'yellow500' : 'text500'} style={{ marginTop: 6 }}>
      {percentage === '0.00' ? translate('swap_at_market', { price }) : translate(key, { percentage, price })}
    </VText>
  );
}
