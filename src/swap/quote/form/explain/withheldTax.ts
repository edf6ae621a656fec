import { useSelector } from 'react-redux';
import { type Amount, isFiatCurrency } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { maxDestinationPrecision } from '../../engines';
import { INDIA_TDS_DEDUCTION_PERCENTAGE } from '../../rules/constants';
import { selectSwapFormCountry } from '../state/selectors';

/** Whether India keeps a part of what the coin is given away for. */
export function useIsTaxed(sourceCoin: string | null) {
  const isIndian = useSelector(selectSwapFormCountry) === 'in';
  const isDeducted = useServerEnv('tds_deduction_enabled', false);
  return Boolean(isIndian && isDeducted && sourceCoin && !isFiatCurrency(sourceCoin));
}

interface Swap {
  sourceCoin: string;
  destinationCoin: string;
  destinationAmount: Amount;
}

/** What a swap brings into the wallet, and what is kept of it as tax; null where nothing is. */
export function useAfterTax({ sourceCoin, destinationCoin, destinationAmount }: Swap) {
  const isTaxed = useIsTaxed(sourceCoin);
  const whole = exactly(destinationAmount);
  if (!isTaxed || !whole) return { left: destinationAmount, tax: null };
  const digits = maxDestinationPrecision({ sourceCoin, destinationCoin });
  const tax = whole.times(INDIA_TDS_DEDUCTION_PERCENTAGE).div(100).round(digits, 0);
  return { left: whole.minus(tax).toFixed(), tax: tax.toFixed() };
}
