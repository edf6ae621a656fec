import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface CurrencyAmountProps {
  amount: number | string;
  coinCurrency: string;
  onClick?: PressHandler;
}

export const CurrencyAmount = placeholder<CurrencyAmountProps>('shared/CurrencyAmount');
