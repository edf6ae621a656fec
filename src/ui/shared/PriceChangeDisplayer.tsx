import { placeholder } from '../pending';

export interface PriceChangeDisplayerProps {
  percentageOfChange: number;
  as?: 'text' | 'lozenge';
  textSize?: number;
  withParentheses?: boolean;
}

export const PriceChangeDisplayer = placeholder<PriceChangeDisplayerProps>('shared/PriceChangeDisplayer');
