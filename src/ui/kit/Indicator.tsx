import { placeholder } from '../pending';

export interface IndicatorProps {
  indicatorQuantity: number;
  activeIndex: number;
  onChangeIndicator?(index: number): void;
}

export const Indicator = placeholder<IndicatorProps>('kit/Indicator');
