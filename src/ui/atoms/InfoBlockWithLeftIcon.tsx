/*
 * Builds `InfoBlockWithLeftIcon` through `placeholder`. Each prop is optional, and `iconProps` is
 * partial, so a caller may pass just some of the icon's settings.
 */
import type { ReactNode } from 'react';
import type { IconProps } from '../components/Icon';
import { placeholder } from '../pending';

export interface InfoBlockWithLeftIconProps {
  iconProps?: Partial<IconProps>;
  title?: ReactNode;
  mainInfo?: ReactNode;
  extraInfo?: ReactNode;
  isCoin?: boolean;
  testID?: string;
}

export const InfoBlockWithLeftIcon = placeholder<InfoBlockWithLeftIconProps>('atoms/InfoBlockWithLeftIcon');
