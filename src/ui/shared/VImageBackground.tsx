import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface VImageBackgroundProps {
  source: string;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
  children?: ReactNode;
}

export const VImageBackground = placeholder<VImageBackgroundProps>('shared/VImageBackground');
