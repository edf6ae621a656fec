import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface TagProps {
  text: ReactNode;
  isLink?: boolean;
  isRemovable?: boolean;
  onRemove?: () => void;
}

export const Tag = placeholder<TagProps>('atoms/Tag');
