import { formatUniAmount } from '@/core/amounts';
import { NotScrollTopAnchor } from '../atoms/NotScrollTopAnchor';
import type { PressHandler } from '../base/props';
import { VText } from '../components/VText';

export interface CurrencyAmountProps {
  amount: number | string;
  coinCurrency: string;
  onClick?: PressHandler;
}

/** An amount with its currency; it can be pressed, as to fill it in somewhere. */
export const CurrencyAmount = ({ amount, coinCurrency, onClick }: CurrencyAmountProps) => {
  const text = formatUniAmount(amount, coinCurrency, { unitFormat: 'unit' });
  return onClick ? (
    <NotScrollTopAnchor fontSize={14} onClick={onClick}>
      {text}
    </NotScrollTopAnchor>
  ) : (
    <VText>{text}</VText>
  );
};
