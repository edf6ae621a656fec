/*
 * Shows the tax rate as a line of text when the country is 'in', the server has the deduction
 * switched on, and a source coin is chosen that isn't fiat.
 */
import { useSelector } from 'react-redux';
import { isFiatCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { VText } from '@/ui/kit/VText';
import { INDIA_TDS_DEDUCTION_PERCENTAGE } from '../../rules/constants';
import { selectSwapFormCountry, selectSwapFormSourceCoin } from '../state/selectors';

/** The tax that India keeps of coins that are given away. */
export function TDSDeduction() {
  const isIndian = useSelector(selectSwapFormCountry) === 'in';
  const sourceCoin = useSelector(selectSwapFormSourceCoin);
  const isDeducted = useServerEnv('tds_deduction_enabled', false);
  // Mirrors the test in useIsTaxed; the two have to change together, or this line and the amounts
  // after tax disagree.
  if (!isIndian || !isDeducted || !sourceCoin || isFiatCurrency(sourceCoin)) return null;
  return (
    <VText testID="tds-deduction" align="right" style={{ marginTop: 8 }}>
      {`TDS: ${INDIA_TDS_DEDUCTION_PERCENTAGE}%`}
    </VText>
  );
}
