import type { ReactNode } from 'react';

export interface VLazyLoadProps {
  /** The space held until it is drawn for the first time. */
  height?: number;
  once?: boolean;
  children?: ReactNode;
}
