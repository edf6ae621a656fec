import type { StepperItem } from '../base/props';
import { placeholder } from '../pending';
import type { VTextProps } from './VText';

export interface StepperProps {
  items?: StepperItem[];
  /** Counted from 1. */
  current?: number;
  direction?: 'horizontal' | 'vertical';
  onChange?(step: number): void;
  theme?: string;
  horizontalTitleProps?: Partial<VTextProps>;
  horizontalDescriptionProps?: Partial<VTextProps>;
  testID?: string;
}

export const Stepper = placeholder<StepperProps>('kit/Stepper');
