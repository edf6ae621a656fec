/*
 * Declares the props of `Message`, all optional, and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { AlertVariant } from '../base/props';
import { placeholder } from '../pending';

export interface MessageProps {
  message?: ReactNode;
  /**
   * Shares its values with the `variant` of `Alert`.
   */
  type?: AlertVariant;
  title?: ReactNode;
  textColor?: AnyColor;
  textSize?: number;
}

export const Message = placeholder<MessageProps>('components/Message');
