/*
 * Types the props of `CopiableButton`, which `placeholder` makes by name.
 */
import type { Ref } from 'react';
import type { IconProps } from '../components/Icon';
import type { ButtonProps } from '../kit/Button';
import { placeholder } from '../pending';

export interface CopiableButtonProps {
  value: unknown;
  onCopy?: () => void;
  iconProps?: Partial<IconProps>;
  buttonProps?: Partial<ButtonProps>;
  /**
   * Gives a parent just `onClick`, not the view behind it.
   */
  ref?: Ref<{ onClick(): void }>;
  testID?: string;
}

export const CopiableButton = placeholder<CopiableButtonProps>('atoms/CopiableButton');
