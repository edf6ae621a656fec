/*
 * Shows the TDS rate under the form, as a percentage without an amount.
 */
import { useSelector } from 'react-redux';
import { inPercent } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { INDIA_TDS_DEDUCTION_PERCENTAGE } from '../../rules/constants';
import { selectSwapFormSourceCoin } from '../state/selectors';
import { useIsTaxed } from './withheldTax';

/** The tax that India keeps of coins that are given away. */
export function TDSDeduction() {
  // Depends on the form's country and source coin; the coin may still be null here.
  if (!useIsTaxed(useSelector(selectSwapFormSourceCoin))) return null;
  return (
    <VText testID="tds-deduction" align="right" style={{ marginTop: 8 }}>
      {`TDS: ${inPercent(INDIA_TDS_DEDUCTION_PERCENTAGE)}`}
    </VText>
  );
}
