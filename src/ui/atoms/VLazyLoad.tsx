import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface VLazyLoadProps {
  /** The space held until it is drawn. */
  height?: number;
  once?: boolean;
  children?: ReactNode;
}

export const VLazyLoad = placeholder<VLazyLoadProps>('atoms/VLazyLoad');
