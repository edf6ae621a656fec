import type { ReactElement } from 'react';
import { VScrollView } from './VScrollView';

export interface OverflowProps {
  size?: 'sm' | 'md' | 'lg';
  children: ReactElement;
}

const HEIGHT = { sm: 240, md: 320, lg: 480 };

/** A window on something that grows, such as messages: the newest stays in view. */
export const Overflow = ({ size = 'lg', children }: OverflowProps) => (
  <VScrollView height={HEIGHT[size]} scrollToEnd>
    {children}
  </VScrollView>
);
