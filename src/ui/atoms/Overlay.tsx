import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface OverlayProps {
  /** Laid over the children while `show`. */
  content: ReactNode;
  show?: boolean;
  testID?: string;
  children: ReactNode;
}

export const Overlay = placeholder<OverlayProps>('atoms/Overlay');
