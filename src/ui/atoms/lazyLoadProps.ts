import type { ReactNode } from 'react';

export interface VLazyLoadProps {
  /** The space held until it is drawn. */
  height?: number;
  once?: boolean;
  children?: ReactNode;
}
