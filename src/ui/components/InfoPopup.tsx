import type { ReactNode } from 'react';
import { placeholder } from '../pending';
import type { IconProps } from './Icon';

export interface InfoPopupProps {
  message: ReactNode;
  title?: ReactNode;
  iconProps?: Partial<IconProps>;
  alignTop?: boolean;
  testID?: string;
}

export const InfoPopup = placeholder<InfoPopupProps>('components/InfoPopup');
