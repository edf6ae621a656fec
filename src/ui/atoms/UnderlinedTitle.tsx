import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface UnderlinedTitleProps {
  className?: string;
  text: ReactNode;
}

export const UnderlinedTitle = placeholder<UnderlinedTitleProps>('atoms/UnderlinedTitle');
